import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { locationService } from '.';
import { positionErrorCodes } from './types';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  requestForegroundPermissionsAsync: async () => ({ granted: false, status: 'denied', canAskAgain: false }),
  getProviderStatusAsync: async () => ({ networkAvailable: false }),
  hasServicesEnabledAsync: async () => false,
  getCurrentPositionAsync: jest.fn(() => Promise.reject(new Error('Location is off'))),
}));

test('with location switched off every read fails, and Android offers to switch it on only once', async () => {
  const isAndroid = Platform.OS === 'android';
  const code = isAndroid ? positionErrorCodes.settingsNotSatisfied : positionErrorCodes.unavailable;
  for (const showLocationDialog of [false, undefined, undefined]) {
    const read = locationService.getCurrentPosition({ timeout: 5000, showLocationDialog });
    await expect(read).rejects.toMatchObject({ code });
  }

  const { calls } = jest.mocked(Location.getCurrentPositionAsync).mock;
  expect(calls.map(([options]) => options?.mayShowUserSettingsDialog)).toEqual([false, isAndroid, false]);
});

test('a first question without an answer is no refusal for good', async () => {
  const known = jest.mocked(Location.getForegroundPermissionsAsync);
  known.mockResolvedValueOnce({ status: 'undetermined' } as Location.LocationPermissionResponse);
  expect(await locationService.requestPermission()).toBe('denied');
  known.mockResolvedValueOnce({ status: 'denied', canAskAgain: false } as Location.LocationPermissionResponse);
  expect(await locationService.requestPermission()).toBe('blocked');
});
