import type { LocationCoord } from '@/core/user/fields/phone';
import type { BoughtCoupon } from '../purchase/contract';

/** A coupon that the user bought, and has neither used up nor hidden. */
export interface ActiveCoupon extends BoughtCoupon {
  couponImage?: string | null;
  location?: string | null;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/myActiveCoupons/getMyActiveCoupons': {
      params: { locationCoord?: LocationCoord };
      answer: { activeCoupons?: ActiveCoupon[] };
    };
    getAmazonCodeByCoupon: { params: { couponId: number }; answer: { code?: string } };
  }
}
