import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { type CardName, menuCardIndexes } from './cardTables';

const isCardName = (name: string): name is CardName => name in menuCardIndexes;

/** The menu's cards, in order. A minor has no BMI card, so the later ones move up by one. */
export const getMenuCards = (isUnderage: boolean): CardName[] =>
  Object.keys(menuCardIndexes)
    .filter(isCardName)
    .filter((name) => !isUnderage || name !== 'bmiCard');

/** Opens the card of the chosen circle (-1 for none), and the nutrition explanation when the server asks for it. */
export function onCircleSelect(store: HomeMerovaStore, index: number): void {
  store.openCard = getMenuCards(store.isUnderage)[index];
  const { isShowNutritionScreen, isShowFirstTime } = store.nutritionScreenParams;
  if (store.openCard !== 'nutritionCard' || !isShowNutritionScreen) return;
  navigate(routes.NUTRITION_GOAL_EXPLANATION, { isShowFirstTime });
  void store.updateNutritionScreenShowDate();
}
