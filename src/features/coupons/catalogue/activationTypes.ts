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

const { CODE, LINK, CODE_AND_LINK, FIT_CREDIT_COINS, CODE_AND_PHONE_CALL } = activationTypeCodes;
const USED_BY_OWNER: readonly number[] = [CODE, LINK, CODE_AND_LINK, FIT_CREDIT_COINS, CODE_AND_PHONE_CALL];

/** The bought coupons that wait for their owner to use them; orders and donations do not. */
export const getUnusedCouponsFilter = <Coupon extends { activationType: number }>(coupons: readonly Coupon[]) =>
  coupons.filter(({ activationType }) => USED_BY_OWNER.includes(activationType));

/** Whether a coupon is a donation: that has no code, and no date by which to use it. */
export const isDonation = ({ activationType }: { activationType: number }) =>
  activationType === activationTypeCodes.DONATION;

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
