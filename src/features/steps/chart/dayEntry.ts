import { toNumber } from '@/core/math';

/** One day of a steps chart, as the server sends it. */
export interface DayEntry {
  /** Nothing is no steps. */
  steps?: number | string;
  isToday?: boolean | 0 | 1;
  /** 0 is Sunday. */
  dayOfWeek: number;
  /** The label in a week. */
  dayText?: string;
  /** The label in a month. */
  dayOfMonth?: number;
}

export const stepsOf = ({ steps }: DayEntry) => toNumber(steps) ?? 0;

export const hasMetGoal = (entry: DayEntry, goal: number) => stepsOf(entry) >= goal;
