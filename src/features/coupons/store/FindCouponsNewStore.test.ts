import { when } from 'mobx';
import { MINUTE_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { getStripElements } from '../categories/stripElements';
import { FindCouponsNewStore } from './FindCouponsNewStore';

jest.mock('@/core/toast/showToast');
afterEach(() => jest.restoreAllMocks());

const GET_DATA = 'screens/findCouponsNew/getData';
const FOOD = 1;

async function openStore(edition: Edition = 'PENDRIX') {
  const { rootStore, server } = setUpApp({ edition });
  const store = new FindCouponsNewStore(rootStore);
  await store.getScreenData();
  const lastCall = () => server.callsTo(GET_DATA).at(-1);
  const ids = () => store.couponTypes.map(({ couponTypeId }) => couponTypeId);
  return { store, server, lastCall, ids };
}

test('a page adds only what is new, and two list ends ask for it once', async () => {
  const { store, server, ids } = await openStore();
  const firstPage = ids();
  server.replace(GET_DATA, { couponTypes: [{ couponTypeId: 103 }, { couponTypeId: 900 }] });

  await Promise.all([store.list.loadMore(), store.list.loadMore()]);

  expect(ids()).toEqual([...firstPage, 900]);
  expect(server.callsTo(GET_DATA).map(({ offset }) => offset)).toEqual([undefined, 10]);
});

test('a sort starts the pages over and goes with each, and a failed page is asked for again on a return', async () => {
  const { store, server, lastCall } = await openStore();
  await store.list.loadMore();
  await store.getScreenData(undefined, 6);
  expect(store.sort.isSortedCoupons).toBe(true);

  server.fail(GET_DATA);
  await store.list.loadMore();
  server.restore(GET_DATA);
  expect(store.list.paging.onRetryMore).toBeDefined();
  store.catchUp();
  await when(() => !store.list.paging.isLoadingMore);

  expect(lastCall()).toMatchObject({ offset: 10, sortOptionId: 6, shouldOpenDefaultCategory: false });
  const prices = store.couponTypes.map(({ coins = 0 }) => coins);
  expect(prices).toHaveLength(20);
  expect(prices).toEqual([...prices].sort((first, second) => first - second));

  await store.setSelectedCategoryId(FOOD);
  expect(store.sort.isSortedCoupons).toBe(false);
});

test('a failed category or sort leaves the list, its category and its dot as they were', async () => {
  const { store, server, ids } = await openStore();
  const before = ids();
  server.fail(GET_DATA);

  const pressed = store.setSelectedCategoryId(FOOD);
  // The categories stay in sight, for whoever chooses another meanwhile.
  expect([store.selectedCategoryId, store.list.status, store.isFetching]).toEqual([FOOD, 'loading', false]);
  await pressed;
  const sorted = store.getScreenData(undefined, 3);
  expect(store.isFetching).toBe(true);
  await sorted;

  expect([store.selectedCategoryId, store.list.status, store.sort.isSortedCoupons]).toEqual(['all', 'ready', false]);
  expect(ids()).toEqual(before);
  expect(showToast).toHaveBeenCalledTimes(2);
});

test('a store that is returned to loads anew without a word, and keeps its category, its sort and the user’s place', async () => {
  const { store, server, lastCall, ids } = await openStore();
  await store.setSelectedCategoryId(FOOD);
  await store.getScreenData(undefined, 6);
  server.replace(GET_DATA, { couponTypes: [] });
  await store.list.loadMore();
  const calls = () => server.callsTo(GET_DATA).length;
  const before = calls();
  store.catchUp();
  expect(calls()).toBe(before);

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * MINUTE_MS);
  server.replace(GET_DATA, { couponTypes: [{ couponTypeId: 900 }], categoryId: FOOD });
  store.catchUp();
  expect(store.list.status).toBe('ready');
  await when(() => !store.list.isFetching);
  expect([ids(), store.selectedCategoryId, store.sort.sortOptionId]).toEqual([[900], FOOD, 6]);
  expect(lastCall()).toMatchObject({ categoryId: FOOD, sortOptionId: 6 });

  server.replace(GET_DATA, { couponTypes: [{ couponTypeId: 901 }] });
  await store.list.loadMore();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * MINUTE_MS);
  const paged = calls();
  store.catchUp();
  expect(calls()).toBe(paged);
});

