/*
 * Checks `StoreCouponTypes` against the test server: which page and sort each request carries, and
 * which rows survive a failed opening.
 */
import { setUpApp } from '@test/setUpApp';

const GET_DATA = 'screens/couponTypes/getData';

// Choosing a sort starts again from the first page, whose number is null. The empty third page
// adds no rows, so the 20 are those of the two pages before it.
test('a sorted list grows page by page, and its sort stays for the next opening', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeCouponTypes;
  await store.getCouponTypes({});
  await store.list.loadMore();
  await store.list.load({ sortOptionId: 3 });
  await store.list.loadMore();
  server.replace(GET_DATA, { couponTypes: [] });
  await store.list.loadMore();

  expect(store.list.couponTypes).toHaveLength(20);
  await store.getCouponTypes({ businessId: 1 });
  expect(server.callsTo(GET_DATA).map(({ pageNumber, sortOptionId }) => [pageNumber, sortOptionId])).toEqual([
    [null, 0],
    [1, 0],
    [null, 3],
    [1, 3],
    [2, 3],
    [null, 3],
  ]);
});

// Both cases first load business 1. Asking for it again keeps the rows and the "ready" status
// despite the failure; asking for business 2 clears them first, so the failure shows.
test.each([
  ['the same business keeps its rows', 1, 'ready', 4],
  ['another business shows none of them', 2, 'failed', 0],
])('after a failed opening, %s', async (_case, businessId, status, rows) => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeCouponTypes;
  await store.getCouponTypes({ businessId: 1 });
  server.fail(GET_DATA);

  await store.getCouponTypes({ businessId });

  expect([store.list.status, store.list.couponTypes.length]).toEqual([status, rows]);
});
