import { expect } from '@playwright/test';
import { termsOf } from '@devserver/features/coupons/purchase/terms';
import { buy, buyCoupon, findAndBuy } from '../purchase/steps';
import { test } from '../support/test';
import { expectToastClearOf } from '../support/toasts';
import { chooseFirst, choosePickupPoint, saveAddress, searchPickupPoints } from './steps';

const PURCHASE = 'screens/couponInfo/purchase';

test('in Halvren a shirt is ordered to the door, past the partner’s popup', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await findAndBuy(app, 'running shirt');
  await expect(app.id('emailInputDelivery')).toHaveValue('demo@example.com');
  await app.id('streetInputDelivery').click();
  await app.type(app.page.getByRole('searchbox').filter({ visible: true }), 'herzl haifa');
  await app.button('Herzl, Haifa').click();
  await app.type('houseInputDelivery', ' 12/3');
  await app.page.keyboard.press('Enter');
  await app.page.keyboard.type('4');
  await chooseFirst(app, 'sizeInput');
  await chooseFirst(app, 'colorInput');

  await app.retype('phoneInputDelivery', '03-1234567');
  await app.button('Place order').click();
  await expect(app.id('deliveryError')).toHaveText('Please enter a valid mobile number');
  expect(server.callsTo(PURCHASE)).toEqual([]);

  await app.retype('phoneInputDelivery', '052-1234567');
  await app.button('Place order').click();
  await expect(app.page.getByRole('dialog')).toContainText('Herzl 12-3, Apt. 4, Haifa');
  expect(server.callsTo(PURCHASE)).toMatchObject([
    {
      couponTypeId: 106,
      extra: { deliveryInfo: { street: 'Herzl', houseNumber: '12-3', apartment: '4', color: 'Blue', size: 'S' } },
    },
  ]);
  await app.id('orderOk').click();
  await app.id('okButtonAfterPurchaseConfirmed').click();
  await expect(app.id('tabBar')).toBeVisible();
});

test('whoever corrects the address after a lost answer reads where the parcel really goes', async ({ app, server }) => {
  saveAddress(server, 'PENDRIX');
  await app.open();
  await findAndBuy(app, 'home spa kit');
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await app.id('placeOrder').click();
  await expect(app.text(/may have gone through/)).toBeVisible();
  server.restore('screens/mycoupons/getData');
  await app.retype('houseInputDelivery', '99');
  await app.id('placeOrder').click();
  await expect(app.page.getByRole('dialog')).toContainText('Herzl 12');
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
});

test('in Merova a pick-up order waits for its point', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await buyCoupon(app, 120);
  await expect(app.id('placeOrder')).toBeDisabled();
  await app.id('collectionPointInput').click();
  await searchPickupPoints(app, 'Atlantis');
  await expect(app.text('We found no pick-up points there')).toBeVisible();
  await app.phone.change({ isOnline: false });
  await searchPickupPoints(app, 'haifa');
  await expect(app.text(/You’re offline/)).toBeVisible();
  await app.phone.change({ isOnline: true });
  await choosePickupPoint(app, app.button(/Vine Pharmacy/));
  await app.id('placeOrder').click();

  const point = { pickupName: 'Vine Pharmacy', pickupCode: 40_001, openingHours: '08:00-20:00', pickupType: 'HFD' };
  expect(await app.sent(PURCHASE)).toMatchObject({ extra: { deliveryInfo: point } });
  await app.id('orderOk').click();
  await expect(app.id('tabBar')).toBeVisible();
});

