/*
 * Checks the Polar status and the any-watch answer side by side, since the two follow different
 * rules for the same user.
 */
import { DAY_MS } from '@/core/time';
import { NOW, setUpMerova } from '@test/setUpMerova';
import { getIsSmartWatchConnected, getSmartWatchConnectedStatus } from './connectionStatus';

const WEEK_AGO = NOW - 7 * DAY_MS;

// A sync exactly a week old is out, one a millisecond younger is in. Xiaomi counts as connected
// even without the heart-rate permission, Polar does not, and without the `isV16Tester` flag not
// even Garmin counts.
test.each([
  [{ lastSyncWithPolar: WEEK_AGO }, 'disconnected', false],
  [{ lastSyncWithPolar: WEEK_AGO + 1, isHasHeartRatePermission: true }, 'connected', true],
  [{ lastSyncPolarStepsDate: NOW }, 'heartRateUnavailable', false],
  [{ isSmartWatch: { Polar: NOW }, isSmartWatchFeatureFlag: true }, 'pending', false],
  [{ lastSyncWithMiFit: NOW }, 'disconnected', true],
  [{ isGarmin: true, featureFlags: {} }, 'disconnected', false],
])('with %j a Polar watch is %s, and any watch connected is %s', (fields, status, isAnyConnected) => {
  const { user, rootStore } = setUpMerova();
  Object.assign(user, { isHasHeartRatePermission: false }, fields);
  expect(getSmartWatchConnectedStatus('Polar', user)).toBe(status);
  expect(getIsSmartWatchConnected(rootStore)).toBe(isAnyConnected);
});
