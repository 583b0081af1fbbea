import type { Language } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { DATE_FORMAT, DATE_FORMAT_HOUR } from './datePatterns';
import { formatDate, getDiff, getNow, inUserZone, type MaybeDate, toDateTime } from './dates';

// The words are our own texts because the phones' script engine has no Intl.RelativeTimeFormat.

const HOUR = 60;
const DAY = 24 * HOUR;

/** A length of time is told in the first unit whose rounded count stays under the limit. */
const UNITS = [
  { name: 'minutes', minutes: 1, limit: 60 },
  { name: 'hours', minutes: HOUR, limit: 22 },
  { name: 'days', minutes: DAY, limit: 26 },
  { name: 'months', minutes: 30.44 * DAY, limit: 11 },
  { name: 'years', minutes: 365.25 * DAY, limit: Infinity },
] as const;

/** A length of time in rounded words: "45 minutes", "2 hours". */
export function humanizeTime(minutes: number, language: Language = getLanguage()): string {
  const length = Math.abs(minutes);
  if (length < 0.75) return t('dates:moments', {}, null, language);
  const unit = UNITS.find((candidate) => Math.round(length / candidate.minutes) < candidate.limit);
  if (!unit) return '';
  const count = Math.round(length / unit.minutes);
  return t(`dates:${unit.name}`, { count }, null, language);
}

/** A date relative to now: "3 days ago", "in an hour". A missing or unreadable date is the empty text. */
export function getFromNow(date: MaybeDate, language: Language = getLanguage()): string {
  if (!toDateTime(date).isValid) return '';
  const minutes = getDiff(date, getNow(), 'seconds') / 60;
  return t(minutes > 0 ? 'dates:future' : 'dates:past', { time: humanizeTime(minutes, language) }, null, language);
}

/** The length of a video or a training, in whole minutes, hours or days. Nothing for none. */
export function formatMinuets(minutes: number | null | undefined): string {
  if (!minutes) return '';
  if (minutes < HOUR) return t('services:dates.min', { min: minutes });
  if (minutes <= DAY) return t('services:dates.hours', { hours: Math.floor(minutes / HOUR) });
  return t('services:dates.days', { days: Math.floor(minutes / DAY) });
}

/** A server time in the user's zone. Showing only the hour, a time a day or more back is told relative to now. */
export function formatServerTime(date: MaybeDate, show: 'date' | 'hour' | 'both' = 'both'): string {
  if (!date) return '';
  const time = inUserZone(date);
  if (show === 'hour' && getDiff(getNow(), time, 'hours') >= 24) return getFromNow(time);
  return formatDate(time, { date: DATE_FORMAT, hour: DATE_FORMAT_HOUR, both: 'HH:mm YYYY.MM.DD' }[show]);
}
