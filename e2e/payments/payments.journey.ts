import { expect } from '@playwright/test';
import { HOUR_MS } from '@/core/time';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { termsOf } from '@devserver/features/coupons/purchase/terms';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { DISCOUNT_CODE, FREE_CODE } from '@devserver/features/payments/discounts';
import { loadLevelsOf } from '@devserver/features/payments/fitCreditHandlers';
import { chargesOf } from '@devserver/features/payments/paymentPage';
import { choosePickupPoint, saveAddress, searchPickupPoints } from '../delivery/steps';
import { buy, findAndBuy, findCoupon } from '../purchase/steps';
import { openFromDrawer } from '../support/drawer';
import { resume } from '../support/gestures';
import { test } from '../support/test';
import {
  applyDiscount,
  donate,
  finishOnPaymentPage,
  offerFitCredit,
  openFundraiser,
  pay,
  paymentPageButton,
} from './steps';

const FILM_TICKET = 'any film';

test('a discounted coupon is paid on the hosted page; a declined card leads home with a word', async ({
  app,
  server,
}) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await applyDiscount(app, DISCOUNT_CODE);
  await expect(app.id('priceBeforeDiscount')).toHaveText('₪19');
  await expect(app.id('priceToPay')).toContainText('₪15.20');
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();

  await buy(app);
  await pay(app);
  await finishOnPaymentPage(app, 'Decline the card');
  await expect(app.id('tabBar')).toBeVisible();
  await expect(app.text('The payment didn’t go through')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([15.2]);
});

test('a hosted page that fails to open is tried again; one that fails after the payment shows what was bought', async ({
  app,
  page,
  server,
}) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  const loseConnection = () => app.phone.change({ isOnline: false });
  await page.route('**/vendors/payments/*', (route) => loseConnection().then(() => route.continue()), { times: 1 });
  await pay(app);
  await app.id('failedState').waitFor();
  await app.phone.change({ isOnline: true });

  await paymentPageButton(app, 'Pay').waitFor();
  await loseConnection();
  await finishOnPaymentPage(app, 'Pay');
  await expect(app.text(/may have worked all the same/)).toBeVisible();
  expect(chargesOf(server.world)).toEqual([19]);
  await app.phone.change({ isOnline: true });
  await app.id('afterPurchaseClose').click();
  await expect(app.id('couponInfoScreen')).toContainText('950');
});

test('whoever goes back from the payment page after “Pay” finds the coupon, and otherwise nothing', async ({
  app,
  page,
  server,
}) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await pay(app);
  await paymentPageButton(app, 'Pay').waitFor();
  await app.phone.pressBack();
  await buy(app);
  await pay(app);
  await paymentPageButton(app, 'Pay').waitFor();
  // The bank takes the payment once the page is left.
  await page.route('**/vendors/payments/*', (route) => app.phone.pressBack().then(() => route.fetch()));
  await finishOnPaymentPage(app, 'Pay');
  await expect.poll(() => chargesOf(server.world)).toEqual([19]);
  await app.passTime(8000);
  await app.id('afterPurchaseClose').click();
});

test('a payment approved in the bank’s app is found, though the system has ended its page meanwhile', async ({
  app,
  page,
  server,
}) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await pay(app);
  await paymentPageButton(app, 'Pay').waitFor();
  await app.phone.background();
  await app.phone.endPages();
  await app.phone.foreground();
  await expect(app.text(/may have worked all the same/)).toBeVisible();
  await buy(app);
  await pay(app);
  await paymentPageButton(app, 'Pay').waitFor();
  await page.route('**/vendors/payments/*', async (route) => {
    await app.phone.background();
    await app.phone.endPages();
    await route.fetch();
    await app.phone.foreground();
  });
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();
  expect(chargesOf(server.world)).toEqual([19]);
});

