import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { locationService } from '.';
import { positionErrorCodes } from './types';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: false, status: 'denied', canAskAgain: false })),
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
  const blocked = { status: 'denied', canAskAgain: false } as Location.LocationPermissionResponse;
  known.mockResolvedValueOnce(blocked);
  expect(await locationService.requestPermission()).toBe('blocked');

  // Closed once more: the phone took its time, so it has asked.
  const now = Date.now();
  jest.mocked(Location.requestForegroundPermissionsAsync).mockImplementationOnce(async () => {
    jest.spyOn(Date, 'now').mockReturnValue(now + 3000);
    return blocked;
  });
  known.mockResolvedValueOnce(blocked);
  expect(await locationService.requestPermission()).toBe('denied');
});

test('whoever has granted all is not sent out of the app to grant it again', async () => {
  const known = jest.mocked(Location.getForegroundPermissionsAsync);
  const request = jest.mocked(Location.requestForegroundPermissionsAsync).mockClear();
  const grant = (accuracy: string) => ({ granted: true, android: { accuracy } }) as Location.LocationPermissionResponse;
  known.mockResolvedValueOnce(grant('fine'));
  expect(await locationService.requestPermission()).toBe('granted');
  expect(request).not.toHaveBeenCalled();
  known.mockResolvedValueOnce(grant('coarse'));
  await locationService.requestPermission();
  expect(request).toHaveBeenCalled();
});
