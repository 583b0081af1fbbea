import type { RootStore } from '@/shell/RootStore';
import type { DayReachedGoal, SleepSyncDates, WeekReachedGoal } from './contract';

export interface StepsProgress {
  todayResult?: number;
  dailyGoal?: number;
  weeklyGoal?: number;
  weeklySteps?: number;
}

/** What the step syncs of the Merova home read and write in its store of measurements. */
export interface StepsMeasurements {
  readonly rootStore: RootStore;
  isSyncingSteps: boolean;
  /** The last upload got no answer. The server may have counted it, and reports a reached goal only once. */
  isStepsAnswerLost: boolean;
  steps: StepsProgress | undefined;
  bannerCurrentStepsFromSync: boolean;
  calculatedScorePercentage: number | undefined;
  reachedWeekGoalFromSync: WeekReachedGoal | undefined;
  reachedDayGoalFromSync: DayReachedGoal | undefined;
  isShowRatingPopup: boolean;
  sleepSyncDates: SleepSyncDates | undefined;
  isShowGoalReachedPopupStepsWeekly: boolean;
  isShowGoalReachedPopupStepsWeeklyNew: boolean;
  isShowGoalReachedPopupStepsDaily: boolean;
  isRatingPopupVisible: boolean;
  gainCoinsDeltaStepsDaily: number | null;
  gainCoinsDeltaStepsWeekly: number | null;
  dayReachedGoalSteps: DayReachedGoal | undefined;
}
