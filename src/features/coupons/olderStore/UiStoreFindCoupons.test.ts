import { setUpApp } from '@test/setUpApp';
import {
  FIND_COUPONS_SORT_DISTANCE,
  FIND_COUPONS_SORT_NEW_TO_OLD,
  FIND_COUPONS_SORT_SCORE,
  LOCATION_FILTER_NONE,
} from './filters';

jest.mock('@/core/toast/showToast');

const GET_DATA = 'screens/findCoupons/getData';

test('near me is the nearest first, and ends with another sort or place', async () => {
  const { rootStore, server, phone } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData();
  rootStore.userInfoStore.locationCoord = undefined;
  phone.change({ permissions: { location: 'denied' } });
  await store.showNearMe.run();
  expect(store.selectedLocation).toBe(LOCATION_FILTER_NONE);

  rootStore.userInfoStore.setLocationCoord(32, 34.8);
  await store.showNearMe.run();
  expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ sortBy: FIND_COUPONS_SORT_DISTANCE, cityName: null });
  const distances = store.list.couponTypes.flatMap(({ distance }) => distance ?? []);
  expect(distances).toEqual([...distances].sort((first, second) => first - second));

  await store.getScreenData({ selectedSort: FIND_COUPONS_SORT_NEW_TO_OLD });
  expect(store.selectedLocation).toBe(LOCATION_FILTER_NONE);
  await store.showNearMe.run();
  await store.getScreenData({ selectedLocation: LOCATION_FILTER_NONE });
  expect(store.selectedSort).toBe(FIND_COUPONS_SORT_SCORE);
});

test('after a failure the choices fit the lists again, but the auctions stay chosen', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData();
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
