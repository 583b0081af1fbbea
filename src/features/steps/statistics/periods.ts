import { type DateInput, formatDate, startOf } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { type Period, PERIOD_DAILY, PERIOD_MONTHLY, PERIOD_WEEKLY } from './contract';

/** Each period's unit, how many of them one may page back, and how a bar writes its date. */
export const periods = {
  [PERIOD_DAILY]: { unit: 'day', backLimit: 30, barPattern: 'ddd' },
  [PERIOD_WEEKLY]: { unit: 'week', backLimit: 12, barPattern: 'D/M' },
  [PERIOD_MONTHLY]: { unit: 'month', backLimit: 12, barPattern: 'MMM' },
} as const;

/** "Today", "This week" or "This month". */
export const getCurrentPeriodName = (period: Period) => t(`statistics:formatDateForBar.${periods[period].unit}`);

export function isCurrentPeriod(date: DateInput, period: Period): boolean {
  const { unit } = periods[period];
  return startOf(unit, date).toISODate() === startOf(unit).toISODate();
}

/** A bar's caption; empty for a date that cannot be read. */
export function formatDateForBar(date: DateInput, period: Period): string {
  return isCurrentPeriod(date, period) ? getCurrentPeriodName(period) : formatDate(date, periods[period].barPattern);
}
