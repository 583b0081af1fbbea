/*
 * Follows bought coupons through the lists of several editions: opening them, taking them off,
 * losing the connection and letting them expire. Purchases are set up directly in the server's
 * world, before the app opens or behind its back, while other coupons are bought through the app
 * itself. The tests then compare what a list shows with what it may know at that moment, which
 * depends on the order of visits, purchases and changes of the connection.
 */
import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { issueCoupon, purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { findAndBuy } from '../purchase/steps';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';
import { addPurchases } from './purchases';

test('in Tuslan the active coupons are opened and taken off the list', async ({ app, server }) => {
  addPurchases(server, 'TUSLAN');
  await app.open({ edition: 'TUSLAN' });
  await app.id('tabBar-MyCoupons').click();

  // The button that takes a coupon off the list has the title in its name too, followed by a
  // closing quotation mark. Allowing no such mark after the title leaves only the coupon itself.
  const donation = app.button(/Give a family a hot meal[^”]*$/);
  await expect(donation).not.toContainText(/code|days left/i);
  await donation.click();
  await app.id('donationOk').click();

  // The same distinction as above, here for a title that ends the name or is followed by anything
  // but the closing mark.
  const order = app.button(/Breathable running shirt$|Breathable running shirt[^”]/);
  await expect(order).not.toContainText(/code|days left/i);
  await order.click();
  await expect(app.page.getByRole('dialog')).toContainText('Herzl 12');
  await app.id('orderOk').click();

  await app.button(/Tap to see your code/).click();
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  // Kept from the request for the code, to show below that the very same coupon is hidden.
  const { couponId } = await app.sent('getAmazonCodeByCoupon');
  await app.id('afterPurchaseClose').click();

  const remove = app.button('Take “15% off portable speakers” off the list');
  await remove.click();
  // Closing the dialog is no answer: the coupon has to stay, or the second press on its button
  // would find nothing.
  await app.button('Close dialog').click();
  await remove.click();
  await app.button('I used it').click();
  expect(await app.sent('screens/home/hideActiveCoupon')).toEqual({ couponId, hideType: 1 });
  await expect(app.id('myActiveCoupons')).not.toContainText('portable speakers');
  expect(server.callsTo('addAnalyticsEvent')).toContainEqual(
    expect.objectContaining({ eventName: 'home_active_coupon_popup_close' }),
  );
});

test('in Corvena all codes are there at a till without reception, but for that of a coupon used since', async ({
  app,
  server,
}) => {
  addPurchases(server, 'CORVENA_ORG');
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'myRewards');
  const coupons = app.id('activeCoupon');
  await expect(coupons.filter({ hasText: '4821-7730' })).toBeVisible();
  // Counted only after a coupon is visible, as the count does not wait for the list.
  const shown = await coupons.count();
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('CarouselItem-unused-2-delete').click();
  await app.button('I used it').click();
  await app.sent('screens/home/hideActiveCoupon');
  await findAndBuy(app, 'Coffee and a pastry');
  const code = await app.id('couponCode').innerText();
  await app.id('afterPurchaseClose').click();

  // The connection goes before the list is opened again, so the new coupon has to come from what
  // the app already holds.
  await app.phone.change({ isOnline: false });
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.phone.pressBack();
  await openFromDrawer(app, 'myRewards');
  // One coupon was used and one was bought since the count, so the number is the same: shown - 1 +
  // 1.
  await expect(coupons).toHaveCount(shown);
  await expect(app.id('oldList')).toBeVisible();
  await coupons.filter({ hasText: code }).click();
  await expect(app.id('couponCode')).toHaveText(code);
});

test('whoever had no coupons, bought one and lost the connection is not told that there are none', async ({
  app,
  server,
}) => {
  const coupons = purchasesOf(server.member('CORVENA_ORG'), server.world);
  // Empties the member's own list in place. The purchase further down is pushed into the same
  // array, so it must not be swapped for a new one.
  coupons.length = 0;
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'myRewards');
  await expect(app.id('noCoupons')).toBeVisible();
  await app.phone.pressBack();
  await app.phone.pressBack();
  // Bought on the server alone. What the app saw last is still the empty list, and offline it must
  // admit a failure instead of repeating that.
  coupons.push(issueCoupon(server.world, findOffer(server.world, 101)!));

  await app.phone.change({ isOnline: false });
  await openFromDrawer(app, 'myRewards');
  await expect(app.id('myActiveCoupons').getByTestId('failedState')).toBeVisible();
  await app.phone.change({ isOnline: true });
  // The list loads by itself when the connection returns, without a press on a retry.
  await expect(app.id('activeCoupon')).toContainText('Coffee and a pastry');
});

test('an empty list stays as it is at each visit, but says nothing while the first coupon is on its way', async ({
  app,
  server,
}) => {
  const list = app.id('myCoupons');
  purchasesOf(server.member('PENDRIX'), server.world).length = 0;
  await app.open();
  await app.id('tabBar-MyCoupons').click();
  await expect(app.id('noCoupons')).toBeVisible();
  await app.id('tabBar-Home').click();
  // The answer is held until deliver is called, which makes the time between the request and its
  // answer long enough to look at.
  let deliver = server.hold('screens/mycoupons/getData');
  await app.id('tabBar-MyCoupons').click();
  // The request is out and has no answer, so the text below can only come from the earlier visit.
  await app.sent('screens/mycoupons/getData');
  await expect(app.id('noCoupons')).toBeVisible();
  deliver();

  await findAndBuy(app, 'Coffee and a pastry');
  await app.id('couponCode').waitFor();
  // Held anew before the purchase is closed, so that the list cannot be refreshed unseen on the
  // way to the tab.
  deliver = server.hold('screens/mycoupons/getData');
  await app.id('afterPurchaseClose').click();
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('tabBar-MyCoupons').click();
  // After a purchase the old empty state is known to be wrong, so placeholders stand in for it
  // until the answer is there.
  await expect(list.getByTestId('skeleton').first()).toBeVisible();
  await expect(app.id('noCoupons')).toHaveCount(0);
  deliver();
  await expect(app.id('purchasedCoupon')).toContainText('Coffee and a pastry');
});

