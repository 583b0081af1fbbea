import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { StoreCouponInfo } from '@/features/coupons/purchase/StoreCouponInfo';
import { navigate, pop, replace } from '@/navigation/actions';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { DISCOUNT_CODE, discountUsesOf, FREE_CODE } from '@devserver/features/payments/discounts';
import { chargesOf } from '@devserver/features/payments/paymentPage';
import { setUpApp } from '@test/setUpApp';
import type { CardPurchaseParams } from '../screens';
import { StorePurchaseWithCreditCard } from './StorePurchaseWithCreditCard';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const HOSTED = 'screens/couponInfo/startPurchaseCouponWithCurrencyPrice';
const APPLY = 'screens/purchaseWithCreditCard/applyDiscount';
const TOKEN = 'screens/purchaseWithCreditCard/purchaseCouponWithToken';
const MY_COUPONS = 'screens/mycoupons/getData';
const SAVE = 'screens/couponInfo/startSaveCreditCard';

const GROUP = { isFromTrainingGroups: true, groupId: 401, runningGroupSubscriptionPrice: 90 };

async function openWithSavedCard(params: CardPurchaseParams = { couponTypeId: 110 }) {
  for (const action of [navigate, pop, replace]) jest.mocked(action).mockClear();
  const app = setUpApp();
  savedCardOf(app.member).lastFourDigits = '4242';
  const store = new StorePurchaseWithCreditCard(app.rootStore, params);
  await store.load.run();
  store.toggleIsConfirmed();
  const apply = (code: string) => {
    store.discount.setDiscountInput(code);
    return store.discount.check.run();
  };
  return { ...app, store, apply };
}

test('the saved card is charged once, and only after the tick', async () => {
  const { store, server } = await openWithSavedCard();
  store.toggleIsConfirmed();
  await store.pay();
  expect([store.isShowMustConfirmError, server.callsTo(TOKEN)]).toEqual([true, []]);

  store.toggleIsConfirmed();
  await Promise.all([store.pay(), store.pay()]);
  await store.pay();
  expect(chargesOf(server.world)).toEqual([19]);
  expect(jest.mocked(pop).mock.calls).toEqual([[1]]);
});

test.each([false, true])('a charge whose answer was lost is made once (cut off: %s)', async (isCutOff) => {
  const { store, server } = await openWithSavedCard();
  server.loseAnswer(TOKEN);
  if (isCutOff) server.fail(MY_COUPONS, 'drop');
  await store.pay();
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(isCutOff ? [t('couponInfo:noAnswer')] : []);

  server.restore(MY_COUPONS);
  server.restore(TOKEN);
  if (isCutOff) {
    store.setIsOtherCard(true);
    await store.pay();
  }
  expect(chargesOf(server.world)).toEqual([19]);
  expect([pop, replace].map((leave) => jest.mocked(leave).mock.calls.length)).toEqual([1, 0]);
});

test.each<[CardPurchaseParams, typeof HOSTED | typeof SAVE, object]>([
  [{ couponTypesBasket: [{ couponTypeId: 117 }, { couponTypeId: 107 }] }, HOSTED, { couponTypesBasket: [117, 107] }],
  [GROUP, SAVE, { groupId: 401 }],
])('%j never takes the saved card', async (params, name, sent) => {
  const { store, server } = await openWithSavedCard(params);
  await store.pay();
  expect(server.callsTo(name)).toMatchObject([sent]);
  expect(server.callsTo(TOKEN)).toEqual([]);
});

test('without a price there is nothing to pay', async () => {
  const { store } = await openWithSavedCard({});
  expect(store.load).toMatchObject({ status: 'failed' });
});

test('the code that earned the price is sent, on the hosted page; a wrong one, or none, ends the discount', async () => {
  const { store, server, apply } = await openWithSavedCard();
  await apply(DISCOUNT_CODE);
  await apply('NOPE');
  expect(store).toMatchObject({ way: 'savedCard', priceAfterDiscount: undefined });

  await apply(DISCOUNT_CODE);
  store.discount.setDiscountInput('');
  expect(store).toMatchObject({ way: 'savedCard', sumToCharge: 19 });

  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  await store.pay();
  expect(server.callsTo(HOSTED)).toMatchObject([{ discountCode: DISCOUNT_CODE }]);
});

