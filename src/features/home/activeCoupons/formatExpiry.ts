import { DATE_FORMAT_HOUR, DAY_FULL_DATE_DOT_SHORT_YEAR } from '@/core/format/datePatterns';
import { formatDate, isToday } from '@/core/format/dates';

/** The hour of a coupon that ends today, else its last day. */
export const formatExpiry = (endAt: string) =>
  formatDate(endAt, isToday(endAt) ? DATE_FORMAT_HOUR : DAY_FULL_DATE_DOT_SHORT_YEAR);
