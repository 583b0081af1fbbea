import { localFallbackEn } from '@/core/i18n/languages';
import { getRootStore } from '@/core/rootStore';
import { HOUR_MS } from '@/core/time';
import { locale } from '@/platform/locale';
import { setUpApp } from '@test/setUpApp';
import { DATE_FORMAT_DB, DATE_FORMAT_DB_WITH_TIME_Z } from './datePatterns';
import {
  endOfWeek,
  formatDate,
  formatDateToLocalDay,
  getClosestCeilQuarterHour,
  getDiff,
  getIsWeekPassed,
  inUserZone,
  isToday,
  parseDate,
  startOf,
  startOfWeek,
  yearAndWeekToFirstDayOfTheWeek,
} from './dates';
import { formatMinuets, formatServerTime, getFromNow } from './relativeTime';

// Tuesday evening on the device, and already Wednesday in Israel.
const NOW = Date.parse('2026-03-04T01:30:00Z');
const hoursAgo = (hours: number) => NOW - hours * HOUR_MS;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.spyOn(locale, 'getTimeZone').mockReturnValue('America/New_York');
  setUpApp({ user: 'none' });
});

afterEach(() => jest.useRealTimers());

test.each([
  [DATE_FORMAT_DB_WITH_TIME_Z, 'en', '2026-03-03T20:30:00-05:00'],
  ['ddd, MMM D, YYYY', 'en', 'Tue, Mar 3, 2026'],
  ['dddd DD.M.YY', 'he', 'שלישי 03.3.26'],
  ['dddd DD/MM', 'ar', 'الثلاثاء 03/03'],
] as const)('writes %s in %s', (pattern, language, text) => {
  expect(formatDate(NOW, pattern, language)).toBe(text);
});

test('reads every form in which a time arrives, and shows nothing for a bad one', () => {
  const forms = ['2026-03-04T01:30:00Z', '2026-03-03 20:30:00', String(NOW), new Date(NOW)];
  expect(forms.map((form) => getDiff(form, NOW, 'seconds'))).toEqual([0, 0, 0, 0]);
  for (const bad of [null, undefined, 'soon', {} as Date]) {
    const written = [formatDate(bad), formatDate(inUserZone(bad)), formatDateToLocalDay(bad), getFromNow(bad)];
    expect([...written, isToday(bad), getDiff(bad, NOW, 'days')]).toEqual(['', '', '', '', false, 0]);
  }
  expect(parseDate('07/02/1990', 'DD/MM/YYYY').toISODate()).toBe('1990-02-07');
  expect(parseDate('31/02/1990', 'DD/MM/YYYY').isValid).toBe(false);
});

test('a zone that the script engine does not know is read by the clock of the phone', () => {
  jest.spyOn(locale, 'getTimeZone').mockReturnValue('Moon/Tranquility');
  expect([formatDate(NOW, 'DD.MM HH:mm'), formatServerTime(NOW, 'hour')]).toEqual(['04.03 03:30', '03:30']);
  expect(parseDate('07/02/1990', 'DD/MM/YYYY').toISODate()).toBe('1990-02-07');
});

test('the server can pin the user to Israel time', () => {
  expect(startOf('day').toISO()).toBe('2026-03-03T00:00:00.000-05:00');
  getRootStore().userInfoStore.featuresControl = { is_ignore_timezone: true };
  expect(startOf('day').toISO()).toBe('2026-03-04T00:00:00.000+02:00');
  expect(formatServerTime(NOW)).toBe('03:30 2026.03.04');
});

test.each([
  [false, undefined, '2026-03-01', '2026-03-07'],
  [true, undefined, '2026-03-02', '2026-03-08'],
  [true, 'Sunday', '2026-03-01', '2026-03-07'],
  [false, 'Monday', '2026-03-02', '2026-03-08'],
])('with Monday first %p and segment start %p, the week is %s to %s', (isMonday, weekStartDay, first, last) => {
  const user = getRootStore().userInfoStore;
  user.setLocaleInfo({ ...localFallbackEn, isFirstDayOfWeekMonday: isMonday });
  user.segmentLocaleSelfService = { weekStartDay };
  expect([startOfWeek(), endOfWeek()].map((day) => formatDate(day, DATE_FORMAT_DB))).toEqual([first, last]);
});

test('calendar questions', () => {
  expect([isToday(hoursAgo(20)), isToday(hoursAgo(21))]).toEqual([true, false]);
  expect([getIsWeekPassed(hoursAgo(167)), getIsWeekPassed(hoursAgo(169))]).toEqual([false, true]);
  expect(formatDateToLocalDay(NOW)).toBe('יום רביעי, 04.03.2026');
  expect([1, 10].map((week) => yearAndWeekToFirstDayOfTheWeek(2026, week))).toEqual(['28/12', '1/3']);
  expect([NOW, NOW + 1].map((time) => getClosestCeilQuarterHour(time).getTime())).toEqual([NOW, hoursAgo(-0.25)]);
});

test.each([
  [0, 'en', 'a few seconds ago'],
  [59 / 60, 'en', '59 minutes ago'],
  [-1, 'en', 'in an hour'],
  [48, 'he', 'לפני יומיים'],
  [5, 'ar', 'قبل 5 ساعات'],
  [15, 'ar', 'قبل 15 ساعة'],
  [24 * 400, 'en', 'a year ago'],
] as const)('%p hours back, in %s', (hours, language, text) => {
  expect(getFromNow(hoursAgo(hours), language)).toBe(text);
});

test('an hour turns relative after a day', () => {
  expect([23, 25].map((hours) => formatServerTime(hoursAgo(hours), 'hour'))).toEqual(['21:30', 'a day ago']);
});

test('lengths change unit at an hour and after a day', () => {
  expect([0, 59, 60, 1440, 1441].map(formatMinuets)).toEqual(['', '59 min', '1 hr', '24 hr', '1 d']);
});
