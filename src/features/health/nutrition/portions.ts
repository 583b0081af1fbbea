import { t } from '@/core/i18n/t';
import type { Meal, PortionKind } from '../records';
import { countPortions } from './meals';

export const portionColors: Record<PortionKind, string> = {
  proteins: '#E69550',
  vegetables: '#61CB6F',
  carbs: '#B9A798',
  fruits: '#C94E72',
};

export const CHART_ORDER = ['proteins', 'vegetables', 'carbs', 'fruits'] as const;
const SENTENCE_ORDER = ['carbs', 'vegetables', 'proteins', 'fruits'] as const;

export const getPortionName = (kind: PortionKind) => t(`HomeMerova:nutritionCard.chartButtonLabel.${kind}`);

/** The share of each kind that the meal holds, in percent to one decimal place. */
function getMealPartsPercantages(meal: Meal) {
  const total = countPortions(meal);
  return SENTENCE_ORDER.map((kind) => ({ kind, share: Math.round((meal[kind] / total) * 1000) / 10 })).filter(
    ({ share }) => share > 0,
  );
}

/** Today's sentence is a question, since the meal may still change. */
export function getProportionsSummaryText(meal: Meal, isShowingTodayData: boolean): string {
  const parts = getMealPartsPercantages(meal).map(
    ({ kind, share }) => `${share}% ${getPortionName(kind).toLowerCase()}`,
  );
  const list = [parts.slice(0, -1).join(t('HomeMerova:nutritionCard.mealProportionsResume.comma')), parts.at(-1)]
    .filter(Boolean)
    .join(t('HomeMerova:nutritionCard.mealProportionsResume.textAnd'));
  const end = isShowingTodayData ? t('HomeMerova:nutritionCard.mealProportionsResume.questionMark') : '';
  return t('HomeMerova:nutritionCard.mealProportionsResume.text') + list + end;
}
