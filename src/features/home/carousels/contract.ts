import type { LocationCoord } from '@/core/user/fields/phone';
import type { CouponType } from '@/features/coupons/catalogue/couponType';

/** The ids of the homes' carousels. The numbers are also categories of the store. */
export const carouselTypes = {
  CATEGORY_SHOPPING_ONLINE: 5,
  CATEGORY_WHATS_NEW: 9,
  CATEGORY_HOT_IN_PENDRIX: 10,
  CATEGORY_NOT_ACTIVE: 100,
  CATEGORY_CLOSE_TO_ME: 'closeToMe',
  CATEGORY_FIT_CREDIT_BY_SCORE: 'fitCreditScore',
  CATEGORY_FIT_CREDIT_BY_DISTANCE: 'fitCreditDistance',
  CATEGORY_SEGMENT: 'segment',
  CATEGORY_SMART: 'smart',
  CATEGORY_PROMOTED_BUSINESS: 'promotedBusiness',
} as const;

/** The carousel of one of the store's categories. */
export interface SecondaryCarousel {
  categoryId: number;
  categoryName: string;
  items: CouponType[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The home's load brings page 0. */
    'screens/home/getCouponsForCarousel': {
      params: { locationCoord?: LocationCoord; categoryId: number; page: number };
      answer: { couponTypes?: { carouselItems?: CouponType[] } };
    };
  }
}
