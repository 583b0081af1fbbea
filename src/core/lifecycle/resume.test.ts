import { waitFor } from '@testing-library/react-native';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { onAppResumedLogic } from './resume';

const STEPS = [
  'syncFitnessData',
  'reloadHome',
  'getCurrentLocation',
  'updateHomeScreenData',
  'syncStepsBuckets',
  'refreshRunningGroup',
] as const;

function setUp(edition: Edition, isSyncV3: boolean, failing?: (typeof STEPS)[number]) {
  const { rootStore, server } = setUpApp({ edition });
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) => {
    if (syncStepsBucketParams) syncStepsBucketParams.featureFlags = isSyncV3 ? ['isSyncV3'] : [];
  });
  const ran: string[] = [];
  for (const step of STEPS) {
    rootStore.lifecycleHooks[step] = async () => {
      ran.push(step);
      if (step === failing) throw new Error('failed on purpose');
    };
  }
  return { rootStore, server, ran };
}

test.each<[Edition, boolean, string[]]>([
  ['PENDRIX', true, ['syncFitnessData', 'reloadHome', 'getCurrentLocation', 'refreshRunningGroup']],
  ['CORVENA_ORG', true, ['syncFitnessData', 'reloadHome', 'getCurrentLocation']],
  ['HALVREN', false, ['updateHomeScreenData', 'syncStepsBuckets', 'refreshRunningGroup']],
  ['MEROVA', false, ['updateHomeScreenData']],
])('a resume of %s, with the newer sync %s, runs %j', async (edition, isSyncV3, steps) => {
  const { rootStore, server, ran } = setUp(edition, isSyncV3);
  await onAppResumedLogic(rootStore);

  await waitFor(() => expect(server.callsTo('getDataOnAppResume')).toHaveLength(1));
  expect(ran).toEqual(steps);
  expect(server.callsTo('addAnalyticsEvent').map(({ eventName }) => eventName)).toEqual(isSyncV3 ? [] : ['app_opened']);
});

test('a failed step ends the newer path, but not the older', async () => {
  const newer = setUp('PENDRIX', true, 'syncFitnessData');
  await expect(onAppResumedLogic(newer.rootStore)).rejects.toThrow('failed on purpose');
  expect(newer.ran).toEqual(['syncFitnessData']);

  const older = setUp('PENDRIX', false, 'updateHomeScreenData');
  await onAppResumedLogic(older.rootStore);
  expect(older.ran).toEqual(['updateHomeScreenData', 'syncStepsBuckets', 'refreshRunningGroup']);
});
