/*
 * Checks when pressing the final start button really starts a heat and moves to the count-in. The
 * tests build the app around a simulated server and phone, run the store's startupRace directly,
 * and then look at the navigation, the calls that reached the server and the alerts on the phone.
 */
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { NativeService } from '@/platform/nativeService';
import { stepRecording } from '@/platform/nativeService/stepRecording';
import type { PhoneChanges } from '@/platform/simulator/types';
import { enterRace } from '@devserver/features/races/demoEntries';
import { setUpApp } from '@test/setUpApp';
import { StoreRaceStartupFinal } from './StoreRaceStartupFinal';

// Jest's automock turns navigate into a recorder, so the tests can assert on it without a
// navigator.
jest.mock('@/navigation/actions');

// The two failures differ in what the server did. With fail and 'drop' the heat has not started,
// so the user stays; with loseAnswer it has started and only the reply is missing, so the user
// must go on. The order matters, as the first assertion needs navigate still uncalled.
test('a heat whose start got no answer goes on, and one that did not start does not', async () => {
  const { server, member } = setUpApp({ edition: 'HALVREN' });
  // Each press builds a new store, so nothing kept in one attempt's instance can influence the
  // next.
  const press = () => new StoreRaceStartupFinal().startupRace.run({ raceId: 7, heatGoal: 5000 });
  enterRace(server.world, member, 'registered');
  server.fail('screens/startupRace', 'drop');
  await press();
  expect(navigate).not.toHaveBeenCalled();

  server.loseAnswer('screens/startupRace');
  await press();
  expect(navigate).toHaveBeenCalledWith(routes.RACE_STARTUP_ANIMATION, { raceId: 7, heatGoal: 5000 });
});

test('no heat starts on a phone that fails to record its steps', async () => {
  const { server } = setUpApp({ edition: 'HALVREN', phone: { permissions: { steps: 'granted' } } });
  await NativeService.unregisterSensorWhenUserLogout();
  // Only the first subscription is rejected. The second press therefore gets through, which shows
  // that one failed attempt does not block a later one.
  jest.spyOn(stepRecording, 'subscribe').mockRejectedValueOnce(new Error('Play services are busy'));
  const press = () => new StoreRaceStartupFinal().startupRace.run({ raceId: 7, heatGoal: 5000 });
  await press();
  expect(server.callsTo('screens/startupRace')).toEqual([]);
  await press();
  expect(server.callsTo('screens/startupRace')).toHaveLength(1);
});

/** A watch's steps come through Health Connect, which cannot be read while the phone is in a pocket. */
const WATCH = {
  permissions: { healthConnectSteps: 'granted' },
  watchSteps: [{ start: Date.now() - 3_600_000, end: Date.now() - 3_000_000, value: 900 }],
} satisfies PhoneChanges;

// A row holds the name for the title, the changes to the phone, the expected number of start calls
// and the expected alerts. The watch row has 900 steps recorded between 60 and 50 minutes ago, and
// still must not start, because the phone lacks a sensor.
test.each<[string, PhoneChanges, number, string[]]>([
  ['counts steps', {}, 1, []],
  ['blocks them', { permissions: { steps: 'denied' } }, 0, [expect.stringContaining('physical activity')]],
  ['has no step sensor', { hasStepSensor: false }, 0, [expect.stringContaining('no step counter')]],
  ['has a watch alone', { hasStepSensor: false, ...WATCH }, 0, [expect.stringContaining('no step counter')]],
  // The alert about the update belongs to the app's root.
  ['has no source of steps', { hasCurrentPlayServices: false, hasHealthConnect: false }, 0, []],
])('on an Android phone that %s', async (_name, phone, starts, dialogs) => {
  const app = setUpApp({ edition: 'HALVREN', phone });
  await new StoreRaceStartupFinal().startupRace.run({ raceId: 7, heatGoal: 5000 });
  expect(app.server.callsTo('screens/startupRace')).toHaveLength(starts);
  // The whole list is compared, so an empty array also proves that no alert appeared.
  expect(app.phone.read().activity.map(({ detail }) => detail)).toEqual(dialogs);
});
