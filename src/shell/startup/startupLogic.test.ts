import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { openHome } from '@/features/home/store/openHome';
import { navigate, reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { startupLogic } from './startupLogic';

jest.mock('@/navigation/actions');

const opened = () => [...jest.mocked(reset).mock.calls, ...jest.mocked(navigate).mock.calls].map(([route]) => route);

test.each<[Edition, string | null, string[]]>([
  ['PENDRIX', null, [routes.LOGIN_OR_REGISTER]],
  ['PENDRIX', 'utm_source=poster', [routes.LOGIN_OR_REGISTER]],
  ['KESTRANE', '1010', [routes.LOGIN_OR_REGISTER, routes.ORG_LOGIN]],
  ['HALVREN', '1717', [routes.LOGIN_HALVREN]],
  ['MEROVA', '2424', [routes.LANDING_MEROVA]],
  ['TUSLAN', '3636', [routes.LOGIN_TUSLAN]],
  ['CORVENA_ORG', null, [routes.REGISTER_CORVENA_ORG_STEP_1]],
  ['SORVIK_LIFE', '12ab', [routes.SORVIK_LANDING_SCREEN]],
])('a new user of %s with the referrer %s gets %j', async (edition, installReferrer, expected) => {
  const { rootStore } = setUpApp({ edition, user: 'none', phone: { installReferrer } });
  await startupLogic(rootStore);
  expect(opened()).toEqual(expected);
});

test('a phone that cannot tell its install referrer still gets the entry screen', async () => {
  const { rootStore } = setUpApp({ user: 'none' });
  jest.spyOn(device, 'getInstallReferrer').mockRejectedValueOnce(new Error('The store is not installed'));
  await startupLogic(rootStore);
  expect(opened()).toEqual([routes.LOGIN_OR_REGISTER]);
});

test.each([
  ['2001', { segmentId: 201, isEmployeeNumber: true }],
  ['999', {}],
])(
  "the referrer %s is reported and looked up once, and opens the organisation's login with %j",
  async (code, found) => {
    const { rootStore, server } = setUpApp({ user: 'none', phone: { installReferrer: code } });
    await startupLogic(rootStore);
    const orgLoginInfo = expect.objectContaining({ organizationCode: code, ...found });
    expect(navigate).toHaveBeenCalledWith(routes.ORG_LOGIN, { orgLoginInfo });
    expect(server.callsTo('addAnalyticsEvent')).toMatchObject([{ extra: { referrer: code } }]);
  },
);

test.each<[Edition, 'granted' | 'ask', boolean, string]>([
  ['PENDRIX', 'ask', true, routes.BOTTOM_TAB_HOME],
  ['MEROVA', 'ask', true, routes.LOADING_SCREEN],
  ['MEROVA', 'ask', false, routes.BOTTOM_TAB_HOME],
  ['CORVENA_ORG', 'ask', false, routes.ALLOW_PERMISSIONS_NEW],
  ['CORVENA_ORG', 'granted', false, routes.BOTTOM_TAB_HOME],
])('a member of %s (steps %s, loading screen %s) gets %s', async (edition, steps, isLoadingScreen, route) => {
  const { rootStore } = setUpApp({ edition, phone: { permissions: { steps } } });
  rootStore.userInfoStore.appStartData = { isLoadingScreen };
  await startupLogic(rootStore);
  expect(opened()).toEqual([route]);
});

test('the first install time is stored once', async () => {
  const { rootStore } = setUpApp();
  await startupLogic(rootStore);
  expect((await getObjectByKey(storageKeys.USER_INFO))?.firstInstallTime).toMatch(/\.\d{3}Z$/);

  rootStore.userInfoStore.setFirstInstallTime('2024-01-31T09:15:00.000Z');
  await startupLogic(rootStore);
  expect(rootStore.userInfoStore.firstInstallTime).toBe('2024-01-31T09:15:00.000Z');
});

test.each(['PENDRIX', 'CORVENA_ORG'] as const)(
  '%s begins to sync before its home is drawn, and the home loads after that sync',
  async (edition) => {
    const { rootStore, server } = setUpApp({ edition });
    const uploads = () => server.callsTo('screens/home/syncStepsBuckets').length;
    await startupLogic(rootStore);
    expect(server.callsTo('screens/home/getSyncStepsBucketParams')).toHaveLength(1);

    const load = jest.fn(async () => expect(uploads()).toBe(1));
    await openHome(rootStore, load);
    expect(load).toHaveBeenCalled();
    expect(uploads()).toBe(1);
  },
);
