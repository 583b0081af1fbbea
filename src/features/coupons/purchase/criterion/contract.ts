/** What a challenge asks of the user before its coupon can be bought. */
export const criterionTypes = {
  AMOUNT_STEPS: 1,
  DAILY_GOAL: 2,
  DOUBLE_DAILY_GOAL: 3,
  SUM_STEPS_IN_DAYS: 4,
  DAILY_GOAL_NOT_IN_A_ROW: 5,
  PERCENTAGE_GOAL_STEPS_IN_DAYS: 6,
  RECORD_BEST_STEPS_IN_PERIOD: 7,
  TOTAL_STEPS_IN_PERIOD_IMPROVEMENT: 8,
  AVERAGE_STEPS_IN_PERIOD_IMPROVEMENT: 9,
  IMPROVEMENT_SEQUENCE_IN_PERIOD: 10,
} as const;

/** How far the user is in a challenge of walking more than in the period before. */
export interface PeriodCounts {
  stepsLeftToBeatTheChallenge?: number;
  averageStepsInCurrentPeriod?: number;
  daysInCurrentPeriod?: number;
}

/** How far the user is in a challenge of walking more each day. */
export interface ImprovementData {
  numberOfStepsRequiredForStreak?: number;
  generalChallengeInfo?: { sequenceLengthInDays?: number };
  extraImprovementData?: { currentSequenceLength?: number };
}

export interface CriterionInfo {
  isMeetsCriterion?: boolean;
  /** One of `criterionTypes`. */
  criterionType?: number;
  /** The days in a row, and the steps a day, that the challenge asks. */
  daysSuccession?: number;
  criterionSteps?: number;
  /** The user's current run, and its first day as "YYYY-MM-DD". */
  daysSuccessionCount?: number;
  successionFirstDay?: string;
  /** The days of the challenge's window, and the steps walked in it. */
  daysRange?: number;
  stepsWalked?: number;
  percentage?: number;
  previousRecordStepsCount?: number | null;
  extraInfo?: PeriodCounts & ImprovementData;
}

/** What the refusal of a challenge's coupon carries. */
export interface CriterionRefusal extends PeriodCounts {
  criterionInfo?: CriterionInfo;
  improvementData?: ImprovementData;
  couponWasAlreadyPurchasedToday?: boolean;
  userHasntBeatedRecordSinceLastPurchase?: boolean;
}
