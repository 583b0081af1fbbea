import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { RootStore } from '@/shell/RootStore';
import { storeUser } from '../store/storeUser';

/** Explains the bonus, and puts its red dot out for good. */
export async function onPressWeeklyBonus({ userInfoStore, screens }: RootStore): Promise<void> {
  screens.storeHome.modalWeeklyBonusIsVisible = true;
  userInfoStore.setIsWeeklyBonusWasPressedAtLeastOnce(true);
  await storeUser(userInfoStore);
  sendAnalyticsEvent(analyticsEvents.HOME_WEEKLY_STEPS);
}
