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

export const stepsOf = ({ steps = 0 }: DayEntry) => Number(steps);

export const hasMetGoal = (entry: DayEntry, goal: number) => stepsOf(entry) >= goal;
