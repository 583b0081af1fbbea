import type { App } from '../support/App';

/** Opens a coupon's page directly, in place of the one that is open. */
export async function openCoupon(app: App, couponTypeId: number, challengeId?: number) {
  await app.goTo('COUPON_INFO_NEW', { couponTypeId, challengeId });
  await app.id('couponImage').first().waitFor();
}

export const purchaseButton = (app: App) => app.id('purchaseButton').or(app.id('merovaCouponInfoPurchaseBtn'));

/** Presses the page's button and confirms. */
export async function buy(app: App) {
  await purchaseButton(app).click();
  await app.id('confirmPurchase').click();
}

export async function buyCoupon(app: App, couponTypeId: number, challengeId?: number) {
  await openCoupon(app, couponTypeId, challengeId);
  await buy(app);
}

/** What the delivery form hands to the basket for the demo's multi-purchase coupon. */
export const BASKET_PARAMS = {
  couponTypeId: 117,
  couponCoins: 280,
  priceInCurrency: { ils: 25 },
  purchaseParams: { couponTypeId: 117 },
};
