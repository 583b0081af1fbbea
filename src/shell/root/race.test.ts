import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { isHomeMounted, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { navigateToRaceScreen, stopDuringRaceServiceAndSaveDate } from './race';

jest.mock('@/navigation/actions');
afterEach(() => jest.useRealTimers());

test.each<[Edition, boolean, string[][]]>([
  ['HALVREN', true, [[routes.DURING_RACE]]],
  ['HALVREN', false, []],
  ['PENDRIX', true, []],
])('a race in progress in %s (home open: %s) opens %j after three seconds', (edition, isHomeOpen, calls) => {
  setUpApp({ edition });
  jest.useFakeTimers();
  jest.mocked(isHomeMounted).mockReturnValue(isHomeOpen);

  navigateToRaceScreen({ inRaceProgress: true });
  jest.advanceTimersByTime(2999);
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(jest.mocked(navigate).mock.calls).toEqual(calls);
});

test.each([
  ['android', true, true],
  ['android', false, false],
  ['ios', true, false],
] as const)('closing on %s (service running: %s) stores a stop date: %s', async (os, isRunning, isStored) => {
  const { rootStore } = setUpApp({ edition: 'HALVREN', phone: { os } });
  rootStore.lifecycleHooks.stopRaceService = () => isRunning;
  await stopDuringRaceServiceAndSaveDate(rootStore);
  expect(Boolean((await getObjectByKey(storageKeys.USER_INFO))?.lastServiceStoppedDate)).toBe(isStored);
});
