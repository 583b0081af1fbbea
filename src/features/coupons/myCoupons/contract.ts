import type { Acknowledgement } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { CouponType } from '../catalogue/couponType';
import type { BoughtCoupon } from '../purchase/contract';

/** A coupon that the user bought. */
export interface ActivatedCoupon extends BoughtCoupon {
  couponImage?: string | null;
  businessImage?: string | null;
  /** One or more lines. */
  businessLocation?: string | null;
  coins: number;
  /** When it was bought. */
  createdAt: string;
  /** When it was activated, or else bought. The list begins with the latest, and is paged by it. */
  used_at: string;
  /** The coupon type has not expired. Unless this and `isActiveDuration` are both true, the coupon shows as expired. */
  isActiveCouponTypeExpireDate?: boolean;
  /** The coupon's own validity has not run out. */
  isActiveDuration?: boolean;
  /** Of the challenge whose reward it is. */
  challengeDetails?: { availableToPurchaseDurationMin?: number | null } | null;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * With `lastActiveCouponDate` it asks for the coupons that come after the one with that `used_at`. Corvena and Tuslan
     * have their favourites from here too, and a basket paid in Corvena leads to this list of the bought ones.
     */
    'screens/mycoupons/getData': {
      params: { locationCoord?: LocationCoord; lastActiveCouponDate?: string };
      answer: { likedCoupons?: CouponType[]; activatedCoupons?: ActivatedCoupon[] };
    };
    /** @changing */
    'screens/couponInfo/likeCoupon': { params: { couponTypeId: number }; answer: Acknowledgement };
    /** @changing */
    'screens/couponInfo/unlikeCoupon': { params: { couponTypeId: number }; answer: Acknowledgement };
    /** @changing */
    'coupon/activate': {
      params: { couponId: number; locationCoord?: LocationCoord };
      answer: { infoForHomeActivationModal: { activeCouponsArray: ActivatedCoupon[] } };
    };
  }
}
