import { when } from 'mobx';
import { MINUTE_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { locationService } from '@/platform/location';
import { setUpApp } from '@test/setUpApp';
import {
  FIND_COUPONS_SORT_DISTANCE,
  FIND_COUPONS_SORT_NEW_TO_OLD,
  FIND_COUPONS_SORT_SCORE,
  LOCATION_FILTER_NEAR_ME,
  LOCATION_FILTER_NONE,
} from './filters';

jest.mock('@/core/toast/showToast');

const GET_DATA = 'screens/findCoupons/getData';
const HAIFA = { latitude: 32.794, longitude: 34.9896 };

test('near me is the nearest first, and ends with another sort or place', async () => {
  const { rootStore, server, phone } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData();
  rootStore.userInfoStore.locationCoord = undefined;
  phone.change({ permissions: { location: 'denied' } });
  await store.showNearMe();
  expect(store.selectedLocation).toBe(LOCATION_FILTER_NONE);

  rootStore.userInfoStore.setLocationCoord(32, 34.8);
  await store.showNearMe();
  expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ sortBy: FIND_COUPONS_SORT_DISTANCE, cityName: null });
  const distances = store.list.couponTypes.flatMap(({ distance }) => distance ?? []);
  expect(distances).toEqual([...distances].sort((first, second) => first - second));

  await store.getScreenData({ selectedSort: FIND_COUPONS_SORT_NEW_TO_OLD });
  expect(store.selectedLocation).toBe(LOCATION_FILTER_NONE);
  await store.showNearMe();
  await store.getScreenData({ selectedLocation: LOCATION_FILTER_NONE });
  expect(store.selectedSort).toBe(FIND_COUPONS_SORT_SCORE);
});

test('near me looks for the user first, also when a place is known, and gives way to another choice meanwhile', async () => {
  const { rootStore, server, phone } = setUpApp({ edition: 'HALVREN' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData();
  const read = jest.spyOn(locationService, 'getCurrentPosition');
  rootStore.userInfoStore.setLocationCoord(32.08, 34.78);
  phone.change({ position: HAIFA });
  const found = store.showNearMe();
  expect([store.status, store.selectedLocation]).toEqual(['loading', LOCATION_FILTER_NEAR_ME]);
  await found;
  expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ locationCoord: HAIFA });
  // The phone may answer an older question with where it was an hour ago.
  expect(read.mock.lastCall?.[0].maximumAge).toBeLessThan(MINUTE_MS);
  expect(showToast).not.toHaveBeenCalled();

  phone.change({ isLocationOn: false });
  await store.showNearMe();
  expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/last known place/), undefined, true);

  phone.change({ isLocationOn: true });
  rootStore.userInfoStore.setLocationCoord(32.08, 34.78);
  read.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 500, { coords: HAIFA })));
  const late = store.showNearMe();
  await store.getScreenData({ selectedLocation: LOCATION_FILTER_NONE });
  expect([store.selectedLocation, store.selectedSort, store.status]).toEqual([
    LOCATION_FILTER_NONE,
    FIND_COUPONS_SORT_SCORE,
    'ready',
  ]);
  // Pressed again before the phone has answered, and while other offers are on their way.
  const earlier = store.getScreenData();
  await store.showNearMe();
  await earlier;
  expect([store.selectedLocation, store.status]).toEqual([LOCATION_FILTER_NEAR_ME, 'loading']);
  await late;
  expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ locationCoord: HAIFA });
});

test('whoever chose a category while the phone looked for them in vain sees it without near me', async () => {
  const { rootStore, server } = setUpApp({ edition: 'KESTRANE' });
  const store = rootStore.screens.storeFindCoupons;
  await store.getScreenData();
  rootStore.userInfoStore.locationCoord = undefined;
  jest
    .spyOn(locationService, 'getCurrentPosition')
    .mockReturnValueOnce(new Promise((_resolve, reject) => setTimeout(reject, 500)));
  const search = store.showNearMe();
  await store.getScreenData({ selectedCategoryId: 1 });
  await search;
  await when(() => !store.list.isFetching);
  expect([store.selectedCategoryId, store.selectedLocation, store.selectedSort]).toEqual([1, LOCATION_FILTER_NONE, 0]);
  expect(server.callsTo(GET_DATA).at(-1)).toMatchObject({ categoryId: 1, sortBy: FIND_COUPONS_SORT_SCORE });
});

test('the nearest offers begin anew for whoever is elsewhere, behind the loading view', async () => {
  const { rootStore } = setUpApp({ edition: 'HALVREN' });
  const { list, getScreenData } = rootStore.screens.storeFindCoupons;
  rootStore.userInfoStore.setLocationCoord(32.08, 34.78);
  await getScreenData({ selectedSort: FIND_COUPONS_SORT_DISTANCE });
  rootStore.userInfoStore.setLocationCoord(HAIFA.latitude, HAIFA.longitude);
  list.countFromHere();
  expect(list.status).toBe('loading');
  await when(() => !list.isFetching);
  expect(list.couponTypes[0]?.distance).toBeLessThan(1000);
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
