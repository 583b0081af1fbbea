import { waitFor } from '@testing-library/react-native';
import { when } from 'mobx';
import { getCurrentLocation } from '@/features/home/location/checks';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { onAppResumedLogic } from './resume';

jest.mock('@/features/home/location/checks');
jest.mock('@/features/steps/sync/syncFitnessData');
jest.mock('@/features/steps/sync/syncStepsBucketsLogic');

function setUp(edition: Edition, isSyncV3: boolean) {
  const { rootStore, server } = setUpApp({ edition });
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) => {
    if (syncStepsBucketParams) syncStepsBucketParams.featureFlags = isSyncV3 ? ['isSyncV3'] : [];
  });
  const ran: string[] = [];
  const noting = (step: string) => async () => void ran.push(step);
  jest.mocked(syncFitnessData).mockImplementation(noting('steps'));
  jest.mocked(getCurrentLocation).mockImplementation(noting('position'));
  jest.mocked(syncStepsBucketsLogic).mockImplementation(async () => Boolean(ran.push('older steps')));
  const home = {
    popups: [],
    load: { isOutdated: () => false },
    reload: noting('home'),
    onResume: noting('older home'),
  };
  rootStore.screens.storeHome.mount(home);
  Object.assign(rootStore.screens, { runningGroupStore: { getScreenData: noting('group') } });
  return { rootStore, server, home, ran };
}

test.each<[Edition, boolean, string[]]>([
  ['PENDRIX', true, ['steps', 'home', 'position', 'group']],
  ['CORVENA_ORG', true, ['steps', 'home', 'position']],
  ['MEROVA', true, ['home', 'position']],
  ['HALVREN', false, ['older steps', 'older home', 'group']],
  ['MEROVA', false, ['older home']],
])('a resume of %s, with the newer sync %s, runs %j', async (edition, isSyncV3, steps) => {
  const { rootStore, server, ran } = setUp(edition, isSyncV3);
  await onAppResumedLogic(rootStore);

  await waitFor(() => expect(server.callsTo('getDataOnAppResume')).toHaveLength(1));
  expect(ran).toEqual(steps);
  expect(server.callsTo('addAnalyticsEvent').map(({ eventName }) => eventName)).toEqual(isSyncV3 ? [] : ['app_opened']);
});

test('a failed step ends the newer path, but not the older', async () => {
  const newer = setUp('PENDRIX', true);
  jest.mocked(syncFitnessData).mockRejectedValue(new Error('failed on purpose'));
  await expect(onAppResumedLogic(newer.rootStore)).rejects.toThrow('failed on purpose');
  expect(newer.ran).toEqual([]);

  const older = setUp('PENDRIX', false);
  older.home.onResume = () => Promise.reject(new Error('failed on purpose'));
  await onAppResumedLogic(older.rootStore);
  expect(older.ran).toEqual(['older steps', 'group']);
});

test('a return to a home that is shown draws no loading views over it', async () => {
  const { rootStore, server, home } = setUp('PENDRIX', true);
  const { storeHome } = rootStore.screens;
  storeHome.mount({ ...home, reload: storeHome.getScreenData });
  await storeHome.getScreenData();
  const drawLoadingViews = jest.fn();
  const stop = when(
    () => storeHome.isAwaitingData,
    () => drawLoadingViews(),
  );
  await onAppResumedLogic(rootStore);
  stop();
  expect(server.callsTo('screens/home/getData/v2')).toHaveLength(2);
  expect(drawLoadingViews).not.toHaveBeenCalled();
});
