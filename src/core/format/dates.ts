import { DateTime, type DateTimeUnit, Info } from 'luxon';
import type { Language } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { getTimezone } from '@/core/server/device';
import { MINUTE_MS } from '@/core/time';
import { DATE_FORMAT, DATE_FORMAT_HOUR, toLuxonPattern } from './datePatterns';

/**
 * A point in time: ISO 8601 text, epoch milliseconds, a native date or a Luxon date-time. A date-time keeps its zone;
 * the others are read in the device's. Arithmetic is Luxon's own: `toDateTime(date).plus({ days: 1 })`.
 */
export type DateInput = string | number | Date | DateTime;
export type MaybeDate = DateInput | null | undefined;

type WholeUnit = 'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds' | 'milliseconds';

/** A phone may name a zone that its script engine does not know. The engine then still follows the phone's clock. */
function findZone(name: string) {
  const zone = Info.normalizeZone(name);
  return zone.isValid ? zone : 'system';
}

/**
 * Any point in time as a date-time, in `zone` when one is given. A missing or unreadable one is an invalid date-time,
 * which is written as nothing and is neither before nor after any other.
 */
export function toDateTime(date: MaybeDate, zone?: string): DateTime {
  if (date == null) return DateTime.invalid('missing');
  if (DateTime.isDateTime(date)) return zone ? date.setZone(findZone(zone)) : date;
  const options = { zone: findZone(zone ?? getTimezone()) };
  if (date instanceof Date) return DateTime.fromJSDate(date, options);
  const text = String(date);
  if (typeof date === 'number' || /^\d{11,}$/.test(text)) return DateTime.fromMillis(Number(date), options);
  // Some older answers separate the date from the time with a space.
  return DateTime.fromISO(text.replace(' ', 'T'), options);
}

/** Reads a text written in a pattern. Check `isValid` on the result. */
export function parseDate(text: string, pattern: string): DateTime {
  return DateTime.fromFormat(text, toLuxonPattern(pattern), { zone: findZone(getTimezone()), locale: 'en' });
}

/** A point in time in the user's zone: the device's, unless the server pins this user to Israel time. */
export function inUserZone(date: MaybeDate): DateTime {
  return toDateTime(date, getTimezone(getRootStore().userInfoStore.featuresControl?.is_ignore_timezone));
}

/** A point in time in Israel time, whatever the device's zone. */
export function inJerusalem(date: MaybeDate): DateTime {
  return toDateTime(date, getTimezone(true));
}

/** Now, in the device's zone. */
export function getNow(): DateTime {
  return toDateTime(Date.now());
}

/** Now, in the user's zone. */
export function getNowInUserZone(): DateTime {
  return inUserZone(Date.now());
}

/** The UTC text in which times travel to the server. */
export function toISOString(date: DateInput): string {
  return toDateTime(date).toJSDate().toISOString();
}

/** Whether the user's weeks begin on Monday. The segment's choice holds over the locale's. */
export function isWeekStartingOnMonday(): boolean {
  const { segmentLocaleSelfService, localeInfo } = getRootStore().userInfoStore;
  const weekStartDay = segmentLocaleSelfService?.weekStartDay;
  return weekStartDay ? weekStartDay === 'Monday' : Boolean(localeInfo?.isFirstDayOfWeekMonday);
}

/** The start of a date's week (by default this week, in the user's zone), by the user's first day of the week. */
export function startOfWeek(date: DateInput = getNowInUserZone(), isMondayFirst = isWeekStartingOnMonday()): DateTime {
  const day = toDateTime(date).startOf('day');
  return day.minus({ days: isMondayFirst ? day.weekday - 1 : day.weekday % 7 });
}

/** The last millisecond of a date's week. */
export function endOfWeek(date?: DateInput, isMondayFirst?: boolean): DateTime {
  return startOfWeek(date, isMondayFirst).plus({ days: 6 }).endOf('day');
}

/** The start of a date's day, week, month or year (by default the present one, in the user's zone). */
export function startOf(unit: DateTimeUnit, date: DateInput = getNowInUserZone()): DateTime {
  return unit === 'week' ? startOfWeek(date) : toDateTime(date).startOf(unit);
}

/** The last millisecond of a date's day, week, month or year (by default the present one, in the user's zone). */
export function endOf(unit: DateTimeUnit, date: DateInput = getNowInUserZone()): DateTime {
  return unit === 'week' ? endOfWeek(date) : toDateTime(date).endOf(unit);
}

/** `first` minus `second`, in whole units. */
export function getDiff(first: MaybeDate, second: MaybeDate, unit: WholeUnit): number {
  return Math.trunc(toDateTime(first).diff(toDateTime(second), unit).get(unit)) || 0;
}

/** Whether `first` is later than `second`. */
export function isDate1AfterDate2(first: MaybeDate, second: MaybeDate): boolean {
  return toDateTime(first) > toDateTime(second);
}

/** Whether a date lies on today's calendar day. */
export function isToday(date: MaybeDate): boolean {
  return toDateTime(date).hasSame(getNow(), 'day');
}

/** Whether a date lies more than a week back. */
export function getIsWeekPassed(date: MaybeDate): boolean {
  return toDateTime(date).plus({ weeks: 1 }) < getNow();
}

/** Raises a time to the next boundary of a grid of `minutes`. A time on a boundary stays. */
export function getClosestCeilQuarterHour(milliseconds: number, minutes = 15): Date {
  const step = minutes * MINUTE_MS;
  return new Date(Math.ceil(milliseconds / step) * step);
}

// The names are our own texts because the script engine of iPhones gives none in Hebrew and Arabic.
function nameIn(language: Language, { month, weekday, hour }: DateTime<true>, token: string): string | undefined {
  switch (token) {
    case 'MMMM':
      return t(`dates:month.${month}`, null, null, language);
    case 'MMM':
      return t(`dates:shortMonth.${month}`, null, null, language);
    case 'dddd':
      return t(`dates:weekday.${weekday}`, null, null, language);
    case 'ddd':
      return t(`dates:shortWeekday.${weekday}`, null, null, language);
    case 'A':
      return t(hour < 12 ? 'dates:am' : 'dates:pm', null, null, language);
  }
}

/** Writes a date in a pattern of `datePatterns` or of the server. A missing or unreadable date is the empty text. */
export function formatDate(date: MaybeDate, pattern = DATE_FORMAT, language: Language = getLanguage()): string {
  const dateTime = toDateTime(date).reconfigure({ locale: 'en', numberingSystem: 'latn' });
  if (!dateTime.isValid) return '';
  return dateTime.toFormat(toLuxonPattern(pattern, (token) => nameIn(language, dateTime as DateTime<true>, token)));
}

/** The Hebrew weekday and date in Israel time: "יום שלישי, 03.03.2026". */
export function formatDateToLocalDay(date: MaybeDate): string {
  const text = formatDate(inJerusalem(date), `dddd, ${DATE_FORMAT}`, 'he');
  return text && `יום ${text}`;
}

/** The time of day in Israel time. */
export function formatDateToLocalTime(date: MaybeDate): string {
  return formatDate(inJerusalem(date), DATE_FORMAT_HOUR);
}

/** The Sunday that opens a numbered week, as "D/M". Week 1 is the one that holds the first of January. */
export function yearAndWeekToFirstDayOfTheWeek(year: number, week: number): string {
  const newYear = DateTime.fromObject({ year }, { zone: getTimezone(true) });
  return formatDate(startOfWeek(newYear, false).plus({ weeks: week - 1 }), 'D/M');
}
