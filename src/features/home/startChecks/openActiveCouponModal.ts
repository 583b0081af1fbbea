import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import type { DeliveryInfo } from '@/features/coupons/purchase/contract';
import type { StoreHome } from '../store/StoreHome';

/** The work of `storeHome.openActiveCouponModal`. */
export function openActiveCouponModal(storeHome: StoreHome, couponId?: number, deliveryInfo?: DeliveryInfo): void {
  if (storeHome.isHomeShowingModal || couponId === undefined) return;
  storeHome.selectedActiveCouponId = couponId;
  const coupon = storeHome.selectedActiveCoupon;
  if (!coupon) return;

  if (coupon.activationType === activationTypeCodes.FIT_CREDIT_COINS) {
    storeHome.modalAfterPurchaseFitCreditByHealthCoinsIsVisible = true;
  } else if (coupon.activationType === activationTypeCodes.DELIVERY && deliveryInfo) {
    storeHome.deliveryInfoForPurchase = deliveryInfo;
    storeHome.isModalCouponPurchaseSuccessfulVisible = true;
  } else {
    storeHome.modalAfterPurchaseCouponIsVisible = true;
  }
  storeHome.couponIdToOpen = undefined;
  sendAnalyticsEvent(analyticsEvents.HOME_ACTIVE_COUPON_POPUP_SHOW, { couponId });
}
