import { when } from 'mobx';
import { DAY_MS, HOUR_MS } from '@/core/time';
import { issueCoupon, purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { setUpApp } from '@test/setUpApp';

const GET_DATA = 'screens/mycoupons/getData';
const LIKE = 'screens/couponInfo/likeCoupon';
const UNLIKE = 'screens/couponInfo/unlikeCoupon';

async function loadStore() {
  const { rootStore, server, member } = setUpApp();
  const store = rootStore.screens.storeMyCoupons;
  await store.getScreenData();
  return { store, server, member };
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
  server.replace(GET_DATA, { activatedCoupons: [shopCoupon] });

  await store.openPurchasedCoupon(shopCoupon);
  await store.getScreenData();

  expect(store.selectedActiveCoupon?.activationCode).toBe(activationCode);
});

test('a return loads the first page alone, and leaves further ones in sight for the day', async () => {
  const { store, server } = await loadStore();
  const [newest] = store.activatedCouponsArray;
  if (!newest) throw new Error('The demo member has bought nothing.');
  const make = (couponId: number, minute: number) => ({ ...newest, couponId, used_at: `2026-06-01T12:${minute}:00Z` });
  const [first, second, third, fourth] = [make(1, 40), make(2, 30), make(3, 20), make(4, 10)];
  const ids = () => store.activatedCouponsArray.map(({ couponId }) => couponId);
  const answer = async (activatedCoupons: (typeof newest)[], after?: string) => {
    server.replace(GET_DATA, { activatedCoupons });
    await store.getScreenData(after);
  };
  store.setActivatedCouponsArray([]);
  await answer([first, second, third]);
  await answer([first, second]);
  expect(ids()).toEqual([1, 2]);
  await answer([third, fourth], second.used_at);

  await answer([make(5, 50), first]);
  expect(ids()).toEqual([5, 1, 2, 3, 4]);
  expect(store.paging.onEndReached).toBeDefined();
  // An older one was activated, which brings it to the top.
  await answer([make(4, 55), make(5, 50)]);
  expect(ids()).toEqual([4, 5, 1, 2, 3]);

  await store.openPurchasedCoupon(third);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7 * HOUR_MS);
  await answer([make(4, 55), make(5, 50)]);
  expect(ids()).toEqual([4, 5, 1, 2, 3]);
  clock.mockReturnValue(Date.now() + DAY_MS);
  await answer([make(4, 55), make(5, 50)]);
  clock.mockRestore();
  expect(ids()).toEqual([4, 5]);
  expect(store.selectedActiveCoupon).toEqual(third);
});

test('a further page that failed, or that a return has overtaken, comes with the return', async () => {
  const { store, server, member } = await loadStore();
  const purchases = purchasesOf(member, server.world);
  const [newest] = purchases;
  if (!newest) throw new Error('The demo member has bought nothing.');
  const addOldest = () => {
    const boughtAt = server.world.now().minus({ days: 100 + purchases.length });
    purchases.push(issueCoupon(server.world, newest.offer, boughtAt));
  };
  while (purchases.length < 12) addOldest();
  await store.getScreenData();
  server.fail(GET_DATA);
  await store.getScreenData(store.lastActiveCouponDate);
  expect(store.paging.onRetryMore).toBeDefined();
  server.restore(GET_DATA);
  await store.getScreenData();
  expect(store.activatedCouponsArray).toHaveLength(12);

  addOldest();
  await Promise.all([store.getScreenData(store.lastActiveCouponDate), store.getScreenData(), store.getScreenData()]);
  expect(store.activatedCouponsArray).toHaveLength(13);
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
  server.replace(GET_DATA, { likedCoupons: [{ couponTypeId: 112 }] });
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
