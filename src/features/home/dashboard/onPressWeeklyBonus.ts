/*
 * Opens the weekly bonus popup, records that it was pressed, saves that and then reports it.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { persistQuietly } from '@/core/user/persist';
import type { RootStore } from '@/shell/RootStore';

/** Explains the bonus, and puts its red dot out for good. */
export async function onPressWeeklyBonus({ userInfoStore, screens }: RootStore): Promise<void> {
  // Set before the await, so the popup does not wait for the save.
  screens.storeHome.modalWeeklyBonusIsVisible = true;
  userInfoStore.setIsWeeklyBonusWasPressedAtLeastOnce(true);
  await persistQuietly(userInfoStore);
  sendAnalyticsEvent(analyticsEvents.HOME_WEEKLY_STEPS);
}
