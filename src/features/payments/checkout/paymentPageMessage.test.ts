import { waitFor } from '@testing-library/react-native';
import { showToast } from '@/core/toast/showToast';
import { keepPurchaseResult } from '@/features/coupons/purchase/afterPurchaseLogic';
import { navigate, pop } from '@/navigation/actions';
import { setUpApp } from '@test/setUpApp';
import { finishCheckout, readPaymentPageMessage } from './paymentPageMessage';

jest.mock('@/navigation/actions');
jest.mock('@/core/lifecycle/deviceReport');
jest.mock('@/core/toast/showToast');

const PAID = '{"isSuccess":1}';

test.each([
  ['https://pay.example', PAID, true],
  ['https://bank.example', PAID, true],
  ['https://pay.example.evil.example', PAID, false],
  ['null', PAID, false],
  ['https://pay.example', 'ready', false],
  ['https://pay.example', 'null', false],
  ['https://pay.example', '[1]', false],
])('from %s, %s is an outcome: %s', (origin, text, isRead) => {
  setUpApp({ settings: { PAYMENT_HOST_URL: 'https://bank.example/' } });
  expect(readPaymentPageMessage({ origin, text }, 'https://pay.example/page') !== undefined).toBe(isRead);
});

test.each([
  [1, 1],
  ['1', 1],
  [true, 1],
  [2, 0],
  [undefined, 0],
])('isSuccess %j tells the opener %i times', (isSuccess, times) => {
  const onEzcountSuccess = jest.fn();
  finishCheckout(setUpApp().rootStore, { isSuccess }, { onEzcountSuccess });
  expect(onEzcountSuccess).toHaveBeenCalledTimes(times);
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe(times ? 'COUPON_INFO_NEW' : 'BOTTOM_TAB_HOME');
  expect(showToast).toHaveBeenCalledTimes(1 - times);
});

test('a message that says only that it was paid is read by what was being paid for', () => {
  const { rootStore } = setUpApp();
  finishCheckout(rootStore, { isSuccess: 1 }, { couponTypesBasket: [{ couponTypeId: 110 }] });
  expect(navigate).toHaveBeenLastCalledWith('COUPON_INFO_NEW', { isMultiPurchaseSuccess: true });

  finishCheckout(rootStore, { isSuccess: 0 }, { groupId: 401 });
  expect(navigate).toHaveBeenLastCalledWith('BOTTOM_TAB_HOME');
  expect(pop).not.toHaveBeenCalled();
  finishCheckout(rootStore, { isSuccess: 1 }, { groupId: 401 });
  expect(jest.mocked(pop).mock.calls).toEqual([[4]]);
});

test('a home that was asked for before the payment does not put the old balance back', async () => {
  const { rootStore, server, member } = setUpApp();
  const deliver = server.holdAnswer('screens/home/getData/v2');
  const loading = rootStore.screens.storeHome.getScreenData();
  await waitFor(() => expect(server.callsTo('screens/home/getData/v2')).toHaveLength(1));

  member.coinsTotal = 350;
  const onEzcountSuccess = () => keepPurchaseResult(rootStore, { coinsTotal: 350 });
  finishCheckout(rootStore, { isSuccess: 1 }, { onEzcountSuccess });
  deliver();
  await loading;
  expect(rootStore.userInfoStore.coinsTotal).toBe(350);
});