test('in Pendrix a bought coupon reopens, and a liked one is let go', async ({ app }) => {
  await app.open();
  await app.id('tabBar-MyCoupons').click();
  await expect(app.id('purchasedCoupon')).toHaveCount(2);
  await expect(app.id('expiredCoupon')).toContainText('Popcorn and a drink');
  await app.button(/A large .*salad/).click();
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  await app.id('afterPurchaseClose').click();

  await app.id('myCoupons-liked').click();
  await app.id('myCoupons').getByTestId('likeButton').first().click();
  expect(await app.sent('screens/couponInfo/unlikeCoupon')).toEqual({ couponTypeId: 110 });

  // The liked coupons are in front at this point. Coming from a purchase, the screen has to turn
  // back to the bought ones.
  await app.goTo('MyCoupons', { isFromMultiPurchase: true });
  await expect(app.id('purchasedCoupon')).toHaveCount(2);
});

test('a parcel opens with its order on the home too, and a coupon that ended meanwhile is expired on a return', async ({
  app,
  server,
}) => {
  const offer = findOffer(server.world, 120);
  const deliveryInfo = { orderId: '48213', userName: 'Noa Levi', pickupName: 'Vine Pharmacy', city: 'Haifa' };
  // Put at the front of the list, and given an order, which is what makes it open as a parcel
  // instead of with a code.
  if (offer)
    purchasesOf(server.member('PENDRIX'), server.world).unshift({ ...issueCoupon(server.world, offer), deliveryInfo });
  await app.open();
  await app.id('activeCouponCard').filter({ hasText: offer?.title.en }).click();
  await expect(app.page.getByRole('dialog')).toContainText('Vine Pharmacy');
  await app.id('orderOk').click();

  await app.id('tabBar-MyCoupons').click();
  await expect(app.id('purchasedCoupon')).toHaveCount(3);
  await app.phone.background();
  await app.passTime(29 * DAY_MS);
  // Offline before the return, so the app has to work out from its own clock what has expired.
  await app.phone.change({ isOnline: false });
  await app.phone.foreground();
  await expect(app.id('purchasedCoupon')).toHaveCount(1);
  // The coupon that is left is the parcel, which has no days to count down.
  await expect(app.id('purchasedCoupon')).not.toContainText(/day/);
  await expect(app.id('expiredCoupon').first()).toContainText('Expired');
  await app.phone.background();
  await app.passTime(2 * DAY_MS);
  await app.phone.foreground();
  // The two coupons that ended have joined the one that was expired from the start, 3 - 1 + 1 = 3,
  // and the parcel still stands 31 days on.
  await expect(app.id('expiredCoupon')).toHaveCount(3);
  await expect(app.id('purchasedCoupon')).toContainText(offer?.title.en ?? '');
});

test('whoever had scrolled down sees the coupon that they have bought since, in Tuslan, too', async ({
  app,
  server,
}) => {
  for (const [edition, card] of [
    ['PENDRIX', 'purchasedCoupon'],
    ['TUSLAN', 'activeCoupon'],
  ] as const) {
    const offer = findOffer(server.world, 108)!;
    // Six more coupons make the list longer than the screen, so that scrolling to the last one
    // moves the first out of view.
    purchasesOf(server.member(edition), server.world).push(
      ...Array.from({ length: 6 }, () => issueCoupon(server.world, offer)),
    );
    await app.open({ edition });
    await app.id('tabBar-MyCoupons').click();
    await app.id(card).last().scrollIntoViewIfNeeded();
    // Makes sure that the list is scrolled at all; without that the check at the end would prove
    // nothing.
    await expect(app.id(card).first()).not.toBeInViewport();
    await app.id('tabBar-Home').click();
    await findAndBuy(app, 'Coffee and a pastry');
    await app.id('afterPurchaseClose').click();
    // Goes back for as many screens as the purchase left open, until the tab bar is there.
    while (!(await app.id('tabBar-MyCoupons').count())) await app.phone.pressBack();
    await app.id('tabBar-MyCoupons').click();
    // Being in the list is not enough: it must have moved to where the new coupon can be seen.
    await expect(app.id(card).filter({ hasText: 'Coffee and a pastry' })).toBeInViewport();
  }
});

test('in Merova a donation is thanked again, and an expired coupon still opens', async ({ app, server }) => {
  addPurchases(server, 'MEROVA');
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'myCoupons');
  await app.button(/Give a family a hot meal/).click();
  await app.id('donationOk').click();
  await expect(app.id('expiredCoupon')).toContainText('Bought on 30.04.2026');
  await app.id('expiredCoupon').click();
  // The code is still shown after the expiry, together with the date on which the coupon ended.
  await expect(app.id('couponCode')).toBeVisible();
  await expect(app.id('couponExpiry')).toContainText('Expired on');
  await expect(app.id('modalAfterPurchase')).toContainText('Popcorn and a drink');
  await expect(app.id('modalAfterPurchase')).toContainText('Got it');
});
