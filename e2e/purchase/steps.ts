import type { App } from '../support/App';

/** Taps from the home, or from a coupon that was found this way, through the store's search to a coupon's page. */
export async function findCoupon(app: App, title: string) {
  if (await app.id('couponInfoScreen').count()) {
    await app.phone.pressBack();
  } else {
    await app.id('tabBar-FindCoupons').or(app.id('circle-benefits')).click();
    await app
      .id('shopSearchBtn')
      .or(app.button(/Search offers/))
      .click();
  }
  await app.retype(app.id('couponSearchInput').or(app.id('topBarSearchInput')), title);
  await app.id('couponSearch').getByText(title).click();
}

/** Opens a coupon's page directly, in place of the one that is open: for the tour, and for Merova, which has no store. */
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

export async function findAndBuy(app: App, title: string) {
  await findCoupon(app, title);
  await buy(app);
}

export async function buyCoupon(app: App, couponTypeId: number, challengeId?: number) {
  await openCoupon(app, couponTypeId, challengeId);
  await buy(app);
}
