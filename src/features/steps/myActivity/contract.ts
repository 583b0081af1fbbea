import type { ServerResult } from '@/core/server/functions';
import type { DayEntry } from '../chart/dayEntry';

export type TimePeriodType = 'week' | 'month';

/** The dates, as "YYYY-MM-DD", are always those of the current period: `periodsBack` alone asks for an earlier one. */
export interface TimePeriod {
  timePeriodType: TimePeriodType;
  startOfTimePeriod: string;
  endOfTimePeriod: string;
  /** 0 is Sunday. */
  todayDayOfWeek: number;
  isRtl: boolean;
  periodsBack?: number;
}

export interface StepData {
  /** The daily goal. */
  stepsGoal?: number;
  totalSteps?: number;
  /** Total ÷ days: it may have a fraction. */
  averageSteps?: number;
  /** "YYYY-MM-DD". */
  startOfPeriod?: string;
  endOfPeriod?: string;
  stepsDataArr?: DayEntry[];
  isFirstTimePeriodInApp?: boolean;
}

export interface StatisticsData {
  currentStepData?: StepData;
  /** Nothing before the user's first period. */
  prevStepData?: { averageSteps?: number; noWeeklyGoalsInTimePeriod?: boolean };
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional That the record stands in `extra`. */
    'screens/myStatistics': { params: { timePeriod: TimePeriod }; answer: ServerResult<StatisticsData> };
  }
}
