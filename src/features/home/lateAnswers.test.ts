import { waitFor } from '@testing-library/react-native';
import { when } from 'mobx';
import type { FunctionName } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { afterPurchaseLogic } from '@/features/coupons/purchase/afterPurchaseLogic';
import { toggleWaterCup } from '@/features/health/water/waterState';
import { PersonalDetailsStore } from '@/features/profile/details/PersonalDetailsStore';
import { performDepositStepsFromStepsBuckets as deposit } from '@/features/steps/deposit/performDeposit';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { Edition } from '@/platform/settings/types';
import { onAppResumedLogic } from '@/shell/resume';
import type { RootStore } from '@/shell/RootStore';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { quietHome } from '@test/quietHome';
import { setUpApp } from '@test/setUpApp';
import { openHome, resumeHome } from './store/openHome';
import { HomeTuslanStore } from './tuslan/HomeTuslanStore';

jest.mock('@/navigation/actions');

const UPLOAD = 'screens/home/syncStepsBuckets';

type App = ReturnType<typeof setUpApp>;

const untilCalled = async ({ server }: App, name: FunctionName, times = 1) => {
  while (server.callsTo(name).length < times) await new Promise((resolve) => setTimeout(resolve));
};

async function buy(rootStore: RootStore) {
  afterPurchaseLogic(rootStore, extraOf(await httpCall('screens/couponInfo/purchase', { couponTypeId: 101 })));
}

function saveName({ userInfoStore }: RootStore) {
  const details = new PersonalDetailsStore(userInfoStore);
  details.edit({ name: 'Dana' });
  return details.setPersonalDetails.run();
}

const homes = {
  generic: {
    edition: 'HALVREN',
    call: 'screens/home/getData/v2',
    load: ({ screens }: RootStore) => screens.storeHome.getScreenData(),
  },
  tuslan: {
    edition: 'TUSLAN',
    call: 'screens/homeTuslan/getData',
    load: (rootStore: RootStore) => new HomeTuslanStore(rootStore).getScreenData(),
  },
  corvena: {
    edition: 'CORVENA_ORG',
    call: 'screens/homeCorvenaOrg/getData',
    load: ({ homeCorvenaOrgStore }: RootStore) => homeCorvenaOrgStore.getScreenData(),
  },
  merova: {
    edition: 'MEROVA',
    call: 'screens/homeMerova/getData',
    load: ({ homeMerovaStore }: RootStore) => homeMerovaStore.getScreenData(),
  },
} satisfies Record<string, { edition: Edition; call: FunctionName; load(rootStore: RootStore): Promise<unknown> }>;

const figures = ({ userInfoStore: user, screens: { storeHome }, homeMerovaStore, homeCorvenaOrgStore }: RootStore) => ({
  coins: user.coinsTotal,
  name: user.name,
  daily: storeHome.dailySteps,
  available: storeHome.availableStepsForDeposit,
  coupons: storeHome.activeCouponsArray?.length,
  cups: Object.values(homeMerovaStore.waterCupsState).filter(Boolean).length,
  offered: homeCorvenaOrgStore.conversion.stepsAvailableToConvert,
});

test.each<[keyof typeof homes, string, (rootStore: RootStore) => unknown]>([
  ['generic', 'a deposit', deposit],
  ['generic', 'a purchase', buy],
  ['generic', 'a new name', saveName],
  ['generic', 'synced steps', syncStepsBucketsLogic],
  ['tuslan', 'a deposit', deposit],
  ['tuslan', 'synced steps', syncStepsBucketsLogic],
  ['corvena', 'a swipe', ({ homeCorvenaOrgStore }) => homeCorvenaOrgStore.conversion.convert()],
  ['merova', 'a glass of water', ({ homeMerovaStore }) => toggleWaterCup(homeMerovaStore, 20)],
])('the %s home’s late answer leaves %s alone', async (home, _change, change) => {
  const { edition, call, load } = homes[home];
  const app = setUpApp({ edition });
  const { rootStore, server, phone } = app;
  await load(rootStore);
  const before = figures(rootStore);
  const calls = server.callsTo(call).length;

  const deliver = server.holdAnswer(call);
  const loading = load(rootStore);
  await untilCalled(app, call, calls + 1);
  phone.walk(4000, 60);
  await change(rootStore);
  expect(figures(rootStore)).not.toEqual(before);

  deliver();
  await loading;
  const shown = figures(rootStore);
  expect(shown).not.toEqual(before);
  await load(rootStore);
  expect(shown).toEqual(figures(rootStore));
});

test('an answer that arrives while a change is being sent waits for its end', async () => {
  const app = setUpApp({ edition: 'MEROVA' });
  const { homeMerovaStore: store } = app.rootStore;
  await store.getScreenData();
  const send = app.server.hold('screens/homeMerova/updateCupsOfWater');
  const filling = toggleWaterCup(store, 20);
  const loading = store.getScreenData();
  await untilCalled(app, 'screens/homeMerova/getData', 3);
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.waterCupsState[20]).toBe(true);
  send();
  await Promise.all([filling, loading]);
  expect(figures(app.rootStore).cups).toBe(store.water.todayResult?.cups);
});

