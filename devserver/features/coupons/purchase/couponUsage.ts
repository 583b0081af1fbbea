/*
 * Describes how a coupon is used, in the caller's language. The offer page and the lists of bought
 * coupons both spread this record, so a change here shows in both. The activation type decides
 * whether there are instructions, a link and the warning about combining offers, while the terms
 * supply the choices of colour, size and shipping point.
 */
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { type CouponUsage, type CouponWarning, couponWarningTypes } from '@/features/coupons/purchase/contract';
import type { Call } from '../../../api/feature';
import { businessRecord } from '../catalogue/businesses';
import type { Offer } from '../catalogue/offers';
import { DEMO_TEXTS } from './demoTexts';
import { termsOf } from './terms';

const { CODE, LINK, CODE_AND_LINK, CODE_AND_PHONE_CALL } = activationTypeCodes;
/**
 * The plain number type lets `includes` take any activation type, not just these four.
 */
const REDEEMED_TYPES: number[] = [CODE, LINK, CODE_AND_LINK, CODE_AND_PHONE_CALL];

/** Whether the buyer has to use the coupon in time, as opposed to getting goods or credit, or giving. */
const isRedeemed = ({ activationType }: Offer) => REDEEMED_TYPES.includes(activationType);

/**
 * The text about combining offers shows on the page and after purchase, while the consent shows
 * only at confirmation.
 */
function warningsOf(offer: Offer, { edition, language }: Call): CouponWarning[] {
  const places = { isShowInCouponDescription: true, isShowAfterPurchase: true };
  const noDoubleDeals = { name: couponWarningTypes.FREE_TEXT, text: DEMO_TEXTS.noDoubleDeals[language], ...places };
  const consent = {
    name: couponWarningTypes.PERMISSION_GIVE_TUSLAN_PERSONAL_AND_PURCHASE_INFORMATION,
    isShowInConfirm: true,
  };
  // The two conditions are independent, so an offer can carry both warnings, either one or none.
  return [...(isRedeemed(offer) ? [noDoubleDeals] : []), ...(edition === 'TUSLAN' ? [consent] : [])];
}

/** How an offer is used, for its page and for the coupons bought of it. */
export function couponUsageRecord(offer: Offer, call: Call): CouponUsage {
  const { world, language } = call;
  const { couponTypeId, activationType } = offer;
  const business = businessRecord(offer.business, call);
  const { colors, sizes, shippingPoints, isPhoneCallCoupon } = termsOf(world, offer);
  // Being redeemed is not enough for a link: a code alone, or a code with a phone call, has none.
  // The `<couponcode>` in the link is sent as literal text, not filled in here.
  const hasLink = activationType === LINK || activationType === CODE_AND_LINK;
  // `shippingPoints && true` gives true or undefined, never false, so the flag is absent for
  // offers without a list of points.
  return {
    couponTypeId,
    couponTitle: offer.title[language],
    businessId: business.business_id,
    businessName: offer.business.name[language],
    businessLogo: business.image_url,
    businessPhone: business.phone,
    activationType,
    activationTypeAttributes: {
      colors: colors?.map((color) => color[language]),
      sizes,
      isFromShippingPointsList: shippingPoints && true,
      shippingPointsFromList: shippingPoints?.map((point) => point[language]),
      isPhoneCallCoupon,
    },
    externalLink: hasLink ? `${business.site_url}/?code=<couponcode>` : undefined,
    instructionText: isRedeemed(offer) ? DEMO_TEXTS.instruction[language] : undefined,
    couponWarnings: warningsOf(offer, call),
  };
}
