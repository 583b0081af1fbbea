/** The two kinds of the coupon-types screen that have a header and a grid. The kind travels on as `screenType`. */
export const couponTypesScreens = {
  NEW_BUSINESS: 'NEW_BUSINESS',
  COLLECTION: 'COUPON_TYPES_SCREEN_BY_COLLECTION',
} as const;

export type CouponTypesScreen = (typeof couponTypesScreens)[keyof typeof couponTypesScreens];
