import type { Visit } from '../support/tour';
import { buyCoupon, openCoupon, purchaseButton } from './steps';

/** Takes a shot of the modal that a purchase opens, and closes it with the back key. */
export async function showOutcome({ app, shot }: Visit, name: string, couponTypeId: number, challengeId?: number) {
  await buyCoupon(app, couponTypeId, challengeId);
  await app.id('confirmPurchase').waitFor({ state: 'hidden' });
  await app.page.getByRole('dialog').waitFor();
  await shot(name);
  await app.page.keyboard.press('Escape');
}

/** The page, and the modals whose look or picture is the client's own. */
export async function showPageAndPurchase(visit: Visit) {
  const { app, shot } = visit;
  await openCoupon(app, 109);
  await shot('page');
  await purchaseButton(app).click();
  await shot('confirmation');
  await app.id('cancelPurchase').click();
  await showOutcome(visit, 'code-and-link', 103);
  await showOutcome(visit, 'out-of-stock', 128);
}
