/** One day of a steps chart, as the server sends it. */
export interface DayEntry {
  steps: number | string;
  isToday?: boolean | 0 | 1;
  /** 0 is Sunday. */
  dayOfWeek: number;
  /** The label in a week. */
  dayText?: string;
  /** The label in a month. */
  dayOfMonth?: number;
}

export const hasMetGoal = ({ steps }: DayEntry, goal: number) => Number(steps) >= goal;
