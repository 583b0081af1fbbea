import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';

const START_EVENTS = {
  isFromHomeBanner: analyticsEvents.STARTUP_RACE_FROM_BANNER_BUTTON_CLICK,
  isFromSummaryScreen: analyticsEvents.STARTUP_RACE_BUTTON_CLICK,
};

/**
 * Leads from the banner or the race summary to the registration or the start, by way of a gift that still waits, and
 * reports it; a runner, to the run.
 */
export function takeNextStep(step: 'register' | 'start', raceId: number, origin: keyof typeof START_EVENTS): void {
  const { duringRaceStore, userInfoStore, screens } = getRootStore();
  if (duringRaceStore.isUnderWay) return navigate(routes.DURING_RACE);

  const { raceGift } = userInfoStore;
  if (step === 'register') navigate(routes.REGISTER_TO_RACE_DESCRIPTION);
  else if (raceGift?.coupon && isSameId(raceGift.raceId, raceId)) {
    const { coupon, orderedAt } = raceGift;
    // A restart after a day forgets an order without an answer, and the gift would be sent twice.
    if (orderedAt) screens.storeMyCoupons.couponPurchases.noteUnanswered(coupon.couponTypeId, orderedAt, raceId);
    navigate(routes.RACE_GIFT_DESCRIPTION, { ...raceGift, isWithBackButton: true });
  } else navigate(routes.RACE_STARTUP_INFO, { raceId, isWithBackButton: true });

  const event = step === 'register' ? analyticsEvents.REGISTER_TO_RACE_BUTTON_CLICK : START_EVENTS[origin];
  sendAnalyticsEvent(event, { raceId, [origin]: true });
}
