import { DateTime } from 'luxon';

export type DateUnit = 'day' | 'month' | 'year';

/** The first and the last day that may be picked. */
export interface DateLimits {
  minimumDate: DateTime;
  maximumDate: DateTime;
}

/** What a wheel offers beside the other parts of `date`: only numbers that lead to a day within the limits. */
export function getWheelNumbers(date: DateTime, unit: DateUnit, { minimumDate, maximumDate }: DateLimits) {
  const period = unit === 'day' ? 'month' : 'year';
  const first = unit === 'year' ? minimumDate : DateTime.max(minimumDate, date.startOf(period));
  const last = unit === 'year' ? maximumDate : DateTime.min(maximumDate, date.endOf(period));
  return Array.from({ length: last[unit] - first[unit] + 1 }, (_, index) => first[unit] + index);
}

/** The nearest date within the limits. */
export const clampDate = (date: DateTime, { minimumDate, maximumDate }: DateLimits) =>
  DateTime.min(DateTime.max(date, minimumDate), maximumDate);
