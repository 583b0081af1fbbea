import { PELVARO_CENTRE } from '@devserver/features/onboarding/places';
import { setUpApp } from '@test/setUpApp';
import type { HomeFields } from '../store/fields/all';
import { checkCityProximity } from './cityProximity';

const ASK = 'screens/home/getIsShowModalCity';

test('whoever comes to the app near a city with a programme is offered it, once, and not by a load of its own', async () => {
  const { rootStore, server, phone } = setUpApp();
  const { storeHome } = rootStore.screens;
  const home = phone.read().position;
  async function load() {
    await storeHome.getScreenData();
    await new Promise((resolve) => setTimeout(resolve));
  }
  await load();
  phone.change({ position: PELVARO_CENTRE });
  await load();
  expect(server.callsTo(ASK)).toEqual([{ locationCoord: home }]);
  for (let visit = 0; visit < 2; visit++) {
    storeHome.welcome();
    await load();
  }

  expect(server.callsTo(ASK)).toEqual([{ locationCoord: home }, { locationCoord: PELVARO_CENTRE }]);
  expect(storeHome).toMatchObject({
    modalCityIsVisible: true,
    modalCitySegmentId: 1,
    modalCitySegmentCityId: 70,
    modalCitySegmentName: 'Pelvaro',
  });
  expect(server.callsTo('addAnalyticsEvent')).toMatchObject([
    { eventName: 'pelvaro_popup_shown', extra: { segmentId: 1 } },
  ]);
});

test.each<['PENDRIX' | 'TUSLAN', Partial<HomeFields>]>([
  ['TUSLAN', {}],
  ['PENDRIX', { cityId: 4000 }],
  ['PENDRIX', { isDontShowPressedForModalCity: true }],
])('the server is not asked about a %s user with %j', async (edition, fields) => {
  const { rootStore, server } = setUpApp({ edition });
  expect(await checkCityProximity(Object.assign(rootStore.screens.storeHome, fields), PELVARO_CENTRE)).toBe(false);
  expect(server.callsTo(ASK)).toEqual([]);
});

test('after a deposit it is offered again, and counts as shown even when the report fails', async () => {
  const { rootStore, server } = setUpApp();
  const { storeHome } = rootStore.screens;
  storeHome.cityPopupShownAt = '2026-01-01T10:00:00Z';
  server.fail('setcitypopupshownat');
  expect(await checkCityProximity(storeHome, PELVARO_CENTRE)).toBe(true);
});
