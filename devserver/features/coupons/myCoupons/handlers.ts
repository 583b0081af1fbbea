/*
 * Lets a member see and change the coupons they liked or bought. Likes and purchases live in
 * per-member collections that the handlers change in place, so a later read shows the change.
 * Bought coupons are found through one lookup, which fails with a 404 when the member has no such
 * coupon.
 */
import { type Call, defineFeature, HttpFailure } from '../../../api/feature';
import { couponTypeRecord, likesOf } from '../catalogue/couponTypes';
import { findOffer } from '../catalogue/offers';
import { activatedCouponRecord, activeCouponsOf, listedActiveCouponsOf, purchasesOf } from './purchases';

const PAGE_SIZE = 10;

function getPurchase(couponId: number, { world, member }: Call) {
  const purchase = purchasesOf(member, world).find((each) => each.couponId === couponId);
  if (!purchase) throw new HttpFailure(404, 'No such coupon.');
  return purchase;
}

export const myCoupons = defineFeature({
  signedIn: {
    'screens/mycoupons/getData'({ locationCoord, lastActiveCouponDate }, call) {
      const { world, member } = call;
      // With no date the bound is Infinity, so the first page starts at the latest use. The
      // comparison is strict, so passing the time of the last coupon shown does not bring that
      // coupon back.
      const before = lastActiveCouponDate ? Date.parse(lastActiveCouponDate) : Infinity;
      // Likes are copied before reversing, which leaves the stored ones alone, and those whose
      // offer is gone drop out. Purchases are sorted by use because activation changes `usedAt`
      // without moving the purchase in its list.
      return {
        likedCoupons: [...likesOf(member, world)]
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
      likesOf(member, world).add(couponTypeId);
      return null;
    },

    'screens/couponInfo/unlikeCoupon'({ couponTypeId }, { world, member }) {
      likesOf(member, world).delete(couponTypeId);
      return null;
    },

    'coupon/activate'({ couponId }, call) {
      // Activation only moves the time of use. The coupon stays among the active ones until it
      // expires or is hidden.
      getPurchase(couponId, call).usedAt = call.world.now().toISO();
      return { infoForHomeActivationModal: { activeCouponsArray: activeCouponsOf(call) } };
    },

    'screens/myActiveCoupons/getMyActiveCoupons': (_params, call) => ({
      activeCoupons: listedActiveCouponsOf(call),
    }),

    getAmazonCodeByCoupon: ({ couponId }, call) => ({ code: getPurchase(couponId, call).activationCode }),

    'screens/home/hideActiveCoupon'({ couponId, hideType }, call) {
      // A hide type of 0 does not hide the coupon, since the active lists test only whether the
      // value is truthy.
      getPurchase(couponId, call).hideType = hideType;
      return null;
    },
  },
});
