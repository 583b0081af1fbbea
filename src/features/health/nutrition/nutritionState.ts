import { startOf, toISOString } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, extraWithoutSuccess } from '@/core/server/refusal';
import { showToast } from '@/core/toast/showToast';
import { optional } from '@/core/user/fields/optional';
import { announce } from '@/platform/announce';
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
import { copyMeals, countMeals, countPortions, mapMeals } from './meals';
import { getIsAllowedToUpdateMealByTime, getIsHideButtons } from './mealWindows';
import { CHART_ORDER, getProportionsSummaryText } from './portions';

interface SentMeal {
  mealType: MealType;
  /** As it was sent. */
  day: DailyNutritionData | undefined;
}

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
  /** How many meals were saved since the app started. */
  mealSaves: 0,
  isSendingMealFeedback: false,
  isShowGoalReachedNutrition: false,
  gainCoinsDeltaNutrition: initially<number | null>(null),
};

const isSameMeal = (one: Meal | undefined, other: Meal | undefined) =>
  CHART_ORDER.every((kind) => (one?.[kind] ?? 0) === (other?.[kind] ?? 0));

/** Which meals the user has changed since they were loaded or sent. */
function findChanges({ dailyNutritionData: edited, initialDailyNutritionData }: HomeMerovaStore, sent?: SentMeal) {
  return mapMeals((mealType) => {
    const known = sent?.mealType === mealType ? sent.day : initialDailyNutritionData;
    return !!edited && !isSameMeal(edited[mealType], known?.[mealType]);
  });
}

/** The portions that are not saved yet, without those of saved meals. */
export function takeUnsavedMeals(store: HomeMerovaStore): DailyNutritionData | undefined {
  const isChanged = findChanges(store);
  return copyMeals(mapMeals((mealType) => (isChanged[mealType] ? store.dailyNutritionData?.[mealType] : undefined)));
}

export const hasUnsavedMeal = (store: HomeMerovaStore) => Object.values(findChanges(store)).includes(true);

/**
 * Takes the server's record, with a copy of its portions to edit. What the user has changed since the last one is still
 * theirs to save. A day that has no record yet starts without any.
 */
export function writeNutrition(store: HomeMerovaStore, nutrition: NutritionRecord | undefined, sent?: SentMeal) {
  const isChanged = findChanges(store, sent);
  const { dailyNutritionData: edited } = store;
  const saved = copyMeals(nutrition?.dailyNutritionData ?? {});
  store.nutrition = nutrition;
  store.dailyNutritionData = saved && {
    ...saved,
    ...mapMeals((mealType) => (isChanged[mealType] && edited?.[mealType]) || saved[mealType]),
  };
  return isChanged;
}

const isMealOpen = (store: HomeMerovaStore, mealType: MealType) =>
  !getIsHideButtons(store) && getIsAllowedToUpdateMealByTime(mealType, store, store.featureFlags);

/** Adds or removes a portion, or tells the user that it is too early for this meal. */
export function changePortions(store: HomeMerovaStore, mealType: MealType, kind: PortionKind, change: 1 | -1): void {
  if (!checkDayGoesOn(store)) return;
  if (!isMealOpen(store, mealType)) return showToast(t(`HomeMerova:nutritionCard.toast.${mealType}`));
  const meal = store.dailyNutritionData?.[mealType];
  if (!meal || meal[kind] + change < 0) return;
  meal[kind] += change;
  // A screen reader is still on the button, and cannot see the plate.
  if (countPortions(meal) > 0) announce(getProportionsSummaryText(meal, store.isShowingTodayData));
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
    const dailyNutritionData = { ...store.initialDailyNutritionData, [mealType]: sent?.[mealType] };
    const record = { ...store.nutrition, dailyNutritionData, ...nutrition };
    const todayResult = nutrition.todayResult ?? countMeals(record.dailyNutritionData);
    const isChanged = writeNutrition(store, { ...record, todayResult }, { mealType, day: sent });
    store.mealComponentsOpenStateObject[mealType] = isChanged[mealType];
    store.mealSaves += 1;
  },
  findSaved: ({ nutrition }, _store, mealType, sent) =>
    nutrition && isSameMeal(copyMeals(nutrition.dailyNutritionData)?.[mealType], sent?.[mealType])
      ? { nutrition }
      : undefined,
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
  findSaved: ({ nutrition }, _store, satisfactionFeedback) =>
    nutrition?.dailyNutritionData?.satisfactionFeedback === satisfactionFeedback ? {} : undefined,
  coinsField: 'gainCoinsDeltaNutrition',
  goalFlag: 'isShowGoalReachedNutrition',
  celebrate(store, { isShowGoalReachedNutrition = false }) {
    store.isShowGoalReachedNutrition = isShowGoalReachedNutrition;
  },
};
