/*
 * Fills a demo member's purchases before a tour starts, by issuing a coupon for each listed offer
 * and laying the listed fields over it.
 */
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { issueCoupon, type Purchase, purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';

const deliveryInfo = { orderId: '48213', userName: 'Noa Levi', city: 'Haifa', street: 'Herzl', houseNumber: '12' };

const PURCHASES: [couponTypeId: number, Partial<Purchase>][] = [
  [106, { deliveryInfo }],
  [101, { challengeId: '901', activationCode: '4821-7730' }],
  [108, {}],
];

/** Gives the demo member an order, the reward of a challenge and a donation. */
export function addPurchases(server: Backend, edition: Edition) {
  const { world } = server;
  for (const [couponTypeId, fields] of PURCHASES) {
    const offer = findOffer(world, couponTypeId);
    // Each coupon goes to the front, so the list ends up as 108, 101, 106, then whatever was there
    // before. The listed fields are spread last and win over the issued ones. An id without an
    // offer is skipped silently.
    if (offer) purchasesOf(server.member(edition), world).unshift({ ...issueCoupon(world, offer), ...fields });
  }
}
