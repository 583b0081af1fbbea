/*
 * Handles the buying of coupons: the offer page, the checks before a purchase, the purchase itself
 * and the suggestions for a shared order. An unknown offer is an HTTP failure, while a rule that
 * forbids the sale is an ordinary answer with an error code. The same `findRefusal` serves the
 * early check and the purchase, because stock, coins or steps may change between the two calls.
 * Only `purchase` sells; the validating calls take no coins or stock.
 */
import { sumOf } from '@/core/math';
import { getRoadType, isShipped } from '@/features/coupons/purchase/deliveryMethods';
import { purchaseErrorCodes as codes } from '@/features/coupons/purchase/purchaseErrorCodes';
import { defineFeature, HttpFailure, refuse, succeed } from '../../../api/feature';
import { contentUrl } from '../../../content/pictures';
import type { World } from '../../../world';
import { couponTypeRecord } from '../catalogue/couponTypes';
import { findOffer, type Offer, offersOf } from '../catalogue/offers';
import { couponInfoRecord } from './couponInfo';
import { findDeliveryRefusal, findRefusal, isFarFromStore } from './refusals';
import { priceOf, sell } from './sell';
import { termsOf } from './terms';

export function getOffer(world: World, couponTypeId: number): Offer {
  const offer = findOffer(world, couponTypeId);
  if (!offer) throw new HttpFailure(404, 'No such coupon type.');
  return offer;
}

/** Goods that need no choice of their own, and so can join another order's parcel. */
function canJoinBasket(world: World, offer: Offer): boolean {
  const { colors, shippingPoints } = termsOf(world, offer);
  return isShipped(offer.activationType) && !colors && !shippingPoints;
}

export const purchase = defineFeature({
  signedIn: {
    'screens/couponInfo/getData': ({ couponTypeId }, call) =>
      succeed(couponInfoRecord(getOffer(call.world, couponTypeId), call)),

    'screens/couponInfo/checkProximityBeforePurchase': ({ couponTypeId, locationCoord }, { world }) =>
      isFarFromStore(getOffer(world, couponTypeId), locationCoord),

    'screens/couponInfo/validatePurchase': (params, call) =>
      findRefusal(getOffer(call.world, params.couponTypeId), params, call) ?? succeed(),

    'screens/couponInfo/purchase'(params, call) {
      const offer = getOffer(call.world, params.couponTypeId);
      // What costs money is sold by the payment functions only.
      if (!params.isRaceJoiningGift && priceOf(call.world, offer, params) > 0) return refuse(codes.ERROR_TYPE_GENERAL);
      // Whether it ships depends on the chosen delivery method as well as the offer's type, so the
      // delivery details are checked only for a choice that needs them.
      const isOrder = isShipped(getRoadType(offer.activationType, params.extra?.selectedDeliveryMethod));
      const refusal = findRefusal(offer, params, call) ?? (isOrder && findDeliveryRefusal(params.extra?.deliveryInfo));
      // `||` matters here: for a purchase that is not an order `refusal` is false, which `??`
      // would return as the answer. No await separates the checks from the sale, so no other
      // request can take the stock in between.
      return refusal || succeed(sell(offer, params, call));
    },

    'screens/multiPurchase/getCouponSuggestions': ({ selectedCouponTypeId }, call) =>
      succeed({
        linkedCoupons: offersOf(call.world)
          .filter((offer) => offer.couponTypeId !== selectedCouponTypeId && canJoinBasket(call.world, offer))
          .map((offer) => couponTypeRecord(offer, call)),
      }),

    'screens/couponInfo/validateBeforeMultiPurchase'({ couponTypeIds, locationCoord }, call) {
      // One unknown id fails the whole basket with a 404 before any rule is checked.
      const offers = couponTypeIds.map((couponTypeId) => getOffer(call.world, couponTypeId));
      // The missing-details refusal can be passed over because `refuseSale` tests it last, so it
      // never hides another reason. Of the rest, the first in the order of the ids is returned.
      const refusal = offers
        .map((offer) => findRefusal(offer, { couponTypeId: offer.couponTypeId, locationCoord }, call))
        // The name and phone that a business needs come with the payment.
        .find((found) => found && found.errorCode !== codes.ERROR_TYPE_PERSONAL_DETAILS_REQUIRED);
      if (refusal) return refusal;
      // Each offer was compared with the full balance on its own. With 100 coins, two offers of 60
      // both pass that check, but their sum of 120 is refused here.
      if (sumOf(offers, ({ coins }) => coins) > call.member.coinsTotal)
        return refuse(codes.ERROR_TYPE_NOT_ENOUGH_COINS);
      return { isSuccess: true, verifiedCouponTypes: offers.map((offer) => couponTypeRecord(offer, call)) };
    },
  },

  settings: (world) => ({
    HALVREN_PARTNER_POPUP_URL: contentUrl(world, 'halvren/partner-poster.svg'),
    RETURNS_POLICY_URL: 'https://pendrix.example/returns',
  }),
});