test('a payment approved in the bank’s app is found, though the system has ended the app meanwhile', async ({
  app,
  page,
  server,
}) => {
  await app.open({ edition: 'HALVREN' });
  await findAndBuy(app, FILM_TICKET);
  await pay(app);
  await paymentPageButton(app, 'Pay').waitFor();
  await page.route('**/vendors/payments/*', (route) => route.fetch().then(() => route.abort()));
  await finishOnPaymentPage(app, 'Pay');
  await expect.poll(() => chargesOf(server.world)).toEqual([19]);
  await app.restartBy();
  await findAndBuy(app, FILM_TICKET);
  await pay(app);
  await app.id('afterPurchaseClose').click();
  expect(chargesOf(server.world)).toEqual([19]);
});

test('a wrong second code takes the discount, and with it the approval of the charge', async ({ app, server }) => {
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await applyDiscount(app, DISCOUNT_CODE);
  await expect(app.id('confirmPayment')).toContainText('₪15.20');
  await app.id('confirmPayment').click();
  await applyDiscount(app, 'X');
  await expect(app.id('confirmPayment')).toContainText('₪19');
  await app.id('pay').click();
  await expect(app.text('Tick the box to approve the payment')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([]);
});

test('a code that was typed but not applied is applied by “Pay”, and may leave nothing to pay', async ({
  app,
  server,
}) => {
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await app.type('discountInput', FREE_CODE);
  await pay(app);
  await expect(app.text('Tick the box to approve the payment')).toBeVisible();
  await expect(app.id('priceToPay')).toContainText('₪0');
  await app.id('confirmPayment').click();
  await app.button('Continue').click();
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();
  expect(chargesOf(server.world)).toEqual([0]);
});

test('an offer that sells out on the way to the payment says so', async ({ app, server }) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await app.id('confirmPayment').waitFor();
  termsOf(server.world, { couponTypeId: 110 }).stock = 0;
  await pay(app);
  await app.text('Oh no, it’s sold out').waitFor();
  await app.button('To the store').click();
  await expect(app.id('couponStore')).toBeVisible();
});

test('a name and phone that are asked for at the payment go with it, and it is made once', async ({ app, server }) => {
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await app.id('confirmPayment').waitFor();
  termsOf(server.world, { couponTypeId: 110 }).needsPersonalDetails = true;
  await pay(app);
  await app.type(app.page.getByLabel('Full name'), 'Noa Levi');
  await app.type(app.page.getByLabel('Mobile number'), '0521234567');
  await app.id('personalDetailsOk').click();
  await app.id('afterPurchaseClose').click();
  await expect(app.id('couponInfoScreen')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([19]);
});

test('a payment without a connection says so above its buttons', async ({ app }) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await app.id('confirmPayment').waitFor();
  await app.phone.change({ isOnline: false });
  await pay(app);
  await expect(app.id('toast')).toContainText('You’re offline');
  const placeOf = async (testId: string) => (await app.id(testId).boundingBox())!;
  const toast = await placeOf('toast');
  expect(toast.y + toast.height).toBeLessThan((await placeOf('confirmPayment')).y);
});

test('a card is saved, charged and deleted', async ({ app, server }) => {
  await app.open();
  await findAndBuy(app, FILM_TICKET);
  await app.id('saveCard').click();
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();

  await buy(app);
  await expect(app.text('Card ending in 4242')).toBeVisible();
  await pay(app);
  await app.id('afterPurchaseClose').click();
  expect(chargesOf(server.world)).toEqual([19, 19]);

  await app.phone.pressBack();
  await app.phone.pressBack();
  await openFromDrawer(app, 'creditCards');
  await app.id('deleteCard').click();
  await expect(app.id('noSavedCard')).toBeVisible();
  expect(savedCardOf(server.member('PENDRIX')).lastFourDigits).toBeUndefined();
});

test('a basket’s suggestion is ordered by itself with the saved card', async ({ app, server }) => {
  saveAddress(server, 'PENDRIX');
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await findAndBuy(app, 'walking cap');
  await app.id('placeOrder').click();
  await app.id('addToBasket-107').click();
  await app.id('basket').getByText('Wireless sport headphones').click();
  await app.button(/^Order/).click();
  await app.id('confirmPurchase').click();
  await app.id('collectionPointInput').click();
  await searchPickupPoints(app, 'Haifa');
  await choosePickupPoint(app, app.button(/Vine Pharmacy/));
  await app.id('placeOrder').click();
  await expect(app.id('priceToPay')).toContainText('₪89');
  await pay(app);
  await expect(app.page.getByRole('dialog')).toContainText('Order placed: Wireless sport headphones');
  expect(chargesOf(server.world)).toEqual([89]);
  await app.id('orderOk').click();
  await expect(app.button(/Checkout/)).toContainText('280+ ₪25');
});

