/*
 * Holds the taps and lookups for paying, discounts and donations that a visit strings together.
 * The steps act and mostly leave the waiting to the caller, since the same tap can have several
 * outcomes.
 */
import type { Backend } from '@devserver/api/Backend';
import { organizationOf } from '@devserver/people/segments';
import type { App } from '../support/App';

export async function pay(app: App) {
  await app.id('confirmPayment').click();
  await app.id('pay').click();
}

/**
 * Only builds a locator, so nothing is looked up until the caller waits or clicks. Without
 * `exact`, 'Pay' would also match a longer name that contains it.
 */
export const paymentPageButton = (app: App, name: 'Pay' | 'Decline the card') =>
  app.id('paymentPage').frameLocator('iframe').getByRole('button', { name, exact: true });

export const finishOnPaymentPage = (app: App, name: 'Pay' | 'Decline the card') => paymentPageButton(app, name).click();

export async function applyDiscount(app: App, code: string) {
  await app.type('discountInput', code);
  await app.id('applyDiscount').click();
}

export function offerFitCredit(server: Backend) {
  organizationOf(server.world, null).segmentFeatures.isFitCredit = true;
}

export async function openFundraiser(app: App) {
  await app.id('tabBar-Community').click();
  await app.id('communityFundraiser').click();
  await app.id('donationStatistics').waitFor();
}

export async function donate(app: App, coins: string) {
  await app.retype('coinsToDonate', coins);
  await app.id('donate').click();
}
