/*
 * Decides why a purchase is refused, as an error code with any details the client needs. The
 * checks run from member to challenge to sale, and the first refusal ends the search, so their
 * order decides which reason the buyer sees. They read terms, purchases, steps and coins but take
 * nothing; `sell` does that afterwards. Delivery details are checked apart, since only shipped
 * orders have them.
 */
import type { ServerRefusal } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import { validateEmail } from '@/core/validation/validateEmail';
import type { DeliveryInfo, PurchaseParams, PurchaseRefusal } from '@/features/coupons/purchase/contract';
import { purchaseErrorCodes as codes } from '@/features/coupons/purchase/purchaseErrorCodes';
import type { Edition } from '@/platform/settings/types';
import { type Call, refuse } from '../../../api/feature';
import { organizationOf } from '../../../people/segments';
import { distanceTo } from '../catalogue/couponTypes';
import { isOnSale, type Offer } from '../catalogue/offers';
import { purchasesOf } from '../myCoupons/purchases';
import { criteriaOf } from './criteria';
import { termsOf } from './terms';

/**
 * Undefined means no objection, which is what lets the checks be chained with `??`.
 */
type Refusal = ServerRefusal<number, PurchaseRefusal> | undefined;

const NEAR_METRES = 500;

/** Only these clients keep a list of their members. */
const NOT_LISTED: Partial<Record<Edition, number>> = {
  HALVREN: codes.ERROR_TYPE_PURCHASE_NOT_HALVREN,
  TUSLAN: codes.ERROR_TYPE_PURCHASE_NOT_TUSLAN_USER,
};

/**
 * An unknown distance counts as far, so a caller without a location is refused. Exactly 500 metres
 * is still near.
 */
export const isFarFromStore = (offer: Offer, from?: LocationCoord) =>
  (distanceTo(offer, from) ?? Infinity) > NEAR_METRES;

function refuseMember(offer: Offer, { world, member, language }: Call): Refusal {
  const { isForListedMembers, isBlocked, isOutOfBudget } = termsOf(world, offer);
  const notListed = NOT_LISTED[member.edition];
  // An edition without an entry in `NOT_LISTED` has no code to refuse with, so the rule does not
  // apply to its members.
  if (isForListedMembers && notListed) return refuse(notListed);
  // Members without an organisation stop here, so a blocked or out-of-budget offer stays open to
  // them. The lookup below also needs a segment id.
  if (member.segmentId === null) return undefined;
  const segmentName = organizationOf(world, member.segmentId).name[language];
  if (isBlocked) return refuse(codes.ERROR_TYPE_BLOCKED_FOR_SEGMENT_BUSINESS, { segmentName });
  return isOutOfBudget ? refuse(codes.ERROR_TYPE_OUT_OF_BUDGET) : undefined;
}

function refuseChallenge({ dremwellChallengeId }: PurchaseParams, call: Call): Refusal {
  if (dremwellChallengeId == null) return undefined;
  const challengeId = String(dremwellChallengeId);
  // The map is keyed by text, hence the conversion above. An unknown challenge yields undefined
  // and gets the general refusal.
  const criterionInfo = criteriaOf(call.world).get(challengeId)?.(call);
  if (!criterionInfo) return refuse(codes.ERROR_TYPE_GENERAL);
  // A challenge that paid out counts as open again.
  if (purchasesOf(call.member, call.world).some((purchase) => purchase.challengeId === challengeId))
    return refuse(codes.ERROR_TYPE_ALREADY_PURCHASED_COUPON_TYPE, {
      criterionInfo: { ...criterionInfo, isMeetsCriterion: false },
    });
  // The refusal carries the progress made. For three days of 2,000 steps, a run of two gives a
  // count of 2 and is refused.
  return criterionInfo.isMeetsCriterion ? undefined : refuse(codes.ERROR_TYPE_PURCHASE_CRITETION, { criterionInfo });
}

function refuseSale(offer: Offer, params: PurchaseParams, { world, member, language }: Call): Refusal {
  // A missing quota becomes Infinity, which no number of purchases reaches.
  const { stock, quota = Infinity, needsPersonalDetails, isSoldInStoreOnly } = termsOf(world, offer);
  // Purchases are matched by the offer object itself, not its id. Expired and hidden ones count
  // too, so with a quota of 1 a single old purchase is enough to refuse.
  const purchases = purchasesOf(member, world)
    .filter((purchase) => purchase.offer === offer)
    .map(({ createdAt }) => ({ couponTitle: offer.title[language], purchasedAt: createdAt }));

  if (stock <= 0 || !isOnSale(offer, world)) return refuse(codes.ERROR_TYPE_OUT_OF_STOCK);
  if (purchases.length >= quota) return refuse(codes.ERROR_TYPE_PURCHASE_LIMIT_REACHED, { purchases });
  if (!params.isRaceJoiningGift && offer.coins > member.coinsTotal) return refuse(codes.ERROR_TYPE_NOT_ENOUGH_COINS);
  if (isSoldInStoreOnly && isFarFromStore(offer, params.locationCoord)) return refuse(codes.ERROR_TYPE_FAR_FROM_STORE);
  // Keep this check last: the basket validation ignores this refusal and relies on everything else
  // having passed.
  if (needsPersonalDetails && !params.extra?.personalDetails) return refuse(codes.ERROR_TYPE_PERSONAL_DETAILS_REQUIRED);
  return undefined;
}

/** Why the caller cannot buy an offer now; nothing when they can. */
export const findRefusal = (offer: Offer, params: PurchaseParams, call: Call): Refusal =>
  refuseMember(offer, call) ?? refuseChallenge(params, call) ?? refuseSale(offer, params, call);

/** What is wrong with the details of an order; nothing when a courier could use them. */
export function findDeliveryRefusal({
  userName,
  phone = '',
  email,
  fullAddress,
  pickupName,
}: DeliveryInfo = {}): Refusal {
  // A missing order falls back to an empty object and is refused here for its name, as is a name
  // made only of spaces.
  if (!userName?.trim()) return refuse(codes.ERROR_TYPE_DELIVERY_INFO_FULL_NAME_NOT_VALID);
  // Only digits count: "050-123" has six and is refused, "050-1234" has seven and passes.
  if (phone.replace(/\D/g, '').length < 7) return refuse(codes.ERROR_TYPE_DELIVERY_INFO_PHONE_NOT_VALID);
  if (!validateEmail(email)) return refuse(codes.ERROR_TYPE_DELIVERY_INFO_EMAIL_NOT_VALID);
  return fullAddress || pickupName ? undefined : refuse(codes.ERROR_TYPE_DELIVERY_INFO_FULL_ADRESS_NOT_VALID);
}
