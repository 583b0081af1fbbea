import { inJerusalem } from '@/core/format/dates';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { MealType } from '../records';
import { mapMeals, MEAL_TYPES } from './meals';

/** In Israel time, wherever the phone is. */
const mealsStartTime = { breakfast: { hour: 4 }, lunch: { hour: 12 }, dinner: { hour: 18 } };

interface ShownDay {
  isShowingTodayData: boolean;
  isShowingYesterdayData: boolean;
  isAllowedToUpdateYesterdayMeal: boolean;
}

export function hasMealStarted(mealType: MealType): boolean {
  const now = inJerusalem(Date.now());
  return now > now.startOf('day').set(mealsStartTime[mealType]);
}

/** Which meals start out expanded: on today's page, the one that started last. */
export function getMealComponentsOpenStateObject(isShowingTodayData: boolean) {
  const current = isShowingTodayData ? MEAL_TYPES.filter(hasMealStarted).at(-1) : undefined;
  return mapMeals((mealType) => mealType === current);
}

export function getIsAllowedToUpdateMealByTime(
  mealType: MealType,
  day: ShownDay,
  featureFlags: UserInfoStore['featureFlags'],
): boolean {
  if (day.isShowingYesterdayData) return day.isAllowedToUpdateYesterdayMeal;
  return featureFlags?.isAllowedToUpdateMeal || hasMealStarted(mealType);
}

/** Whether the shown day's portions are past changing. */
export const getIsHideButtons = (day: ShownDay) =>
  day.isShowingYesterdayData ? !day.isAllowedToUpdateYesterdayMeal : !day.isShowingTodayData;
