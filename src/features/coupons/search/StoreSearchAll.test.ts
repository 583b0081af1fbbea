import { when } from 'mobx';
import { MINUTE_MS } from '@/core/time';
import { setUpApp } from '@test/setUpApp';

jest.mock('@/core/toast/showToast');

const SEARCH = 'screens/searchCoupon/search';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('only the last of quickly typed texts is searched, and an emptied text not at all', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeSearchAll;
  jest.useFakeTimers();

  for (const text of ['spa', '']) store.setTextSearch(text);
  await jest.advanceTimersByTimeAsync(1000);
  for (const text of ['c', 'co', 'coffee']) {
    store.setTextSearch(text);
    await jest.advanceTimersByTimeAsync(599);
  }
  expect([store.status, server.callsTo(SEARCH)]).toEqual(['loading', []]);

  await jest.advanceTimersByTimeAsync(1);
  await when(() => store.status === 'ready');
  expect(server.callsTo(SEARCH)).toEqual([{ searchText: 'coffee' }]);
});

test('a new search drops the sort, a failed one keeps only its own text’s results, and a cleared field stays empty', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeSearchAll;
  store.setTextSearch('coffee');
  await store.getDataFreeTextSearch(3);
  expect(store.sort.isSortedCoupons).toBe(true);
  await store.getDataFreeTextSearch();
  expect(store.sort.isSortedCoupons).toBe(false);

  server.fail(SEARCH);
  await store.getDataFreeTextSearch();
  expect(store.searchResults).not.toEqual([]);

  store.setTextSearch('massage');
  await store.getDataFreeTextSearch();
  expect([store.status, store.searchResults]).toEqual(['failed', []]);

  const release = server.hold(SEARCH);
  const late = store.getDataFreeTextSearch();
  store.clearResults();
  release();
  await late;
  expect(store.searchResults).toEqual([]);
});

test('a search counts once, and not again when its results are brought up to date', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeSearchAll;
  const countSearches = () => server.callsTo('addAnalyticsEvent').length;
  store.setTextSearch('coffee');
  server.fail(SEARCH);
  await store.getDataFreeTextSearch();
  expect(countSearches()).toBe(0);
  server.restore(SEARCH);
  store.retry();
  await when(() => store.status === 'ready');
  expect(countSearches()).toBe(1);

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * MINUTE_MS);
  store.list.catchUp();
  await new Promise((resolve) => setTimeout(resolve));
  expect(server.callsTo(SEARCH)).toHaveLength(3);
  expect(countSearches()).toBe(1);
});

test('a client segment searches with its position and without a sort', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const locationCoord = { latitude: 32, longitude: 34.8 };
  rootStore.userInfoStore.locationCoord = locationCoord;
  rootStore.screens.storeSearchAll.setTextSearch('spa');

  await rootStore.screens.storeSearchAll.getDataFreeTextSearch(3);

  expect(server.callsTo('screens/freeTextSearch/getData')).toEqual([{ searchText: 'spa', locationCoord }]);
});
