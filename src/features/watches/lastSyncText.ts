import { DAY_WITH_TIME_AT_DAY_BACKSLASH } from '@/core/format/datePatterns';
import { type DateInput, formatDate, type MaybeDate, toDateTime } from '@/core/format/dates';
import { getFromNow } from '@/core/format/relativeTime';
import { toLanguage } from '@/core/i18n/languages';

/** A watch's clock may run ahead of the phone's. */
export function getTimestampAndReturnNowIfInFuture(timestamp: DateInput): number {
  return Math.min(toDateTime(timestamp).toMillis(), Date.now());
}

/** A sync time relative to now; in Arabic, its date and time. */
export function formatSyncTime(time: DateInput, languageCode: string | undefined): string {
  const language = toLanguage(languageCode);
  return language === 'ar' ? formatDate(time, DAY_WITH_TIME_AT_DAY_BACKSLASH, language) : getFromNow(time, language);
}

/** When a watch last synced, never in the future; null for a watch that never did. */
export function getLastSyncTextFromTimestamp({ timestamp, language }: { timestamp: MaybeDate; language?: string }) {
  return timestamp ? formatSyncTime(getTimestampAndReturnNowIfInFuture(timestamp), language) : null;
}
