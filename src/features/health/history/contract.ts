import type { ServerPayload } from '@/core/server/functions';

/** The history has a numbering of its own: these are not the goal types of the challenges. */
export const categories = {
  WATER: 1,
  SLEEP: 2,
  ARTICLES: 3,
  STEPS: 4,
  INTENSE_ACTIVITY: 5,
  NUTRATION: 6,
  BMI: 7,
} as const;

export type Category = (typeof categories)[keyof typeof categories];

/** @provisional One day or week. */
export interface HistoryEntry {
  /** The day, or the week's first day, as an ISO date. */
  date: string;
  /** The day's or week's total; for BMI the week's last value. Null where nothing was measured. */
  value?: number | null;
  /**
   * Of a week, for a goal that is only daily: by a rule of the server's own. Never of a day of intense activity, whose goal is
   * weekly.
   */
  isGoalReached: boolean;
}

/** Times in ISO 8601. `currentDate` lies in the wanted month. */
export interface HistoryRequest {
  currentDate: string;
  chosenMeasurementType: Category;
  startOfPeriodWeekly: string;
  endOfPeriodWeekly: string;
}

/** Each list runs from its oldest entry. BMI has only the weeks. */
interface History {
  userCreatedAt: string | number;
  weeklyDaysHistoryArray?: HistoryEntry[];
  monthlyHistoryByDays?: HistoryEntry[];
  /** A week belongs to the month that holds most of it. */
  monthlyHistoryByWeeks?: HistoryEntry[];
  /** @provisional Minutes; 150 where it is absent. */
  intenseActivityWeeklyGoal?: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/historyMerova/getHistoryMeasurementsMerova': { params: HistoryRequest; answer: ServerPayload<History> };
  }
}
