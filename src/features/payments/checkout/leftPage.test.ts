import { httpCall } from '@/core/server/httpCall';
import { keepPurchaseResult } from '@/features/coupons/purchase/afterPurchaseLogic';
import { MultiPurchaseCouponScreenStore } from '@/features/coupons/purchase/basket/MultiPurchaseCouponScreenStore';
import type { PurchaseResult } from '@/features/coupons/purchase/contract';
import { navigate, pop } from '@/navigation/actions';
import { joinRunningGroup } from '@devserver/features/groups/runningGroupHandlers';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { setUpApp } from '@test/setUpApp';
import type { CheckoutParams } from '../screens';
import { findPayment, leavePage } from './leftPage';
import { finishCheckout } from './paymentPageMessage';

jest.mock('@/navigation/actions');
jest.mock('@/core/lifecycle/deviceReport');

const TICKET = { couponTypeId: 110 };

function leaveAfter(isPaid: boolean, params: CheckoutParams, app = setUpApp({ edition: 'HALVREN' })) {
  const { rootStore, server, member } = app;
  const onEzcountSuccess = jest.fn((result?: PurchaseResult) => keepPurchaseResult(rootStore, result));
  const leave = () => leavePage(rootStore, { ...params, onEzcountSuccess }, Date.now());
  async function pay() {
    if (params.groupId) return joinRunningGroup(server.world, member, params.groupId);
    savedCardOf(member).lastFourDigits = '4242';
    const card = { lastFourDigitsCreditCard: '4242', isDelivryAfterPurchaseWithTokenSupported: true } as const;
    await httpCall('screens/purchaseWithCreditCard/purchaseCouponWithToken', { ...TICKET, ...card });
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

test('a basket that is paid at the second try leaves nothing to be found', async () => {
  const basket = { couponTypesBasket: [TICKET] };
  const { app, done } = leaveAfter(false, basket);
  await done;
  await leaveAfter(true, {}, app).done;
  finishCheckout(app.rootStore, { isSuccess: 1 }, basket);
  expect(await findPayment(app.rootStore, basket)).toBeUndefined();
});

test('a basket that the bank has taken meanwhile is not checked out again', async () => {
  const { app, done } = leaveAfter(false, { couponTypesBasket: [TICKET] });
  await done;
  await leaveAfter(true, {}, app).done;
  const coupon = { ...TICKET, couponCoins: 300, priceInCurrency: { ils: 19 }, purchaseParams: TICKET };
  await new MultiPurchaseCouponScreenStore(app.rootStore, coupon).checkout.run();
  expect(navigate).toHaveBeenLastCalledWith('COUPON_INFO_NEW', { isMultiPurchaseSuccess: true });
});

test.each([true, false])('a running group is returned to once it is paid (%s)', async (isPaid) => {
  await leaveAfter(isPaid, { groupId: 401 }).done;
  expect(jest.mocked(pop).mock.calls).toEqual(isPaid ? [[3]] : []);
});
