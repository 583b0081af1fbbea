export const PERIOD_DAILY = 0;
export const PERIOD_WEEKLY = 1;
export const PERIOD_MONTHLY = 2;

export type Period = typeof PERIOD_DAILY | typeof PERIOD_WEEKLY | typeof PERIOD_MONTHLY;

export interface StepBar {
  steps?: number;
  /** The first day of the bar's period, as an ISO date. */
  date?: string;
}

/**
 * Rounded by the server: they are shown as they come. `fuel` is in litres.
 * @provisional The units: `time` in minutes, `pollution` in kilograms of carbon dioxide.
 */
export type Counters = Partial<Record<'coins' | 'km' | 'calories' | 'time' | 'pollution' | 'fuel', number>>;

export interface UserPosition {
  number: number;
  steps: number;
}

export interface Statistics {
  /** @provisional Oldest first; the last is the period that was asked for. */
  stepBars?: StepBar[];
  counters?: Counters;
  stepsPerCoin?: number;
  /** @provisional Absent for the user alone. */
  currUserPosition?: UserPosition;
}

export interface StatisticsRequest {
  groupId: number | null;
  segmentId: number | null;
  period: Period;
  /** In the user's date pattern. */
  startOfPeriod: string;
  isFilterByUserId: boolean;
}

declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    circleLogo?: string | null;
    circleLogoSelected?: string | null;
    stepsChallange1?: string | null;
    stepsChallange2?: string | null;
    competitionsAndStatisticsSmallLogo?: string;
    competitionsAndStatisticsSmallLogoWidth?: number;
    competitionsAndStatisticsSmallLogoHeight?: number;
  }
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getStatistics: { params: StatisticsRequest; answer: Statistics };
  }
}
