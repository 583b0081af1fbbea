// What a member does the same way in every edition, with the figures checked on screen and on the server.
import { expect, type Locator } from '@playwright/test';
import type { Backend } from '@devserver/api/Backend';
import { findOffer, type Offer } from '@devserver/features/coupons/catalogue/offers';
import { purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { type Member, membersOf } from '@devserver/people/members';
import { buy } from '../purchase/steps';
import type { App } from '../support/App';

/** The member whose token the app sends. */
export function signedInMember(server: Backend): Member {
  const authorization = server.calls.findLast(({ name }) => name === 'getAppStartData')?.headers.authorization;
  const member = membersOf(server.world).find(({ token }) => authorization === `Bearer ${token}`);
  if (!member) throw new Error('Nobody is signed in.');
  return member;
}

/** Lowers an offer's price to what one walk earns. */
export function putOnSale(server: Backend, couponTypeId: number, coins: number): Offer {
  const offer = findOffer(server.world, couponTypeId);
  if (!offer) throw new Error(`There is no offer ${couponTypeId}.`);
  return Object.assign(offer, { coins });
}

/** Expects exactly this number in the element, whatever words stand beside it. */
export const expectFigure = (element: Locator, figure: number) =>
  expect(element).toHaveText(new RegExp(`(^|[^\\d,.])${figure.toLocaleString('en')}($|[^\\d,.])`));

/** Buys an offer from the list on screen, and closes its page. Gives the coupon's code. */
export async function buyOffer(app: App, server: Backend, offer: Offer): Promise<string> {
  await app.button(new RegExp(offer.title[app.language])).first().click();
  await buy(app);
  await app.id('couponCode').waitFor();
  const [purchase] = purchasesOf(signedInMember(server), server.world);
  expect(purchase?.offer).toBe(offer);
  const code = String(purchase?.activationCode);
  await expect(app.id('couponCode')).toHaveText(code);

  await app.id('afterPurchaseClose').click();
  await app.phone.pressBack();
  return code;
}

export async function expectCoupon(app: App, list: Locator, offer: Offer, code: string) {
  await list.getByText(offer.title[app.language]).click();
  await expect(app.id('couponCode')).toHaveText(code);
  await app.id('afterPurchaseClose').click();
}

/** Logs out from the open drawer. */
export async function logOutWithoutTrace(app: App, server: Backend) {
  const { token, email, name, userId } = signedInMember(server);
  const storedTraces = async () => {
    const stored = await app.page.evaluate(() => Object.values(localStorage).join());
    return [token, email, name[app.language], `"userId":${userId}`].filter((trace) => stored.includes(trace));
  };
  expect(await storedTraces()).toHaveLength(4);

  await app.id('drawer-logout').click();
  await app.restartBy(() => app.id('logout-confirm').click());
  await app.page.getByRole('button').first().waitFor();
  await expect(app.id('tabBar')).toHaveCount(0);
  expect(server.callsTo('screens/settings/userLoggedOut')).toHaveLength(1);
  expect(server.calls.findLast((call) => call.name === 'getAppStartData')?.headers.authorization).toBeUndefined();
  expect(await storedTraces()).toEqual([]);
}
