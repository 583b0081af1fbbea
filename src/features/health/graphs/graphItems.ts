import { formatStepsWithLetter, trimAfterOneDecimal } from '@/core/format/numbers';

/** The most columns that have room for their figures and check marks. */
export const DAYS_IN_WEEK = 7;
export const MIN_CHALLENGE_COLUMNS = 5;

/** One day or week of a graph. */
export interface GraphItem {
  /** Null where nothing was measured. */
  value: number | null;
  /** Written above the bar in place of the value. */
  label?: string;
  isGoalReached: boolean;
  xAxis: string;
}

const FILLER: GraphItem = { value: null, isGoalReached: false, xAxis: '' };

/** A short challenge gets empty columns in front, so that its bars keep their width. */
export function fillArrayWithEmptyItems(items: readonly GraphItem[]): GraphItem[] {
  return [...Array.from({ length: MIN_CHALLENGE_COLUMNS - items.length }, () => FILLER), ...items];
}

export function getBarLabel({ value, label }: GraphItem): string | undefined {
  if (!value) return undefined;
  return label || (value > 1000 ? formatStepsWithLetter(value) : String(trimAfterOneDecimal(value)));
}
