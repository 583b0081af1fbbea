import { showToast } from '@/core/toast/showToast';
import { activeCouponsOf } from '@devserver/features/coupons/myCoupons/purchases';
import { setUpApp } from '@test/setUpApp';
import { activationTypeCodes } from '../catalogue/activationTypes';
import { StoreMyActiveCoupons } from './StoreMyActiveCoupons';

jest.mock('@/core/toast/showToast');

const HIDE = 'screens/home/hideActiveCoupon';
const SHOP_CODE = 'getAmazonCodeByCoupon';

async function loadStore() {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  const store = new StoreMyActiveCoupons(rootStore);
  await store.getScreenData();
  const [plain, shop] = store.activeCoupons;
  if (!plain || !shop?.isAmazonCoupon) throw new Error('The demo member has other coupons');
  return { store, server, plain, shop };
}

test.each([
  ['DELIVERY', { orderId: '1' }, 'order'],
  ['DELIVERY', undefined, 'coupon'],
  ['PICK_UP', { orderId: '1' }, 'order'],
  ['MULTI_OPTION', { orderId: '1', userName: 'Noa Levi' }, 'order'],
  ['MULTI_OPTION', { color: 'Blue', size: 'M' }, 'coupon'],
] as const)('a %s coupon with %j opens the %s', async (type, deliveryInfo, modal) => {
  const { store, plain } = await loadStore();
  await store.openCoupon({ ...plain, activationType: activationTypeCodes[type], deliveryInfo });
  expect(store.modal).toBe(modal);
});

test('a shop code is fetched one at a time, again after a failure, and blocks no other coupon', async () => {
  const { store, server, plain, shop } = await loadStore();
  server.fail(SHOP_CODE);
  const taps = [store.openCoupon(shop), store.openCoupon(shop)];
  expect([store.shopCodes.isFetching(shop), store.shopCodes.isFetching(plain)]).toEqual([true, false]);
  await Promise.all(taps);
  expect(store.shopCodes.isFetching(shop)).toBe(false);

  server.replace(SHOP_CODE, JSON.parse('{}'));
  jest.mocked(showToast).mockClear();
  await store.openCoupon(shop);
  expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/couldn’t get your code/), 'error');

  server.restore(SHOP_CODE);
  await store.openCoupon(shop);
  await store.openCoupon(shop);
  await store.getScreenData();
  expect(store.currentSelectedCoupon?.activationCode).toMatch(/^\d{6}$/);
  expect(server.callsTo(SHOP_CODE)).toHaveLength(3);
});

test('a coupon leaves the list at its end, and an order and a donation stay', async () => {
  const { store, server, plain } = await loadStore();
  const ended = { ...plain, endAtISOstring: new Date(Date.now() - 1000).toISOString() };
  const order = { ...ended, couponId: 1, activationType: activationTypeCodes.DELIVERY, deliveryInfo: { orderId: '1' } };
  const donation = { ...ended, couponId: 2, activationType: activationTypeCodes.DONATION };
  server.replace('screens/myActiveCoupons/getMyActiveCoupons', { activeCoupons: [ended, order, donation] });
  await store.getScreenData();
  expect(store.activeCoupons).toEqual([order, donation]);
});

test('a hidden coupon that the server sends again is shown again', async () => {
  const { store, server, plain, shop } = await loadStore();
  store.askToHide(plain);
  await store.insertHideActiveCouponReason(1);
  expect(store.activeCoupons).toEqual([shop]);
  server.replace('screens/myActiveCoupons/getMyActiveCoupons', { activeCoupons: [plain] });
  await store.getScreenData();
  expect(store.activeCoupons).toEqual([plain]);
});

test.each([
  ['arrives', false],
  ['fails', true],
])('when a hiding %s, a coupon opened meanwhile stays open', async (_outcome, isFailing) => {
  const { store, server, plain, shop } = await loadStore();
  const { storeHome } = store.rootStore.screens;
  const call = { world: server.world, member: server.member('TUSLAN'), headers: {} };
  storeHome.setActiveCouponsArray(activeCouponsOf({ ...call, edition: 'TUSLAN', language: 'en' }));
  if (isFailing) server.fail(HIDE);
  store.askToHide(plain);
  const hiding = store.insertHideActiveCouponReason(2);
  expect(store.activeCoupons).toEqual([shop]);
  await Promise.all([store.openCoupon(shop), hiding]);

  expect(server.callsTo(HIDE)).toEqual([{ couponId: plain.couponId, hideType: 2 }]);
  expect(store.currentSelectedCoupon?.couponId).toBe(shop.couponId);
  expect(store.activeCoupons).toEqual(isFailing ? [plain, shop] : [shop]);
  expect(storeHome.activeCouponsArray).toHaveLength(isFailing ? 2 : 1);
});
