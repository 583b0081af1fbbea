/*
 * Serves the member's own coupons: the liked ones, those already used, and the requests that like,
 * unlike and activate. Likes and purchases live in collections kept per member, which the handlers
 * change in place and `getData` reads back on its next call.
 */
import { defineFeature, HttpFailure, succeed } from '../../api/feature';
import { couponTypeRecord, likesOf } from '../catalogue/couponTypes';
import { findOffer } from '../catalogue/offers';
import { activatedCouponRecord, activeCouponsOf, purchasesOf } from './purchases';

const PAGE_SIZE = 10;

export const myCoupons = defineFeature({
  signedIn: {
    'screens/mycoupons/getData'({ locationCoord, lastActiveCouponDate }, call) {
      const { world, member } = call;
      const before = lastActiveCouponDate ? Date.parse(lastActiveCouponDate) : Infinity;
      // Likes are reversed so that later ones come first, and a like whose offer is no longer
      // found drops out through the empty array. Used coupons come in pages of ten: the client
      // sends the last date it has, and strictly earlier ones follow. A `usedAt` that does not
      // parse gives NaN, which fails the comparison even against Infinity, so that purchase is
      // left out. Sorting works on the filtered copy and leaves the purchases in their order.
      return {
        likedCoupons: [...likesOf(member)]
          .reverse()
          .flatMap((couponTypeId) => findOffer(world, couponTypeId) ?? [])
          .map((offer) => couponTypeRecord(offer, call, locationCoord)),
        activatedCoupons: purchasesOf(member, world)
          .filter(({ usedAt }) => Date.parse(usedAt) < before)
          .sort((first, second) => Date.parse(second.usedAt) - Date.parse(first.usedAt))
          .slice(0, PAGE_SIZE)
          .map((purchase) => activatedCouponRecord(purchase, call)),
      };
    },

    'screens/couponInfo/likeCoupon'({ couponTypeId }, { world, member }) {
      if (!findOffer(world, couponTypeId)) throw new HttpFailure(404, 'No such coupon type.');
      likesOf(member).add(couponTypeId);
      return succeed();
    },

    'screens/couponInfo/unlikeCoupon'({ couponTypeId }, { member }) {
      likesOf(member).delete(couponTypeId);
      return succeed();
    },

    'coupon/activate'({ couponId }, call) {
      const purchase = purchasesOf(call.member, call.world).find((each) => each.couponId === couponId);
      if (!purchase) throw new HttpFailure(404, 'No such coupon.');
      // Set before `activeCouponsOf` runs, so that the answer is worked out from the new state.
      purchase.usedAt = call.world.now().toISO();
      return { infoForHomeActivationModal: { activeCouponsArray: activeCouponsOf(call) } };
    },
  },
});
