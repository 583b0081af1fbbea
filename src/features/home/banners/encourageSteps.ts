/*
 * Decides whether the banner that encourages steps may open, and remembers when the user closed
 * it. Opening puts the params and the visible flag on the shared home store. Closing reads the
 * type back from those params, stamps the time under it and saves the home before the close is
 * logged.
 */
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { isToday } from '@/core/format/dates';
import { type EncourageStepsParams, encourageStepsTypes } from '../contract';
import { persistHome } from '../store/homeRecord';
import type { StoreHome } from '../store/StoreHome';

const KNOWN_TYPES: string[] = Object.values(encourageStepsTypes);

/** The work of `storeHome.checkShouldShowEncourageStepsPopup`. Each type shows until closed, once a day. */
export function checkShouldShowEncourageStepsPopup(
  storeHome: StoreHome,
  params?: EncourageStepsParams | null,
): boolean {
  if (!params?.isShowPopup || !KNOWN_TYPES.includes(params.type) || storeHome.encourageStepsPopupIsVisible)
    return false;
  const seenAt = storeHome.encourageStepsPopupsSeenDates[params.type];
  // Seen dates are kept per type: one closed at 9:00 stays away for the rest of that day, while
  // another type may still open.
  if (seenAt && isToday(seenAt)) return false;

  storeHome.encourageStepsPopupParams = params;
  storeHome.encourageStepsPopupIsVisible = true;
  logAnalyticEvent(analyticEventNumbers.SHOW_BANNER_ENCOURAGE_DAILY_STEPS, { type: params.type });
  return true;
}

/** Remembers that the open banner was closed. It stays visible until it has slid away. */
export async function closeEncourageStepsBanner(storeHome: StoreHome): Promise<void> {
  const type = storeHome.encourageStepsPopupParams?.type;
  if (!type) return;
  storeHome.encourageStepsPopupsSeenDates[type] = new Date().toISOString();
  await persistHome(storeHome);
  logAnalyticEvent(analyticEventNumbers.CLOSE_BANNER_ENCOURAGE_DAILY_STEPS, { type });
}