test('the late answer of a step sync does not offer deposited steps again', async () => {
  const app = setUpApp({ edition: 'HALVREN' });
  const { rootStore, server, member } = app;
  ledgerOf(member, server.world).availableSteps = 2550;
  await rootStore.screens.storeHome.getScreenData();

  const accept = server.hold('screens/home/deposit');
  const deliver = server.holdAnswer(UPLOAD);
  const depositing = deposit(rootStore);
  const syncing = syncStepsBucketsLogic(rootStore);
  await untilCalled(app, UPLOAD);
  accept();
  await depositing;
  deliver();
  await syncing;
  expect(figures(rootStore)).toMatchObject({ available: 0, coins: member.coinsTotal });
});

test('a resume of the Tuslan home keeps the steps that it has just synced', async () => {
  const app = setUpApp({ edition: 'TUSLAN' });
  const { rootStore, server, phone } = app;
  const home = new HomeTuslanStore(rootStore);
  rootStore.screens.storeHome.mount({ ...quietHome, popups: [], onResume: home.onResume });
  await home.onMount();

  phone.walk(4000, 60);
  const deliver = server.holdAnswer('screens/homeTuslan/getData');
  await onAppResumedLogic(rootStore);
  await untilCalled(app, 'screens/homeTuslan/getData', 2);
  deliver();
  await waitFor(() => expect(home.load.isFetching).toBe(false));
  const shown = figures(rootStore);
  await home.getScreenData();
  expect(shown).toEqual(figures(rootStore));
});

test('coupons do not wait for the steps of a Garmin, and one quiet load brings the coins of a goal that they reach', async () => {
  const { rootStore, member, server } = setUpApp({ edition: 'PENDRIX' });
  const { storeHome } = rootStore.screens;
  const loads = () => server.callsTo('screens/home/getData/v2').length;
  rootStore.userInfoStore.isGarmin = member.info.isGarmin = true;
  const deliver = server.hold('screens/home/syncStepsBucketsForGarmin');
  server.fail('screens/home/getData/v2');
  const opening = openHome(rootStore, storeHome.getScreenData);
  await waitFor(() => expect(storeHome.load.status).toBe('failed'), { timeout: 3000 });
  server.restore('screens/home/getData/v2');
  const retry = openHome(rootStore, storeHome.getScreenData);
  await waitFor(() => expect(figures(rootStore).coupons).toBeGreaterThan(0), { timeout: 3000 });
  await waitFor(() => expect(storeHome.isFetching).toBe(false));

  member.coinsTotal += 5;
  const drawLoadingViews = jest.fn();
  const stop = when(
    () => storeHome.isAwaitingData,
    () => drawLoadingViews(),
  );
  deliver();
  await Promise.all([opening, retry]);
  stop();
  expect(drawLoadingViews).not.toHaveBeenCalled();
  expect([figures(rootStore).coins, loads()]).toEqual([member.coinsTotal, 3]);
});

test('coins of a Garmin’s goal come also if the answer to its sync is lost while the home loads', async () => {
  const app = setUpApp({ edition: 'PENDRIX' });
  const { rootStore, member, server } = app;
  rootStore.userInfoStore.isGarmin = member.info.isGarmin = true;
  server.loseAnswer('screens/home/syncStepsBucketsForGarmin');
  server.delayMs = 1500;
  const opening = openHome(rootStore, rootStore.screens.storeHome.getScreenData);
  await untilCalled(app, 'screens/home/getData/v2');
  await new Promise((resolve) => setTimeout(resolve));
  server.delayMs = 0;
  member.coinsTotal += 5;
  await opening;
  expect(figures(rootStore).coins).toBe(member.coinsTotal);
});

test('steps that reach the daily goal while the app was away bring its coins', async () => {
  const { rootStore, member, phone } = setUpApp({ edition: 'PENDRIX' });
  await openHome(rootStore, rootStore.screens.storeHome.getScreenData);
  phone.walk(9000, 60);
  await resumeHome(rootStore);
  expect(rootStore.userInfoStore.coinsTotal).toBe(member.coinsTotal);
});

test('on a resume the home loads afresh, unless a load is under way', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const { getScreenData } = rootStore.screens.storeHome;
  await Promise.all([openHome(rootStore, getScreenData), resumeHome(rootStore)]);
  expect(server.callsTo('screens/home/getData/v2')).toHaveLength(1);
  await resumeHome(rootStore);
  expect(server.callsTo('screens/home/getData/v2')).toHaveLength(2);
});

test('on a resume the home asks for the steps that the answer of the sync leaves out', async () => {
  const { rootStore, server, phone } = setUpApp({ edition: 'HALVREN' });
  server.amend(UPLOAD, (answer) => Object.assign(answer ?? {}, { availableStepsForDeposit: null }));
  await openHome(rootStore, rootStore.screens.storeHome.getScreenData);
  await deposit(rootStore);
  phone.walk(400);
  await resumeHome(rootStore);
  expect(figures(rootStore).available).toBe(400);
});