test('an offer for coins alone is ordered for what its delivery costs', async ({ app, server }) => {
  saveAddress(server, 'PENDRIX');
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  Object.assign(findOffer(server.world, 126) ?? {}, { ils: undefined });
  await app.open();
  await findCoupon(app, 'day pack');
  await app.page.getByRole('radio', { name: /To your door/ }).click();
  await buy(app);
  await app.id('placeOrder').click();
  await expect(app.id('priceToPay')).toHaveText('520+₪25');
  await pay(app);
  await expect(app.page.getByRole('dialog')).toContainText('Order placed');
  expect(chargesOf(server.world)).toEqual([25]);
});

test('a basket that costs more coins since its payment was opened has to be approved again', async ({
  app,
  server,
}) => {
  saveAddress(server, 'PENDRIX');
  server.member('PENDRIX').coinsTotal = 3000;
  await app.open();
  await findAndBuy(app, 'walking cap');
  await app.id('placeOrder').click();
  await app.id('addToBasket-107').click();
  await app.button(/Checkout/).click();
  await app.id('confirmPayment').click();
  await expect(app.id('priceToPay')).toHaveText('980+₪114');

  Object.assign(findOffer(server.world, 107) ?? {}, { coins: 900 });
  await app.phone.background();
  await app.passTime(HOUR_MS);
  await app.phone.foreground();
  await expect(app.id('priceToPay')).toHaveText('1,180+₪114');
  await app.id('pay').click();
  await expect(app.text('Tick the box to approve the payment')).toBeVisible();
});

test('a basket is refused while an item is sold out, and then charged the sum that was shown', async ({
  app,
  server,
}) => {
  async function checkOut() {
    await app.id('placeOrder').click();
    await app.id('addToBasket-107').dblclick();
    await expect(app.button(/Checkout/)).toContainText('980+ ₪114');
    await app.button(/Checkout/).click();
  }
  const headphones = termsOf(server.world, { couponTypeId: 107 });
  saveAddress(server, 'PENDRIX');
  await app.open();

  headphones.stock = 0;
  await findAndBuy(app, 'walking cap');
  await checkOut();
  await expect(app.text('We couldn’t confirm your basket')).toBeVisible();
  expect(await app.sent('screens/couponInfo/validateBeforeMultiPurchase')).toMatchObject({ couponTypeIds: [117, 107] });
  await app.id('refusalOk').click();

  headphones.stock = 1;
  await buy(app);
  await checkOut();
  await app.id('priceToPay').waitFor();
  headphones.stock = 0;
  await pay(app);
  await expect(app.text('We couldn’t confirm your basket')).toBeVisible();
  await app.id('refusalOk').click();

  headphones.stock = 1;
  await buy(app);
  await checkOut();
  await expect(app.id('priceToPay')).toHaveText('980+₪114');
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.button('To my coupons').click();
  await expect(app.id('purchasedCoupon').first()).toBeVisible();
  expect(chargesOf(server.world)).toEqual([114]);
  expect(server.callsTo('screens/couponInfo/getData')).toHaveLength(1);
});

test('a basket that is refused for want of a name and phone is paid once the business has them', async ({
  app,
  server,
}) => {
  saveAddress(server, 'PENDRIX');
  await app.open();
  await findAndBuy(app, 'walking cap');
  await app.id('placeOrder').click();
  await app.button(/Checkout/).click();
  await app.id('confirmPayment').waitFor();
  termsOf(server.world, { couponTypeId: 117 }).needsPersonalDetails = true;
  await pay(app);
  await app.id('refusalOk').click();

  await buy(app);
  await app.type(app.page.getByLabel('Full name'), 'Noa Levi');
  await app.type(app.page.getByLabel('Mobile number'), '0521234567');
  await app.id('personalDetailsOk').click();
  await app.id('placeOrder').click();
  await app.button(/Checkout/).click();
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await expect(app.button('To my coupons')).toBeVisible();
  expect(chargesOf(server.world)).toEqual([25]);
});