test('a code that replaced the applied one is checked by “Pay”, which charges by neither until that is settled', async () => {
  const { store, server, apply } = await openWithSavedCard();
  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  store.discount.setDiscountInput('SOMETHING ELSE');
  server.fail(APPLY);
  await store.pay();
  server.restore(APPLY);
  await store.pay();
  expect(store).toMatchObject({ sumToCharge: 19, isConfirmed: false, isShowMustConfirmError: true });
  expect(store.discount.discountError).toBe(t('PurchaseWithCreditCard:discountCode.error:wrongCode'));
  expect([server.callsTo(TOKEN), server.callsTo(HOSTED)]).toEqual([[], []]);

  store.discount.setDiscountInput(` ${DISCOUNT_CODE} `);
  await store.pay();
  store.toggleIsConfirmed();
  await store.pay();
  expect(server.callsTo(HOSTED)).toMatchObject([{ discountCode: DISCOUNT_CODE }]);
});

test('a code that is typed while “Pay” checks another is checked too, so that the press ends with a word', async () => {
  const { store, server } = await openWithSavedCard();
  store.discount.setDiscountInput(FREE_CODE);
  const deliver = server.holdAnswer(APPLY);
  const paying = store.pay();
  store.discount.setDiscountInput(DISCOUNT_CODE);
  deliver();
  await paying;
  expect(store).toMatchObject({ sumToCharge: 15.2, isConfirmed: false, isShowMustConfirmError: true });
});

test('a code that was typed but not applied is checked by “Pay”, which charges nothing until that is settled', async () => {
  const { store, server } = await openWithSavedCard();
  store.discount.setDiscountInput(DISCOUNT_CODE);
  server.fail(APPLY);
  await store.pay();
  expect(showToast).toHaveBeenLastCalledWith(t('PurchaseWithCreditCard:discountCode.checkFailed'), 'error');
  server.restore(APPLY);
  await Promise.all([store.pay(), store.pay()]);
  await store.pay();
  expect(store).toMatchObject({ sumToCharge: 15.2, isConfirmed: false, isShowMustConfirmError: true });
  expect([server.callsTo(TOKEN), server.callsTo(HOSTED)]).toEqual([[], []]);

  store.discount.setDiscountInput('');
  store.discount.setDiscountInput('NOPE');
  store.toggleIsConfirmed();
  await store.pay();
  await store.pay();
  expect(chargesOf(server.world)).toEqual([]);
  store.toggleIsConfirmed();
  await store.pay();
  expect(chargesOf(server.world)).toEqual([19]);
});

test.each([
  [{ priceAfterDiscount: 0, discountText: '100%' }, 0],
  [{ priceAfterDiscount: 0, errorCode: 1 }, undefined],
  [{ discountText: '20%' }, undefined],
  [{}, undefined],
])('a code with the answer %j makes the price %j', async (answer, price) => {
  const { store, server, apply } = await openWithSavedCard({ couponTypeId: 109, deliveryCost: 25 });
  server.replace(APPLY, answer);
  await apply(DISCOUNT_CODE);
  const { discountError, discountText } = store.discount;
  const isGood = price !== undefined;
  expect([Boolean(discountError), Boolean(discountText)]).toEqual([!isGood, isGood]);
  expect(store).toMatchObject({ way: isGood ? 'hostedPage' : 'savedCard', sumToCharge: isGood ? 25 : 174 });
});

test('an answer for a code that is no longer there changes nothing', async () => {
  const { store, server } = await openWithSavedCard();
  const deliver = server.holdAnswer(APPLY);
  store.discount.setDiscountInput(DISCOUNT_CODE);
  const checking = store.discount.check.run();
  store.discount.setDiscountInput('');
  deliver();
  await checking;
  expect(store).toMatchObject({ sumToCharge: 19, way: 'savedCard' });
});

test('a code that is used up before the payment says so, and the price is back', async () => {
  const { store, server, apply } = await openWithSavedCard();
  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  discountUsesOf(server.world).set(DISCOUNT_CODE, 5);
  await store.pay();
  expect(store).toMatchObject({ sumToCharge: 19, isConfirmed: false });
  expect(store.discount.discountError).toBe(t('PurchaseWithCreditCard:discountCode.error:wasActivated'));
});

