/*
 * Prices a purchase and carries it out. `priceOf` only reads, so a handler can ask for the price
 * before deciding. `sell` changes the member's purchases, coins and credit and the offer's stock,
 * and checks nothing itself, so it must run after the refusals. Its answer is built last, from the
 * changed state.
 */
import type { PurchaseParams, PurchaseResult } from '@/features/coupons/purchase/contract';
import { toDeliveryMethods } from '@/features/coupons/purchase/deliveryMethods';
import { addShekels } from '@/features/coupons/purchase/shekels';
import type { Call } from '../../../api/feature';
import type { World } from '../../../world';
import type { Offer } from '../catalogue/offers';
import { saveDetails } from '../delivery/savedDetails';
import { activeCouponsOf, issueCoupon, purchasesOf } from '../myCoupons/purchases';
import { criteriaOf } from './criteria';
import { termsOf } from './terms';

const DAYS_TO_DELIVERY = 7;

/** The shekels that a purchase costs, with its delivery method. */
export function priceOf(world: World, offer: Offer, { extra }: Pick<PurchaseParams, 'extra'> = {}): number {
  const methods = toDeliveryMethods(termsOf(world, offer).deliveryOffers);
  // A method that the offer does not have finds no match and so brings no delivery cost.
  const delivery = methods.find(({ type }) => type === extra?.selectedDeliveryMethod);
  return addShekels(offer.ils, delivery?.cost);
}

/** Takes the coins and issues the coupon. The caller has checked `findRefusal`, and collected any money. */
export function sell(offer: Offer, params: PurchaseParams, call: Call): PurchaseResult {
  const { world, member } = call;
  const challengeId = params.dremwellChallengeId?.toString();
  const deliveryInfo = params.extra?.deliveryInfo && { ...params.extra.deliveryInfo, orderId: String(world.nextId()) };
  const purchase = { ...issueCoupon(world, offer), challengeId, deliveryInfo };
  // Adding at the front keeps the latest purchase first. It must happen before the answer is
  // built, or `activeCouponsArray` would lack the new coupon.
  purchasesOf(member, world).unshift(purchase);
  if (deliveryInfo && params.isSaveDeliveryInfo) saveDetails(member, deliveryInfo);
  // `termsOf` returns the stored object, so the next stock check sees this change. A race gift
  // costs no coins but still uses up stock.
  termsOf(world, offer).stock -= 1;
  if (!params.isRaceJoiningGift) member.coinsTotal -= offer.coins;

  // The old total is kept because the answer reports both: 40 before and a load of 50 give 90.
  const fitCreditTotalBeforeLoad = member.info.fitCreditTotal ?? 0;
  const fitCreditTotal = fitCreditTotalBeforeLoad + (offer.fitCredit ?? 0);
  member.info.fitCreditTotal = fitCreditTotal;

  return {
    couponId: purchase.couponId,
    activationCode: purchase.activationCode,
    endAtISOstring: purchase.endAt,
    activeCouponsArray: activeCouponsOf(call),
    coinsTotal: member.coinsTotal,
    fitCreditTotal,
    fitCreditTotalBeforeLoad,
    fitCreditToLoad: offer.fitCredit,
    deliveryInfo,
    attributes: deliveryInfo && { daysToDelivery: DAYS_TO_DELIVERY },
    criterionInfo: challengeId ? criteriaOf(world).get(challengeId)?.(call) : undefined,
  };
}