test('fit credit is paid for in the browser, and is there on the return to the app', async ({ app, page, server }) => {
  offerFitCredit(server);
  const levels = loadLevelsOf(server.member('PENDRIX'), server.world);
  for (const level of levels) level.wasLoaded = true;
  await app.open();
  await app.id('fitCreditButton').click();
  await app.id('loadFitCredit').click();
  await expect(app.text('You’ve already used every top-up level.')).toBeVisible();
  await app.button('Got it').click();

  for (const level of levels) level.wasLoaded = false;
  await app.id('loadFitCredit').click();
  await expect(app.id('levelsTable')).toHaveCount(0);
  await expect.poll(() => app.activity('link')).toEqual([expect.stringContaining('/vendors/payments/')]);
  const [address = ''] = await app.activity('link');
  await page.request.post(address, { form: { outcome: 'pay' } });
  await resume(app);
  await expect(app.id('fitCreditButton')).toContainText('₪100');
});

test('coins are given to the fundraiser, from both of its screens', async ({ app, server }) => {
  await app.open();
  await openFundraiser(app);
  await expect(app.id('donationStatistics').getByRole('img', { name: 'Pendrix' })).toBeVisible();
  await donate(app, '9999');
  await expect(app.text('You don’t have that many coins.')).toBeVisible();
  await donate(app, '100.5');
  await app.id('closeDonationSuccess').click();
  await expect(app.id('myCoins')).toContainText('100');
  await app.type('coinsToDonate', '.5');
  await expect(app.id('coinsToDonate')).toHaveValue('5');

  await app.id('pastDonations').click();
  await app.id('activeDonationTab').click();
  server.loseAnswer('fundraising/donate');
  await donate(app, '50');
  await app.id('confirmDonation').click();
  await expect(app.text(/^You gave 50 coins to/)).toBeVisible();
  expect(server.member('PENDRIX').coinsTotal).toBe(1100);
  await app.passTime(500);
  await app.id('closeDonationSuccess').click();
  await expect(app.id('closeDonationSuccess')).toHaveCount(0);
  await app.phone.pressBack();
  await expect(app.id('myCoins')).toContainText('150');
});

test('a gift without an answer that the fundraiser counts when it is opened again is not taken for the next one', async ({
  app,
  server,
}) => {
  await app.open();
  await openFundraiser(app);
  server.loseAnswer('fundraising/donate');
  server.fail('fundraising/getinfo', 'drop');
  await donate(app, '50');
  await expect(app.text(/your donation may have gone through/)).toBeVisible();
  server.restore('fundraising/donate');
  server.restore('fundraising/getinfo');
  await app.phone.pressBack();
  await openFundraiser(app);
  await expect(app.id('myCoins')).toContainText('50');
  await donate(app, '50');
  await app.id('closeDonationSuccess').click();
  await expect(app.id('myCoins')).toContainText('100');
  expect(server.member('PENDRIX').coinsTotal).toBe(1150);
});

test('the same goes for the older page, which shows what it knows while it loads', async ({ app, server }) => {
  await app.open();
  await openFundraiser(app);
  await app.id('pastDonations').click();
  await app.id('activeDonationTab').click();
  server.loseAnswer('fundraising/donate');
  server.fail('fundraising/getinfo', 'drop');
  await donate(app, '50');
  await app.id('confirmDonation').click();
  await expect(app.text(/your donation may have gone through/)).toBeVisible();
  server.restore('fundraising/donate');
  server.restore('fundraising/getinfo');
  await app.phone.pressBack();
  const deliver = server.holdAnswer('fundraising/getinfo');
  await app.id('pastDonations').click();
  await app.id('activeDonationTab').click();
  await expect(app.id('fundraiserCard')).toContainText('You gave 0');
  deliver();
  await expect(app.id('fundraiserCard')).toContainText('You gave 50');
  await donate(app, '50');
  await app.id('confirmDonation').click();
  await app.id('closeDonationSuccess').click();
  expect(server.member('PENDRIX').coinsTotal).toBe(1150);
});