test('a code that is taken out while an earlier payment is looked for charges no saved card', async () => {
  const { store, server, rootStore, apply } = await openWithSavedCard();
  rootStore.screens.storeMyCoupons.couponPurchases.noteUnanswered(110, server.world.now().toMillis());
  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  const paying = store.pay();
  store.discount.setDiscountInput('');
  await paying;
  expect([server.callsTo(TOKEN), server.callsTo(HOSTED).length]).toEqual([[], 1]);
});

test('nobody is charged a sum that they have not approved', async () => {
  const { store, server, apply } = await openWithSavedCard();
  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  await apply('NOPE');
  await store.pay();
  expect(store).toMatchObject({ sumToCharge: 19, isConfirmed: false, isShowMustConfirmError: true });

  store.toggleIsConfirmed();
  server.amend('screens/purchaseWithCreditCard/getData', (data) => (data.priceInCurrency = { ils: 25 }));
  await store.load.refresh();
  await store.pay();
  expect([store.sumToCharge, server.callsTo(TOKEN), server.callsTo(HOSTED)]).toEqual([25, [], []]);
});

test('a code lowers the price of today', async () => {
  const { store, server, apply } = await openWithSavedCard();
  await apply(DISCOUNT_CODE);
  store.toggleIsConfirmed();
  Object.assign(findOffer(server.world, 110) ?? {}, { ils: 29 });
  await store.load.refresh();
  expect(store).toMatchObject({ price: 29, sumToCharge: 23.2, isConfirmed: false });
});

test('a coupon that costs more coins since the screen opened has to be approved again', async () => {
  const { rootStore, server } = setUpApp();
  const storeCouponInfo = new StoreCouponInfo(rootStore, { couponTypeId: 110 });
  await storeCouponInfo.load.run();
  const store = new StorePurchaseWithCreditCard(rootStore, { couponTypeId: 110, storeCouponInfo });
  await store.load.run();
  store.toggleIsConfirmed();
  server.amend('screens/couponInfo/getData', ({ extra }) => Object.assign(extra ?? {}, { couponCoins: 700 }));
  await store.load.refresh();
  expect(store).toMatchObject({ coins: 700, isConfirmed: false });
});

test('the server’s price replaces the page’s older one, and the delivery is added to it, also after a discount', async () => {
  const { store, apply } = await openWithSavedCard({
    couponTypeId: 109,
    priceInCurrency: { ils: 99 },
    deliveryCost: 25,
  });
  await apply(DISCOUNT_CODE);
  expect(store).toMatchObject({ price: 174, priceAfterDiscount: 144.2 });
});

test.each(['http://pay.example/1', 'javascript:alert(1)', undefined])('the page %s stays shut', async (paymentUrl) => {
  const { store, server } = await openWithSavedCard();
  store.setIsOtherCard(true);
  server.replace(HOSTED, { isSuccess: true, extra: { paymentUrl } });
  await store.pay();
  expect(replace).not.toHaveBeenCalled();

  server.restore(HOSTED);
  await store.pay();
  expect(replace).toHaveBeenCalledTimes(1);
});

test.each<[typeof TOKEN | typeof HOSTED | typeof SAVE, CardPurchaseParams, boolean]>([
  [TOKEN, { couponTypeId: 110 }, false],
  [HOSTED, { couponTypeId: 110 }, true],
  [SAVE, GROUP, false],
])('an answer of %s that does not say that it succeeded pays for nothing', async (name, params, isOtherCard) => {
  const { store, server } = await openWithSavedCard(params);
  store.setIsOtherCard(isOtherCard);
  const page = 'https://pay.example/1';
  server.replace(name, JSON.parse(`{ "extra": { "paymentUrl": "${page}", "saveCreditUrl": "${page}" } }`));
  await store.pay();
  expect(server.callsTo(name)).toHaveLength(1);
  for (const leave of [navigate, pop, replace]) expect(leave).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenLastCalledWith(expect.stringContaining('went wrong'), 'error');
});
