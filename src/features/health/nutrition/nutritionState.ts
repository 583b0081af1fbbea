import { startOf, toISOString } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { optional } from '@/core/user/fields/optional';
import { showToast } from '@/ui/toast/showToast';
import type { NutritionScreenParams } from '../contract';
import type { DailyNutritionData, MealType, NutritionRecord, PortionKind, SatisfactionFeedback } from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import type { MeasurementUpdate } from '../store/sendMeasurement';
import { countPortions, mapMeals } from './meals';
import { getIsAllowedToUpdateMealByTime, getIsHideButtons } from './mealWindows';
import { CHART_ORDER } from './portions';

export const nutritionFields = {
  /** As last loaded or saved. */
  nutrition: optional<NutritionRecord>(),
  /** The portions as the user is editing them. */
  dailyNutritionData: optional<DailyNutritionData>(),
  mealComponentsOpenStateObject: mapMeals((): boolean => false),
  satisfactionFeedback: optional<SatisfactionFeedback>(),
  isAllowedToUpdateYesterdayMeal: false,
  nutritionScreenParams: initially<NutritionScreenParams>({}),
  isSendingMeal: false,
  isSendingMealFeedback: false,
  isShowGoalReachedNutrition: false,
  gainCoinsDeltaNutrition: initially<number | null>(null),
};

/** Takes the server's record, with a copy of its portions to edit. */
export function writeNutrition(store: HomeMerovaStore, nutrition: NutritionRecord | undefined): void {
  const saved = nutrition?.dailyNutritionData;
  store.nutrition = nutrition;
  store.dailyNutritionData = saved && { ...saved, ...mapMeals((mealType) => ({ ...saved[mealType] })) };
}

const isMealOpen = (store: HomeMerovaStore, mealType: MealType) =>
  !getIsHideButtons(store) && getIsAllowedToUpdateMealByTime(mealType, store, store.featureFlags);

/** Adds or removes a portion, or tells the user that it is too early for this meal. */
export function changePortions(store: HomeMerovaStore, mealType: MealType, kind: PortionKind, change: 1 | -1): void {
  if (!isMealOpen(store, mealType)) return showToast(t(`HomeMerova:nutritionCard.toast.${mealType}`));
  const meal = store.dailyNutritionData?.[mealType];
  if (meal) meal[kind] = Math.max(Number(meal[kind]) + change, 0);
}

/** Whether a meal has portions that were not saved yet, and may be saved now. */
export function canSubmitMeal(store: HomeMerovaStore, mealType: MealType): boolean {
  const meal = store.dailyNutritionData?.[mealType];
  const saved = store.initialDailyNutritionData?.[mealType];
  const isChanged = CHART_ORDER.some((kind) => meal?.[kind] !== saved?.[kind]);
  return isChanged && countPortions(meal) > 0 && isMealOpen(store, mealType);
}

export const mealUpdate: MeasurementUpdate<{ nutrition: NutritionRecord }, [mealType: MealType]> = {
  tag: 'updateMeal homeMerova',
  busyFlag: 'isSendingMeal',
  send: ({ dailyNutritionData, isShowingYesterdayData }, mealType) =>
    httpCall('screens/homeMerova/updateNutrition', {
      mealType,
      dailyNutritionData,
      isYesterdayData: isShowingYesterdayData,
    }),
  write(store, { nutrition }, mealType) {
    if (!nutrition) throw new Error('The answer has no nutrition record');
    writeNutrition(store, nutrition);
    store.mealComponentsOpenStateObject[mealType] = false;
  },
};

export const mealFeedbackUpdate: MeasurementUpdate<{ isShowGoalReachedNutrition?: boolean }, [SatisfactionFeedback]> = {
  tag: 'updateMeal homeMerova',
  busyFlag: 'isSendingMealFeedback',
  send: ({ isShowingYesterdayData, startOfPeriodDaily = startOf('day') }, satisfactionFeedback) =>
    httpCall('screens/homeMerova/updateSatisfactionFeedback', {
      satisfactionFeedback,
      isYesterdayData: isShowingYesterdayData,
      paginatorDate: toISOString(startOfPeriodDaily),
    }),
  write(store, _extra, satisfactionFeedback) {
    store.satisfactionFeedback = satisfactionFeedback;
  },
  coinsField: 'gainCoinsDeltaNutrition',
  celebrate(store, { isShowGoalReachedNutrition = false }) {
    store.isShowGoalReachedNutrition = isShowGoalReachedNutrition;
  },
};
