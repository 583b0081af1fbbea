import { expect } from '@playwright/test';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { DISCOUNT_CODE } from '@devserver/features/payments/discounts';
import { loadLevelsOf } from '@devserver/features/payments/fitCreditHandlers';
import { chargesOf } from '@devserver/features/payments/paymentPage';
import { saveAddress, searchPickupPoints } from '../delivery/steps';
import { buyCoupon } from '../purchase/steps';
import { openDrawer } from '../support/drawer';
import { test } from '../support/test';
import { applyDiscount, donate, finishOnPaymentPage, MONEY_COUPON, offerFitCredit, openFundraiser, pay } from './steps';

test('a discounted coupon is paid on the hosted page; a declined card leads home', async ({ app, server }) => {
  await app.open();
  await buyCoupon(app, MONEY_COUPON);
  await applyDiscount(app, DISCOUNT_CODE);
  await expect(app.id('priceBeforeDiscount')).toHaveText('₪19');
  await expect(app.id('priceToPay')).toContainText('₪15.2');
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();

  await buyCoupon(app, MONEY_COUPON);
  await pay(app);
  await finishOnPaymentPage(app, 'Decline the card');
  await expect(app.id('tabBar')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([15.2]);
});

test('a card is saved, charged and deleted', async ({ app, server }) => {
  await app.open();
  await buyCoupon(app, MONEY_COUPON);
  await app.id('saveCard').click();
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();

  await buyCoupon(app, MONEY_COUPON);
  await expect(app.text('Card ending in 4242')).toBeVisible();
  await pay(app);
  await app.id('afterPurchaseClose').click();
  expect(chargesOf(server.world)).toEqual([19, 19]);

  await app.goTo('BOTTOM_TAB_HOME');
  await openDrawer(app);
  await app.id('drawer-creditCards').click();
  await app.id('deleteCard').click();
  await expect(app.id('noSavedCard')).toBeVisible();
  expect(savedCardOf(server.member('PENDRIX')).lastFourDigits).toBeUndefined();
});

test('an order that is paid with the saved card ends in its summary', async ({ app, server }) => {
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await buyCoupon(app, 107);
  await app.id('collectionPointInput').click();
  await searchPickupPoints(app, 'Haifa');
  await app.button(/Vine Pharmacy/).click();
  await app.id('placeOrder').click();
  await expect(app.id('priceToPay')).toContainText('₪89');
  await pay(app);
  await expect(app.id('orderOk')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([89]);
});

test('a basket is charged the sum that was shown', async ({ app, server }) => {
  saveAddress(server, 'PENDRIX');
  await app.open();
  await buyCoupon(app, 117);
  await app.id('placeOrder').click();
  await app.id('addToBasket-107').click();
  await app.button(/Checkout/).click();
  await expect(app.id('priceToPay')).toHaveText('980 + ₪114');
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await expect(app.button('To my coupons')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([114]);
});

test('fit credit is paid for in the browser, until no level is left', async ({ app, server }) => {
  offerFitCredit(server);
  await app.open();
  await app.id('fitCreditButton').click();
  await expect(app.id('levelsTable')).toContainText('₪150');
  await app.id('loadFitCredit').click();
  await expect(app.id('levelsTable')).toHaveCount(0);
  await expect.poll(() => app.activity('link')).toEqual([expect.stringContaining('/vendors/payments/')]);

  for (const level of loadLevelsOf(server.member('PENDRIX'))) level.wasLoaded = true;
  await app.id('fitCreditButton').click();
  await app.id('loadFitCredit').click();
  await expect(app.text('All your levels are already loaded.')).toBeVisible();
});

test('coins are given to the fundraiser, from both of its screens', async ({ app, server }) => {
  await app.open();
  await openFundraiser(app);
  await donate(app, '9999');
  await expect(app.text('You don’t have that many coins.')).toBeVisible();
  await donate(app, '100');
  await app.id('closeDonationSuccess').click();
  await expect(app.id('myCoins')).toContainText('100');

  await app.id('pastDonations').click();
  await app.id('activeDonationTab').click();
  await donate(app, '50');
  await app.id('confirmDonation').click();
  await expect(app.text(/^You gave 50 coins to/)).toBeVisible();
  expect(server.member('PENDRIX').coinsTotal).toBe(1100);
});
