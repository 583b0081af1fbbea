import type { Acknowledgement } from '@/core/server/functions';

export const performanceMetricTypes = { IMPRESSION: 1, CLICK: 2, CLICK_LIKE: 3, REDIRECT: 4 } as const;

/** Where in the app a metric arose. The coupon screens also take these as their `origin` parameter. */
export const performanceDataForBusinessOrigins = {
  ACTIVITIES: 0,
  ARTICLES: 1,
  STORE: 2,
  COUPONS_CAROUSEL: 3,
  COUPONS_NEAR_ME: 4,
  FIT_CREDIT_CAROUSEL_BY_DISTANCE: 5,
  FIT_CREDIT_CAROUSEL_BY_SCORE: 6,
  HOME: 7,
  ONLINE_CAROUSEL: 8,
  SEGMENT_CAROUSEL: 9,
  SECONDARY_CAROUSEL: 10,
  SMART_CAROUSEL: 11,
  WHATS_NEW_CAROUSEL: 12,
  MODAL_PRE_LOAD_FIT_CREDIT_HOME: 13,
  ACTIVATED_COUPONS_LIST: 14,
  LIKE_COUPONS_LIST: 15,
  SEARCH: 16,
  CAROUSEL_FROM_BUSINESS: 17,
  CAROUSEL_SIMILAR: 18,
  COUPON_TYPES_SCREEN: 19,
  COMPETITION_REWARD: 20,
  AUCTION_LIST: 21,
  STORE_BUSINESS_LIST: 22,
  SCREEN_COUPON_TYPES: 23,
  HOT_IN_PENDRIX_CAROUSEL: 24,
  AUCTION_INFO: 25,
  DONATIONS: 26,
  PROMOTED_BUSINESS_CAROUSEL: 27,
  COUPONS_AUTO_CHANGE: 28,
  CAROUSEL_SELF_SERVICE: 29,
} as const;

/** Where a redirect led. */
export const performanceDataRedirectTos = {
  PHONE: 'PHONE',
  SITE: 'SITE',
  FACEBOOK: 'FACEBOOK',
  INSTAGRAM: 'INSTAGRAM',
  OTHER: 'OTHER',
} as const;

export type MetricType = (typeof performanceMetricTypes)[keyof typeof performanceMetricTypes];

/** One showing of a business's card, or one press that sent the user on to the business. */
export interface PerformanceMetric {
  businessId?: number;
  couponTypeId?: number | null;
  metricType: MetricType;
  /** Epoch milliseconds. */
  createdAtClient: number;
  /** The auction screens name their origins by text. */
  extra: {
    origin?: number | string;
    redirectTo?: keyof typeof performanceDataRedirectTos;
    categoryId?: number | string | null;
    /** Places counted from 1: of the card in its carousel, and of the carousel on the home. */
    itemIndexInArray?: number;
    carouselIndex?: number;
  };
  screenType?: number | string;
  couponTypesCollectionId?: number;
  appType?: number;
  segmentId?: number | null;
  userId?: number;
  auctionId?: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'addPerformanceMetrics/v2': { params: { performanceMetrics: PerformanceMetric[] }; answer: Acknowledgement };
  }
}
