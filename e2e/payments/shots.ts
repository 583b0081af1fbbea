import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { buyCoupon } from '../purchase/steps';
import type { Visit } from '../support/tour';

/** A coupon that costs both coins and money, and needs no delivery. */
const FILM_TICKET = 110;

/** The payment with a saved card, before it is approved. */
export async function showCardPurchase({ app, server, edition, shot }: Visit) {
  savedCardOf(server.member(edition)).lastFourDigits = '4242';
  await buyCoupon(app, FILM_TICKET);
  await app.id('pay').click();
  await shot('card-purchase');
}
