import type { ServerResult } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { ActivationType } from '../catalogue/activationTypes';
import type { CouponType } from '../catalogue/couponType';

/** A coupon that the user bought. */
export interface ActivatedCoupon {
  couponId: number;
  couponTypeId: number;
  couponTitle: string;
  couponImage?: string | null;
  businessImage?: string | null;
  /** One or more lines. */
  businessLocation?: string | null;
  coins: number;
  activationType: ActivationType;
  activationCode?: string | null;
  endAtISOstring?: string | null;
  createdAt: string;
  /** The time of use, by which the list is paged. */
  used_at: string;
  /** The coupon type has not expired. */
  isActiveCouponTypeExpireDate?: boolean;
  /** The coupon's own validity has not run out. */
  isActiveDuration?: boolean;
}

/** Where a bought product goes. */
export interface SelectedDeliveryInfo {
  orderId?: number | string;
  userName?: string;
  email?: string;
  phone?: string;
  pickupName?: string;
  fullAddress?: string;
  city?: string;
  street?: string;
  /** The house number of a pick-up point. */
  house?: string;
  houseNumber?: string;
  apartment?: string;
  color?: string;
  size?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/mycoupons/getData': {
      params: { locationCoord?: LocationCoord; lastActiveCouponDate?: string };
      answer: { likedCoupons?: CouponType[]; activatedCoupons?: ActivatedCoupon[] };
    };
    'screens/couponInfo/likeCoupon': { params: { couponTypeId: number }; answer: ServerResult };
    'screens/couponInfo/unlikeCoupon': { params: { couponTypeId: number }; answer: ServerResult };
    'coupon/activate': {
      params: { couponId: number; locationCoord?: LocationCoord };
      answer: { infoForHomeActivationModal: { activeCouponsArray: ActivatedCoupon[] } };
    };
  }
}
