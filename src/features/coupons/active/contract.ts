import type { LocationCoord } from '@/core/user/fields/phone';
import type { BoughtCoupon } from '../purchase/contract';

/** A coupon that the user bought, and has neither used up nor hidden. */
export interface ActiveCoupon extends BoughtCoupon {
  couponImage?: string | null;
  location?: string | null;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * The bought coupons of Tuslan and Corvena. Corvena's users find this list only by `isShowMyRewards` of their
     * `sideBarNavigationFlags` or by a `MenuItem`. Their home shows coupons from `activeCouponsArray`, but only those
     * with an `activationType` up to 4: no products or donations.
     */
    'screens/myActiveCoupons/getMyActiveCoupons': {
      params: { locationCoord?: LocationCoord };
      answer: { activeCoupons?: ActiveCoupon[] };
    };
    getAmazonCodeByCoupon: { params: { couponId: number }; answer: { code: string } };
  }
}
