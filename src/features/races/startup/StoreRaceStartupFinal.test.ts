import type { PhoneChanges } from '@/platform/simulator/types';
import { setUpApp } from '@test/setUpApp';
import { StoreRaceStartupFinal } from './StoreRaceStartupFinal';

jest.mock('@/navigation/actions');

test.each<[string, PhoneChanges, number, string[]]>([
  ['counts steps', {}, 1, []],
  ['blocks them', { permissions: { steps: 'denied' } }, 0, [expect.stringContaining('physical activity')]],
  ['has no step sensor', { hasStepSensor: false }, 0, [expect.stringContaining('no step counter')]],
  // The alert about the update belongs to the app's root.
  ['has no source of steps', { hasCurrentPlayServices: false, hasHealthConnect: false }, 0, []],
])('on an Android phone that %s', async (_name, phone, starts, dialogs) => {
  const app = setUpApp({ edition: 'HALVREN', phone });
  await new StoreRaceStartupFinal().startupRace.run({ raceId: 7, heatGoal: 5000 });
  expect(app.server.callsTo('screens/startupRace')).toHaveLength(starts);
  expect(app.phone.read().activity.map(({ detail }) => detail)).toEqual(dialogs);
});
