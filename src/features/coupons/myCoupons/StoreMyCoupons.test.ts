import { when } from 'mobx';
import { setUpApp } from '@test/setUpApp';

const LIKE = 'screens/couponInfo/likeCoupon';
const UNLIKE = 'screens/couponInfo/unlikeCoupon';

async function loadStore() {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeMyCoupons;
  await store.getScreenData();
  return { store, server };
}

test('bought coupons are split by validity, and a page after a date is appended', async () => {
  const { store } = await loadStore();
  expect([store.activePurchasedCouponsArray.length, store.expiredCouponsArray.length]).toEqual([2, 1]);

  const all = [...store.activatedCouponsArray];
  store.setActivatedCouponsArray(all.slice(0, 1));
  await store.getScreenData(store.lastActiveCouponDate);
  expect(store.activatedCouponsArray).toEqual(all);

  store.setSelectedActiveCoupon(String(all[1]?.couponId));
  expect(store.selectedActiveCoupon).toEqual(all[1]);
});

test('an online shop’s coupon gets its code when it is opened, and keeps it when the list is loaded again', async () => {
  const { store, server } = await loadStore();
  const [coupon] = store.activatedCouponsArray;
  if (!coupon) throw new Error('The demo member has bought nothing.');
  const { activationCode } = coupon;
  const shopCoupon = { ...coupon, isAmazonCoupon: true, activationCode: '' };
  server.replace('screens/mycoupons/getData', { activatedCoupons: [shopCoupon] });

  await store.openPurchasedCoupon(shopCoupon);
  await store.getScreenData();

  expect(store.selectedActiveCoupon?.activationCode).toBe(activationCode);
});

test('a return loads the first page alone, and leaves the coupons of further ones in sight', async () => {
  const { store, server } = await loadStore();
  const [first, second, third] = store.activatedCouponsArray;
  if (!first || !second || !third) throw new Error('The demo member has bought less.');
  const ids = () => store.activatedCouponsArray.map(({ couponId }) => couponId);
  const answer = async (activatedCoupons: (typeof first)[], after?: string) => {
    server.replace('screens/mycoupons/getData', { activatedCoupons });
    await store.getScreenData(after);
  };
  const fourth = { ...third, couponId: 900 };
  store.setActivatedCouponsArray([]);
  await answer([first, second, third]);
  await answer([fourth], third.used_at);

  const bought = { ...first, couponId: 901 };
  await answer([bought, first, second]);
  expect(ids()).toEqual([901, first.couponId, second.couponId, third.couponId, 900]);
  expect(store.paging.onEndReached).toBeDefined();
  // An older one was activated, which brings it to the top.
  await answer([fourth, bought, first]);
  expect(ids()).toEqual([900, 901, first.couponId, second.couponId, third.couponId]);

  await store.openPurchasedCoupon(third);
  // Less than a page is all that the user has left.
  await answer([bought]);
  expect(ids()).toEqual([901]);
  expect(store.selectedActiveCoupon).toEqual(third);
});

test('a heart flips at once, and is put back when the server fails', async () => {
  const { store, server } = await loadStore();
  const isLiked = () => store.likedCouponsArray.some(({ couponTypeId, isLike }) => couponTypeId === 112 && isLike);
  server.fail(UNLIKE);

  store.toggleCouponLikeFlow('112');

  expect(isLiked()).toBe(false);
  await when(isLiked, { timeout: 2000 });
});

test('the heart of a liked coupon that came without its flag unlikes it', async () => {
  const { store, server } = await loadStore();
  server.replace('screens/mycoupons/getData', { likedCoupons: [{ couponTypeId: 112 }] });
  await store.getScreenData();

  store.toggleCouponLikeFlow(112);

  expect(store.likedCouponsArray).toEqual([{ couponTypeId: 112, isLike: false }]);
});

test.each([
  ['both arrive', [], []],
  ['the like fails', [LIKE], [[false]]],
  ['the unlike fails', [UNLIKE], []],
  ['both fail', [LIKE, UNLIKE], []],
] as const)(
  'after an unlike and a like, of which %s, the heart agrees with the server',
  async (_case, failing, putBacks) => {
    const { store, server } = await loadStore();
    for (const name of failing) server.fail(name);
    const putBack = jest.fn();

    await Promise.all([store.toggleLikeServer(112, false, putBack), store.toggleLikeServer(112, true, putBack)]);

    expect(server.calls.map(({ name }) => name).filter((name) => name.endsWith('likeCoupon'))).toEqual([UNLIKE, LIKE]);
    expect(putBack.mock.calls).toEqual(putBacks);
  },
);

test('paging offers a retry after a failure, and ends at an empty page', async () => {
  const { store, server } = await loadStore();
  server.fail('screens/mycoupons/getData');
  store.paging.onEndReached?.();
  await when(() => store.paging.onRetryMore !== undefined, { timeout: 2000 });

  server.restore('screens/mycoupons/getData');
  store.paging.onRetryMore?.();
  await when(() => !store.paging.isLoadingMore, { timeout: 2000 });
  expect(store.paging).toEqual({ isLoadingMore: false });
  expect(store.activatedCouponsArray).toHaveLength(3);
});
