import { optional } from '@/core/user/fields/optional';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import type { SecondaryCarousel } from '../../carousels/contract';

/** The lists of coupons that a load brings. */
export const carouselFields = {
  /** @provisional */
  couponsAutoChange: optional<CouponType[]>(),
  promotedBusinessCarousel: optional<{ items?: CouponType[] }>(),
  fitCreditCarouselByDistance: optional<CouponType[]>(),
  segmentCarousel: optional<CouponType[]>(),
  hotInPendrixCarousel: optional<CouponType[]>(),
  /** The coupons near the user. */
  mainCarousel: optional<CouponType[]>(),
  whatsNewCarousel: optional<CouponType[]>(),
  onlineCarousel: optional<CouponType[]>(),
  smartCarousel: optional<CouponType[]>(),
  secondaryCarousels: optional<SecondaryCarousel[]>(),
};
