import { httpCall } from '@/core/server/httpCall';
import { getServerTime } from '@/core/server/serverTime';
import { keepPurchaseResult } from '@/features/coupons/purchase/afterPurchaseLogic';
import { MultiPurchaseCouponScreenStore } from '@/features/coupons/purchase/basket/MultiPurchaseCouponScreenStore';
import type { PurchaseResult } from '@/features/coupons/purchase/contract';
import { StoreCouponInfo } from '@/features/coupons/purchase/StoreCouponInfo';
import { navigate, pop } from '@/navigation/actions';
import { joinRunningGroup } from '@devserver/features/groups/runningGroupHandlers';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import type { Member } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import type { Order } from '../contract';
import type { CheckoutParams } from '../screens';
import { findPayment, leavePage } from './leftPage';
import { finishCheckout } from './paymentPageMessage';

jest.mock('@/navigation/actions');
jest.mock('@/core/lifecycle/deviceReport');

const TICKET = { couponTypeId: 110 };

async function payWithSavedCard(member: Member, order: Order) {
  savedCardOf(member).lastFourDigits = '4242';
  const card = { lastFourDigitsCreditCard: '4242', isDelivryAfterPurchaseWithTokenSupported: true } as const;
  return httpCall('screens/purchaseWithCreditCard/purchaseCouponWithToken', { ...order, ...card });
}

function leaveAfter(isPaid: boolean, params: CheckoutParams, app = setUpApp({ edition: 'HALVREN' })) {
  const { rootStore, server, member } = app;
  const onEzcountSuccess = jest.fn((result?: PurchaseResult) => keepPurchaseResult(rootStore, result));
  const leave = () => leavePage(rootStore, { ...params, onEzcountSuccess }, getServerTime());
  async function pay() {
    if (params.groupId) return joinRunningGroup(server.world, member, params.groupId);
    await payWithSavedCard(member, TICKET);
  }
  return { app, onEzcountSuccess, done: (isPaid ? pay() : Promise.resolve()).then(leave) };
}

test.each([
  [TICKET, false],
  [{ couponTypesBasket: [TICKET, { couponTypeId: 107 }] }, true],
])('what was paid on a page that was left, %j, is found and told once', async (params, isMultiPurchaseSuccess) => {
  const { app, onEzcountSuccess, done } = leaveAfter(true, params);
  await done;
  expect(jest.mocked(navigate).mock.calls).toEqual([['COUPON_INFO_NEW', { isMultiPurchaseSuccess }]]);
  expect(onEzcountSuccess).toHaveBeenCalledWith(expect.objectContaining({ couponId: expect.any(Number) }));

  const next = leaveAfter(false, params, app);
  await next.done;
  expect(next.onEzcountSuccess).not.toHaveBeenCalled();
});

test.each([
  ['HALVREN', 'storeMyCoupons'],
  ['TUSLAN', 'storeMyActiveCoupons'],
] as const)('in %s, coins that the bank takes late are gone once the coupon is listed', async (edition, list) => {
  const { app, done } = leaveAfter(false, TICKET, setUpApp({ edition }));
  await done;
  await payWithSavedCard(app.member, TICKET);
  const reloadHome = jest.fn();
  app.rootStore.lifecycleHooks.reloadHome = reloadHome;
  const { getScreenData } = app.rootStore.screens[list];
  await getScreenData();
  await getScreenData();
  expect(reloadHome).toHaveBeenCalledTimes(1);
});

test('a basket that is paid at the second try leaves nothing to be found', async () => {
  const basket = { couponTypesBasket: [TICKET] };
  const { app, done } = leaveAfter(false, basket);
  await done;
  await leaveAfter(true, {}, app).done;
  finishCheckout(app.rootStore, { isSuccess: 1 }, basket);
  expect(await findPayment(app.rootStore, basket)).toBeUndefined();
});

test('a basket that is left unpaid is not taken for the one before it, which held the same coupon', async () => {
  const { rootStore, member } = setUpApp();
  const headphones = { couponTypeId: 107 };
  await payWithSavedCard(member, TICKET);
  const { extra } = await payWithSavedCard(member, headphones);
  const onEzcountSuccess = (result?: PurchaseResult) => keepPurchaseResult(rootStore, result);
  const paid = { isSuccess: 1, isMultiPurchaseSuccess: true, resFromPurchase: { extra: extra as PurchaseResult } };
  finishCheckout(rootStore, paid, { couponTypesBasket: [TICKET, headphones], onEzcountSuccess });
  jest.mocked(navigate).mockClear();
  await leavePage(rootStore, { couponTypesBasket: [TICKET, { couponTypeId: 120 }] }, getServerTime());
  expect(navigate).not.toHaveBeenCalled();
});

test('a basket that the bank has taken meanwhile is not checked out again', async () => {
  const { app, done } = leaveAfter(false, { couponTypesBasket: [TICKET] });
  await done;
  await leaveAfter(true, {}, app).done;
  const coupon = { ...TICKET, couponCoins: 300, priceInCurrency: { ils: 19 }, purchaseParams: TICKET };
  await new MultiPurchaseCouponScreenStore(app.rootStore, coupon).checkout.run();
  expect(navigate).toHaveBeenLastCalledWith('COUPON_INFO_NEW', { isMultiPurchaseSuccess: true });
});

test('what a late payment has bought is shown in place of the refusal that it causes', async () => {
  const { app, done } = leaveAfter(false, TICKET);
  await done;
  await leaveAfter(true, {}, app).done;
  app.member.coinsTotal = 0;
  const page = new StoreCouponInfo(app.rootStore, TICKET);
  await page.load.run();
  await page.purchase.run();
  expect(page).toMatchObject({ isModalAfterPurchaseCouponVisible: true, result: { couponId: expect.any(Number) } });
  expect(navigate).toHaveBeenLastCalledWith('COUPON_INFO_NEW', { isMultiPurchaseSuccess: false });
});

test('a parcel that was paid late is told of as one, though another way to get it has been chosen since', async () => {
  const { rootStore, member } = setUpApp();
  rootStore.screens.storeMyCoupons.couponPurchases.noteUnanswered(126, getServerTime());
  const address = { city: 'Haifa', street: 'Herzl', houseNumber: '12' };
  const deliveryInfo = { userName: 'Noa Levi', phone: '0500000000', email: 'noa@example.com', ...address };
  const purchaseParams = { couponTypeId: 126, extra: { selectedDeliveryMethod: 1, deliveryInfo } };
  await payWithSavedCard(member, { couponTypeId: 126, purchaseParams });
  member.coinsTotal = 0;
  const page = new StoreCouponInfo(rootStore, { couponTypeId: 126 });
  await page.load.run();
  page.selectedDeliveryMethod = 3;
  await page.purchase.run();
  expect(page).toMatchObject({ isModalCouponPurchaseSuccessVisible: true, isModalAfterPurchaseCouponVisible: false });
});

test.each([true, false])('a running group is returned to once it is paid (%s)', async (isPaid) => {
  await leaveAfter(isPaid, { groupId: 401 }).done;
  expect(jest.mocked(pop).mock.calls).toEqual(isPaid ? [[3]] : []);
});
