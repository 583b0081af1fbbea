import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { navigate, untilHomeMounted } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { navigateToRaceScreen, stopDuringRaceServiceAndSaveDate } from './race';

jest.mock('@/navigation/actions');
afterEach(() => jest.useRealTimers());

test.each<[Edition, string[][]]>([
  ['HALVREN', [[routes.DURING_RACE]]],
  ['PENDRIX', []],
])('a race in progress in %s opens %j after three seconds, and not before the home', async (edition, calls) => {
  setUpApp({ edition });
  jest.useFakeTimers();
  const { promise: mounted, resolve: mountHome } = Promise.withResolvers<void>();
  jest.mocked(untilHomeMounted).mockReturnValue(mounted);

  navigateToRaceScreen({ inRaceProgress: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(navigate).not.toHaveBeenCalled();
  mountHome();
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.mocked(navigate).mock.calls).toEqual(calls);
});

test.each([
  ['android', true, true],
  ['android', false, false],
  ['ios', true, false],
] as const)('closing on %s (service running: %s) stores a stop date: %s', async (os, isRunning, isStored) => {
  const { rootStore } = setUpApp({ edition: 'HALVREN', phone: { os } });
  rootStore.duringRaceStore.backgroundJobIsRunning = isRunning;
  await stopDuringRaceServiceAndSaveDate(rootStore);
  expect(Boolean((await getObjectByKey(storageKeys.USER_INFO))?.lastServiceStoppedDate)).toBe(isStored);
});
