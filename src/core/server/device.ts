import { device } from '@/platform/device';
import { locale } from '@/platform/locale';

export const ISRAEL_TIME_ZONE = 'Asia/Jerusalem';

/** Identifies this run of the app. */
export const clientSession = device.randomUuid();

/** The device's time zone as it is now, or Israel's when the user's `is_ignore_timezone` is passed as true. */
export function getTimezone(isIgnoreTimezone?: boolean): string {
  return isIgnoreTimezone ? ISRAEL_TIME_ZONE : locale.getTimeZone();
}
