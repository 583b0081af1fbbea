import { startOf, toISOString } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, extraWithoutSuccess } from '@/core/server/refusal';
import { showToast } from '@/core/toast/showToast';
import { optional } from '@/core/user/fields/optional';
import type { NutritionScreenParams } from '../contract';
import type {
  DailyNutritionData,
  Meal,
  MealType,
  NutritionRecord,
  PortionKind,
  SatisfactionFeedback,
} from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import { checkDayGoesOn, type MeasurementUpdate } from '../store/sendMeasurement';
import { copyMeals, countPortions, mapMeals, MEAL_TYPES } from './meals';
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

/** Takes the server's record, with a copy of its portions to edit. A day that has no record yet starts without any. */
export function writeNutrition(store: HomeMerovaStore, nutrition: NutritionRecord | undefined): void {
  store.nutrition = nutrition;
  store.dailyNutritionData = copyMeals(nutrition?.dailyNutritionData ?? {});
}

const isSameMeal = (one: Meal | undefined, other: Meal | undefined) =>
  CHART_ORDER.every((kind) => (one?.[kind] ?? 0) === (other?.[kind] ?? 0));

const isMealOpen = (store: HomeMerovaStore, mealType: MealType) =>
  !getIsHideButtons(store) && getIsAllowedToUpdateMealByTime(mealType, store, store.featureFlags);

/** Adds or removes a portion, or tells the user that it is too early for this meal. */
export function changePortions(store: HomeMerovaStore, mealType: MealType, kind: PortionKind, change: 1 | -1): void {
  if (!checkDayGoesOn(store)) return;
  if (!isMealOpen(store, mealType)) return showToast(t(`HomeMerova:nutritionCard.toast.${mealType}`));
  const meal = store.dailyNutritionData?.[mealType];
  if (meal) meal[kind] = Math.max(meal[kind] + change, 0);
}

/** Whether a meal has portions that were not saved yet, and may be saved now. */
export function canSubmitMeal(store: HomeMerovaStore, mealType: MealType): boolean {
  const meal = store.dailyNutritionData?.[mealType];
  const saved = store.initialDailyNutritionData?.[mealType];
  return !isSameMeal(meal, saved) && countPortions(meal) > 0 && isMealOpen(store, mealType);
}

export const mealUpdate: MeasurementUpdate<
  { nutrition: NutritionRecord },
  [mealType: MealType, sent: DailyNutritionData | undefined]
> = {
  tag: 'updateMeal homeMerova',
  busyFlag: 'isSendingMeal',
  send: ({ isShowingYesterdayData }, mealType, dailyNutritionData) =>
    httpCall('screens/homeMerova/updateNutrition', {
      mealType,
      dailyNutritionData,
      isYesterdayData: isShowingYesterdayData,
    }).then(extraWithoutSuccess),
  write(store, { nutrition }, mealType, sent) {
    if (!nutrition) throw new Error('The answer has no nutrition record');
    const { dailyNutritionData: edited, initialDailyNutritionData: saved } = store;
    // What the user has changed since, in this meal or in another, is still theirs to save.
    const isChanged = mapMeals(
      (meal) =>
        !isSameMeal(edited?.[meal], saved?.[meal]) && !(meal === mealType && isSameMeal(edited?.[meal], sent?.[meal])),
    );
    writeNutrition(store, { dailyNutritionData: sent, ...nutrition });
    for (const meal of MEAL_TYPES)
      if (edited && store.dailyNutritionData && isChanged[meal]) store.dailyNutritionData[meal] = edited[meal];
    store.mealComponentsOpenStateObject[mealType] = isChanged[mealType];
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
    }).then(extraOf),
  write(store, _extra, satisfactionFeedback) {
    store.satisfactionFeedback = satisfactionFeedback;
  },
  coinsField: 'gainCoinsDeltaNutrition',
  celebrate(store, { isShowGoalReachedNutrition = false }) {
    store.isShowGoalReachedNutrition = isShowGoalReachedNutrition;
  },
};
