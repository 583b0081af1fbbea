import type { StepsProgress } from '@/features/steps/sync/stepsMeasurements';

export interface SleepRecord {
  /** Hours, to one decimal place. */
  todayResult?: number | null;
  /** Hours. */
  dailyGoal?: number;
  /** @provisional Coins for the daily goal. */
  goalBonus?: number;
}

export interface WaterRecord {
  todayResult?: { cups: number; isGoalReached: boolean } | null;
  /** Glasses. */
  dailyGoal?: number;
  /** Coins for the daily goal. Where it is absent or 0, the card names 5. */
  goalBonus?: number;
}

export interface BmiRecord {
  /** The latest BMI. */
  todayResult?: number | null;
  /** Weighings. */
  weeklyGoal?: number;
  /** @provisional Weighings in the week up to the shown day. */
  weeklyResult?: number;
  /** Kilograms. */
  weight?: number;
}

export interface StepsRecord extends StepsProgress {
  /** Paid once a week, for the first of its two goals that is met: steps or intense activity. */
  weeklyGoalCoins?: number;
}

/** Minutes of intense activity, or articles read: `todayResult` counts the week up to the shown day. */
export interface WeeklyRecord {
  todayResult?: number;
  weeklyGoal?: number;
}

export type MealType = 'breakfast' | 'lunch' | 'dinner';
export type PortionKind = 'proteins' | 'vegetables' | 'carbs' | 'fruits';
export type Meal = Record<PortionKind, number>;
export type SatisfactionFeedback = 1 | 2 | 3;

export interface DailyNutritionData extends Record<MealType, Meal> {
  satisfactionFeedback?: SatisfactionFeedback;
}

/** A meal or a kind without portions may be left out. */
export interface SentNutritionData extends Partial<Record<MealType, Partial<Meal>>> {
  satisfactionFeedback?: SatisfactionFeedback;
}

export interface NutritionRecord {
  /** Meals submitted. */
  todayResult?: number;
  /** Meals. A home needs it, and an update may leave it out. */
  dailyGoal?: number;
  /** Coins for all meals of a day, which `updateSatisfactionFeedback` pays. */
  nutritionGoalCoins?: number;
  isAllowedToUpdateYesterdayMeal?: boolean;
  dailyNutritionData?: SentNutritionData;
}

/** Everything that was measured on one day. */
export interface DaySummary {
  /** Only on a day that is shown as today can everything be entered. The last field marks the earliest day. */
  timePaginator: { isShowingTodayData: boolean; isShowingYesterdayData?: boolean; isPressBackwardsDisabled?: boolean };
  /** The mean of how far each of the day's seven goals has come, from 0 to 100. */
  calculatedPercentage?: number;
  sleep?: SleepRecord;
  water?: WaterRecord;
  bmi?: BmiRecord;
  steps?: StepsRecord;
  intenseActivity?: WeeklyRecord;
  articles?: WeeklyRecord;
  nutrition?: NutritionRecord;
}

export const intenseActivityTypes = {
  GYM: 'gym',
  SWIMMING: 'swimming',
  BICYCLE: 'bicycle',
  RUNNING: 'running',
  YOGA: 'yoga',
  TENNIS: 'tennis',
  BALL_GAMES: 'ball_games',
  GENERAL: 'general',
} as const;

export type IntenseActivityType = (typeof intenseActivityTypes)[keyof typeof intenseActivityTypes];

export const reminderTypes = { water: 'water', sleep: 'sleep', steps: 'steps' } as const;

export type ReminderType = keyof typeof reminderTypes;
