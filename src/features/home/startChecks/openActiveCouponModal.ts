import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { isOrder } from '@/features/coupons/purchase/bought/isOrder';
import type { StoreHome } from '../store/StoreHome';

/** The work of `storeHome.openActiveCouponModal`. */
export function openActiveCouponModal(storeHome: StoreHome, couponId?: number): void {
  if (storeHome.isHomeShowingModal || couponId === undefined) return;
  storeHome.selectedActiveCouponId = couponId;
  const coupon = storeHome.selectedActiveCoupon;
  if (!coupon) return;
  storeHome.rootStore.screens.storeMyCoupons.couponPurchases.noteSeen([coupon]);

  if (coupon.activationType === activationTypeCodes.FIT_CREDIT_COINS) {
    storeHome.modalAfterPurchaseFitCreditByHealthCoinsIsVisible = true;
  } else if (isOrder(coupon)) {
    storeHome.isModalCouponPurchaseSuccessfulVisible = true;
  } else {
    storeHome.modalAfterPurchaseCouponIsVisible = true;
  }
  storeHome.couponIdToOpen = undefined;
  sendAnalyticsEvent(analyticsEvents.HOME_ACTIVE_COUPON_POPUP_SHOW, { couponId });
}
