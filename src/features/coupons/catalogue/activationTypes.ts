/** How a bought coupon is used or delivered. It decides the road of a purchase, and what follows it. */
export const activationTypeCodes = {
  CODE: 0,
  LINK: 1,
  CODE_AND_LINK: 2,
  FIT_CREDIT_COINS: 3,
  CODE_AND_PHONE_CALL: 4,
  DELIVERY: 5,
  PICK_UP: 6,
  DONATION: 7,
  MULTI_OPTION: 8,
} as const;

export type ActivationType = (typeof activationTypeCodes)[keyof typeof activationTypeCodes];

export interface ActivationTypeAttributes {
  colors?: string[];
  sizes?: string[];
  /** Delivery goes to one of `shippingPointsFromList`, in place of an address. */
  isFromShippingPointsList?: boolean;
  shippingPointsFromList?: string[];
  /** The delivery is arranged by a phone call. */
  isPhoneCallCoupon?: boolean;
  /** Replaces the text of the button that follows a purchase. */
  afterPurchaseButtonText?: string;
}
