import type { ActiveCoupon } from '@/features/coupons/active/contract';
import type { ActivatedCoupon } from '@/features/coupons/myCoupons/contract';
import type { DeliveryInfo } from '@/features/coupons/purchase/contract';
import type { Call } from '../../../api/feature';
import { hasDemoPast, type Member } from '../../../people/members';
import { chance, slice, type World } from '../../../world';
import { businessRecord } from '../catalogue/businesses';
import { couponTypeRecord } from '../catalogue/couponTypes';
import { findOffer, type Offer } from '../catalogue/offers';
import { couponUsageRecord } from '../purchase/couponUsage';

export const VALID_DAYS = 30;
const REWARD_OPEN_MINUTES = 7 * 24 * 60;
/** The offer of the outside online shop, whose code is listed only on request. */
const SHOP_COUPON_TYPE_ID = 127;

/** A coupon that a member bought. Its times are ISO 8601. */
export interface Purchase {
  couponId: number;
  offer: Offer;
  activationCode: string;
  createdAt: string;
  usedAt: string;
  endAt: string;
  /** The challenge whose reward it is. */
  challengeId?: string;
  deliveryInfo?: DeliveryInfo;
  /** Why the member took it off the active coupons. */
  hideType?: number;
}

/** A new coupon of an offer, with its code. It takes no coins. */
export function issueCoupon(world: World, offer: Offer, at = world.now()): Purchase {
  const couponId = world.nextId();
  return {
    couponId,
    offer,
    activationCode: String(100_000 + Math.floor(chance('code', couponId) * 900_000)),
    createdAt: at.toISO(),
    usedAt: at.toISO(),
    endAt: at.plus({ days: VALID_DAYS }).toISO(),
  };
}

const DEMO_PURCHASES = [
  { couponTypeId: 111, daysAgo: 3 },
  { couponTypeId: 127, daysAgo: 12 },
  { couponTypeId: 124, daysAgo: 48 },
];

/** A member's coupons, the latest first. */
export const purchasesOf = slice((member: Member, world: World) =>
  (hasDemoPast(member, world) ? DEMO_PURCHASES : []).flatMap(({ couponTypeId, daysAgo }) => {
    const offer = findOffer(world, couponTypeId);
    return offer ? [issueCoupon(world, offer, world.now().minus({ days: daysAgo }))] : [];
  }),
);

const isValid = ({ endAt }: Purchase, world: World) => Date.parse(endAt) > world.now().toMillis();

/** What every list tells of a bought coupon. */
function boughtCouponRecord({ couponId, offer, activationCode, endAt, deliveryInfo }: Purchase, call: Call) {
  return {
    ...couponUsageRecord(offer, call),
    couponId,
    couponImage: couponTypeRecord(offer, call).couponImage,
    activationCode,
    endAtISOstring: endAt,
    deliveryInfo,
  };
}

export function activatedCouponRecord(purchase: Purchase, call: Call): ActivatedCoupon {
  const { offer, createdAt, usedAt } = purchase;
  const business = businessRecord(offer.business, call);
  return {
    ...boughtCouponRecord(purchase, call),
    businessImage: business.image_url,
    businessLocation: business.location,
    coins: offer.coins,
    challengeDetails: purchase.challengeId ? { availableToPurchaseDurationMin: REWARD_OPEN_MINUTES } : undefined,
    createdAt,
    used_at: usedAt,
    isActiveCouponTypeExpireDate: true,
    isActiveDuration: isValid(purchase, call.world),
  };
}

const usablePurchasesOf = ({ member, world }: Call) =>
  purchasesOf(member, world).filter((purchase) => isValid(purchase, world) && !purchase.hideType);

/** The caller's coupons that can still be used, as the homes show them. */
export const activeCouponsOf = (call: Call) =>
  usablePurchasesOf(call).map((purchase) => activatedCouponRecord(purchase, call));

/** The same coupons, as their own screen lists them. */
export const listedActiveCouponsOf = (call: Call) =>
  usablePurchasesOf(call).map((purchase): ActiveCoupon => {
    const { business, couponTypeId } = purchase.offer;
    return {
      ...boughtCouponRecord(purchase, call),
      location: businessRecord(business, call).location,
      ...(couponTypeId === SHOP_COUPON_TYPE_ID && { isAmazonCoupon: true, activationCode: '' }),
    };
  });
