import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { HomeDeliveryInfo } from '../contract';
import type { StoreHome } from '../store/StoreHome';

const FIT_CREDIT_COINS = 3;
const DELIVERY = 5;

/** The work of `storeHome.openActiveCouponModal`. */
export function openActiveCouponModal(storeHome: StoreHome, couponId?: number, deliveryInfo?: HomeDeliveryInfo): void {
  if (storeHome.isHomeShowingModal || couponId === undefined) return;
  storeHome.selectedActiveCouponId = couponId;
  const coupon = storeHome.selectedActiveCoupon;
  if (!coupon) return;

  if (coupon.activationType === FIT_CREDIT_COINS) {
    storeHome.modalAfterPurchaseFitCreditByHealthCoinsIsVisible = true;
  } else if (coupon.activationType === DELIVERY && deliveryInfo) {
    storeHome.deliveryInfoForPurchase = deliveryInfo;
    storeHome.isModalCouponPurchaseSuccessfulVisible = true;
  } else {
    storeHome.modalAfterPurchaseCouponIsVisible = true;
  }
  storeHome.couponIdToOpen = undefined;
  sendAnalyticsEvent(analyticsEvents.HOME_ACTIVE_COUPON_POPUP_SHOW, { couponId });
}