test('a self-service member orders to another country', async ({ app, server }) => {
  server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
  await app.open({ edition: 'CORVENA_ORG' });
  await findAndBuy(app, 'home spa kit');
  await app.id('phoneCountryButton').click();
  await app.type('countrySearch', 'kingdom');
  await app.id('country-GB').click();
  await app.retype('phoneInputCountryChose', '07700 900123');
  await app.id('countryInputDelivery').click();
  await app.button('U').click();
  await app.id('country-GB').click();
  await app.id('addressInputDelivery').click();
  await app.type('addressSearch', '12 market');
  await expect(app.text(/Market Street/)).toHaveCount(1);
  await app.id('addressFound0').click();
  await app.type('apartmentInputDelivery', '4');
  await app.type('zipCodeInputDelivery', 'M1 1AA');
  await app.type('commentInputDelivery', 'Ring twice');
  await app.button('Buy for 260 coins').click();

  expect((await app.sent(PURCHASE)).extra?.deliveryInfo).toMatchObject({
    phone: '+447700900123',
    country: 'United Kingdom',
    zipCode: 'M1 1AA',
    address: '12 Market Street, Manchester, UK',
    comment: 'Ring twice',
  });
  await expect(app.page.getByRole('dialog')).toContainText('M1 1AA');
});

test('a notification of an offer opens over a form that was filled in, which is still there', async ({
  app,
  server,
}) => {
  saveAddress(server, 'PENDRIX');
  await app.open();
  await findAndBuy(app, 'home spa kit');
  await app.retype('houseInputDelivery', '99');
  await app.phone.deliverPush({ notificationDetails: JSON.stringify({ type: 'COUPON', couponTypeId: 101 }) });
  await app.passTime(3000);
  await expect(app.id('couponInfoScreen')).toContainText('Coffee and a pastry');
  await app.phone.pressBack();
  await expect(app.id('houseInputDelivery')).toHaveValue('99');

  // Also after an order that was placed over it.
  await app.phone.deliverPush({ notificationDetails: JSON.stringify({ type: 'COUPON', couponTypeId: 106 }) });
  await app.passTime(3000);
  await buy(app);
  await chooseFirst(app, 'sizeInput');
  await chooseFirst(app, 'colorInput');
  await app.id('placeOrder').click();
  await app.id('orderOk').click();
  await expect(app.id('houseInputDelivery')).toHaveValue('99');
});

for (const [price, title, couponTypeId] of [
  ['coins', 'home spa kit', 135],
  ['money', 'walking cap', 117],
] as const) {
  test(`the refusal of an order for ${price} is drawn over the form, which stays`, async ({ app, server }) => {
    saveAddress(server, 'PENDRIX');
    await app.open();
    await findAndBuy(app, title);
    await app.id('placeOrder').waitFor();
    termsOf(server.world, { couponTypeId }).stock = 0;
    await app.id('placeOrder').click();
    await expect(app.text('Oh no, it’s sold out')).toBeVisible();
    await app.page.keyboard.press('Escape');
    await expect(app.id('houseInputDelivery')).toHaveValue('12');
  });
}

test('a name and phone that the business asks for are sent with the order as it was filled in', async ({
  app,
  server,
}) => {
  saveAddress(server, 'PENDRIX');
  await app.open();
  await findAndBuy(app, 'home spa kit');
  await app.retype('houseInputDelivery', '99');
  termsOf(server.world, { couponTypeId: 135 }).needsPersonalDetails = true;
  await app.id('placeOrder').click();
  const dialog = app.page.getByRole('dialog');
  await app.type(dialog.getByLabel('Full name'), 'Noa Levi');
  await app.type(dialog.getByLabel('Mobile number'), '0521234567');
  await app.id('personalDetailsOk').click();
  await expect(dialog).toContainText('Herzl 99');
  await expect(app.id('deliveryForm')).toHaveCount(1);
});

test('on the smallest phone a toast stands clear of the button that a long form ends with', async ({ app, server }) => {
  saveAddress(server, 'PENDRIX');
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.open();
  await findAndBuy(app, 'home spa kit');
  await app.id('placeOrder').waitFor();
  await app.phone.change({ isOnline: false });
  await app.id('placeOrder').click();
  await expect(app.id('toast')).toContainText('You’re offline');
  await expectToastClearOf(app, 'placeOrder');
});
