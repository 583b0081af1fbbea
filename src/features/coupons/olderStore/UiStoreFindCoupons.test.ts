import { setUpApp } from '@test/setUpApp';
import { LOCATION_FILTER_NEAR_ME } from './filters';

const GET_DATA = 'screens/findCoupons/getData';

test('after a failure the choices fit the lists again, but the auctions stay chosen', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData({ selectedLocation: LOCATION_FILTER_NEAR_ME });
  expect(server.callsTo(GET_DATA)).toEqual([{ categoryId: 'all', sortBy: 0, cityName: null }]);
  server.fail(GET_DATA);

  await store.getScreenData({ selectedCategoryId: 1, selectedSort: 6 });
  expect([store.selectedCategoryId, store.selectedSort, store.businesses.length]).toEqual(['all', 0, 12]);

  await store.getScreenData({ selectedCategoryId: 'auctions' });
  expect(store.isAuctionsSelected).toBe(true);
});

test('missing lists count as empty', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  server.replace(GET_DATA, {});
  await store.getScreenData();
  expect([store.businesses, store.categories, store.list.couponTypes]).toEqual([[], [], []]);
});
