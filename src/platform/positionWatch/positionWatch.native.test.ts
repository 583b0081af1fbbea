import * as Location from 'expo-location';
import { defineTask } from 'expo-task-manager';

jest.mock('@/shell/App', () => ({ App: () => null }));
jest.mock('expo', () => ({ registerRootComponent() {} }));
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  hasStartedLocationUpdatesAsync: async () => true,
  startLocationUpdatesAsync: jest.fn(),
  stopLocationUpdatesAsync: jest.fn(),
}));

test('a watch that outlived the app is stopped at the next start, unless a race takes it over', async () => {
  require('../../../index');
  const [name, task] = jest.mocked(defineTask).mock.calls[0]!;
  const fix = { coords: { latitude: 32, longitude: 34 }, timestamp: 1 };
  const wake = () => task({ data: { locations: [fix] }, error: null, executionInfo: { eventId: '', taskName: name } });

  await wake();
  expect(Location.stopLocationUpdatesAsync).toHaveBeenCalledWith(name);

  const { positionWatch }: typeof import('.') = require('.');
  const onFix = jest.fn(async () => {});
  const stopping = wake();
  await positionWatch.start({ distanceFilter: 50, onFix, onError() {} });
  await stopping;
  expect(Location.stopLocationUpdatesAsync).toHaveBeenCalledTimes(1);
  await wake();
  expect(onFix).toHaveBeenCalledWith(fix);
});