test('whoever is elsewhere gets the distances from there, and finds each row in its place', async () => {
  const { store, server, ids } = await openStore();
  const { list, rootStore } = store;
  const goTo = rootStore.userInfoStore.setLocationCoord;
  const distances = () => list.couponTypes.map(({ distance }) => distance);
  goTo(32.08, 34.78);
  await store.getScreenData();
  const [before, near] = [ids(), distances()];
  goTo(32.085, 34.78);
  expect(list.isFromElsewhere).toBe(false);

  goTo(32.794, 34.9896);
  expect(list.isFromElsewhere).toBe(true);
  server.fail(GET_DATA);
  list.countFromHere();
  await when(() => !list.isFromElsewhere);
  await new Promise((resolve) => setTimeout(resolve));
  expect(distances()).toEqual(near);

  // The return after a failure, with another order there, and one offer less.
  server.amend(GET_DATA, (answer) => answer.couponTypes?.reverse().pop());
  goTo(32.794, 34.9896);
  list.countFromHere();
  await when(() => distances()[0] === undefined);
  expect(ids()).toEqual(before);
  expect(list.couponTypes.find(({ couponTypeId }) => couponTypeId === 105)?.distance).toBeLessThan(1000);

  await list.loadMore();
  goTo(32.08, 34.78);
  expect(list.isFromElsewhere).toBe(true);
  list.countFromHere();
  await when(() => distances().at(-1) === undefined);
  expect(list.couponTypes.find(({ couponTypeId }) => couponTypeId === 105)?.distance).toBeGreaterThan(1000);
});

test.each(['before', 'after'])(
  'a page that is asked for %s a return comes once the list is up to date',
  async (moment) => {
    const { store, server, ids } = await openStore();
    const first = ids().length;
    if (moment === 'before') void store.list.loadMore();
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * MINUTE_MS);
    store.catchUp();
    if (moment === 'after') void store.list.loadMore();
    expect(store.list.paging.isLoadingMore).toBe(true);
    await when(() => ids().length > first);
    expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ offset: 10 });
  },
);

test('a page and a category that a later category overtook are dropped', async () => {
  const { store, server, ids } = await openStore();
  const release = server.hold(GET_DATA);
  const overtaken = [store.list.loadMore(), store.setSelectedCategoryId(FOOD)];
  await new Promise((resolve) => setTimeout(resolve));
  server.replace(GET_DATA, { couponTypes: [{ couponTypeId: 900 }] });
  await store.setSelectedCategoryId(7);

  release();
  await Promise.all(overtaken);

  expect([store.selectedCategoryId, ids()]).toEqual([7, [900]]);
});

test('an answer without lists or a category empties the store and selects "all"', async () => {
  const { store, server } = await openStore();
  server.replace(GET_DATA, {});
  await store.getScreenData(FOOD);
  expect([store.couponTypes, store.categories, store.selectedCategoryId]).toEqual([[], [], 'all']);
});

test('"segment" marks the category of the organisation', async () => {
  const { store } = await openStore('CORVENA_ORG');
  await store.getScreenData('segment');
  expect(store.activeCategoryId).toBe(1101);
});

test('the Tuslan category asks for the coupons with a money price, and returns to the others without asking', async () => {
  const { store, server, lastCall, ids } = await openStore('TUSLAN');
  const coinsOnly = ids();
  expect(store.selectedCategoryId).toBe(1026);

  await store.togglePriceFilter();
  expect(lastCall()).toMatchObject({
    offset: 0,
    isSegmentCategory: { segmentCatagoryOnlyCostsHealthCoinsSelected: false },
  });
  expect(new Set(store.couponTypes.map(({ priceInCurrency }) => Boolean(priceInCurrency)))).toEqual(new Set([true]));

  await store.togglePriceFilter();
  expect(ids()).toEqual(coinsOnly);
  expect(server.callsTo(GET_DATA)).toHaveLength(2);
});

test.each<[Edition, number | null, unknown[]]>([
  ['PENDRIX', null, ['categories', 'all', 1, 'auctions']],
  ['PENDRIX', 36, ['categories', 'all', 1]],
  ['TUSLAN', 36, ['categories', 'all', 1, 'auctions']],
  ['CORVENA_ORG', 101, ['categories', 'all', 1]],
])('the strip of %s for segment %s', (edition, segmentId, expected) => {
  setUpApp({ edition });
  const strip = getStripElements([{ categoryId: 1, name: 'Food' }], segmentId);
  expect(strip.map(({ categoryId }) => categoryId)).toEqual(expected);
  expect(getStripElements([], segmentId)).toEqual([]);
});
