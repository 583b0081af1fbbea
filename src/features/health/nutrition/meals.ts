import type { DailyNutritionData, Meal, MealType, SentNutritionData } from '../records';

export const mealTypeKeys = { BREAKFAST: 'breakfast', LUNCH: 'lunch', DINNER: 'dinner' } as const;

export const MEAL_TYPES = Object.values(mealTypeKeys);

export const mealFeedbackAnswers = { SATISFIED: 1, NEUTRAL: 2, NOT_SATISFIED: 3 } as const;

export const mapMeals = <Value>(valueOf: (mealType: MealType) => Value): Record<MealType, Value> => ({
  breakfast: valueOf('breakfast'),
  lunch: valueOf('lunch'),
  dinner: valueOf('dinner'),
});

const NO_PORTIONS: Meal = { proteins: 0, vegetables: 0, carbs: 0, fruits: 0 };

/** The day's meals, each with all its portions. */
export const copyMeals = (day: SentNutritionData | undefined): DailyNutritionData | undefined =>
  day && { ...day, ...mapMeals((mealType) => ({ ...NO_PORTIONS, ...day[mealType] })) };

export const countPortions = (meal: Meal | undefined) =>
  meal ? meal.proteins + meal.vegetables + meal.carbs + meal.fruits : 0;

/** Each meal's number of portions; a meal counts as filled above 0. */
export const createMealsStateObject = (day: DailyNutritionData | undefined) =>
  day ? mapMeals((mealType) => countPortions(day[mealType])) : null;

export const countMeals = (day: SentNutritionData) =>
  Object.values(createMealsStateObject(copyMeals(day)) ?? {}).filter(Boolean).length;
