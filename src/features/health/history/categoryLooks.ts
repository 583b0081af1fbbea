import {
  LIGHT_GREEN_3,
  MEROVA_CYAN_2,
  MEROVA_GREEN_3,
  MEROVA_LIGHT_BLUE_9,
  MEROVA_PURPLE_3,
  MEROVA_TEXT_DARK_BLUE_3,
} from '@/editions/colors';
import type { CardName } from '../cards/cardTables';
import { categories, type Category } from './contract';

/** The measurement whose picture and name stand for each category, and the colour of its bars. */
export const categoryLooks: Record<Category, { card: CardName; graphColor?: string }> = {
  [categories.WATER]: { card: 'waterCard', graphColor: MEROVA_LIGHT_BLUE_9 },
  [categories.SLEEP]: { card: 'sleepCard', graphColor: MEROVA_PURPLE_3 },
  [categories.ARTICLES]: { card: 'articlesCard', graphColor: MEROVA_TEXT_DARK_BLUE_3 },
  [categories.STEPS]: { card: 'stepsCard', graphColor: MEROVA_CYAN_2 },
  [categories.INTENSE_ACTIVITY]: { card: 'intenseActivityCard', graphColor: MEROVA_GREEN_3 },
  [categories.NUTRATION]: { card: 'nutritionCard', graphColor: LIGHT_GREEN_3 },
  [categories.BMI]: { card: 'bmiCard' },
};

/** Reading and weighing are weekly habits, so they are shown and judged by the month. */
export const isJudgedByMonth = (category: Category) => category === categories.ARTICLES || category === categories.BMI;
