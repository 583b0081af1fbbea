/*
 * Checks which watch is chosen and how its sync is worded, by running getSmartWatch and
 * getLastSync over a table of user fields with the clock held still.
 */
import { MINUTE_MS } from '@/core/time';
import { NOW, setClock, setUpMerova } from '@test/setUpMerova';
import { getLastSync, getSmartWatch } from './lastWatchSync';

/**
 * With the clock two minutes past NOW this is 122 minutes ago, which reads as 2 hours.
 */
const EARLIER = NOW - 120 * MINUTE_MS;

test.each([
  [{}, undefined],
  [{ lastSyncWithAmazfit: NOW, featureFlags: {} }, undefined],
  [{ lastSyncWithGarmin: EARLIER, lastSyncWithAppleWatch: EARLIER }, 'Your Apple Watch synced 2 hours ago'],
  [{ lastSyncWithGarmin: NOW - 2 * MINUTE_MS }, 'Your Garmin synced 4 minutes ago'],
  [{ lastSyncWithGarmin: NOW + MINUTE_MS }, 'Your Garmin is up to date'],
  [{ lastSyncWithAmazfit: NOW + 90 * MINUTE_MS }, 'Your Amazfit is up to date'],
  [{ lastSyncWithPolar: EARLIER, lastSyncWithPolarHeartRate: EARLIER }, 'Steps from your Polar synced 2 hours ago'],
  [{ lastSyncWithMiFit: EARLIER, lastSyncWithGoogleFitHeartRate: NOW }, 'Heart rate from your Mi synced 2 hours ago'],
  [{ lastSyncWithMiFit: EARLIER, featureFlags: {} }, 'Your Mi synced 2 hours ago'],
])('two minutes past the hour, %j reads "%s"', (fields, text) => {
  const { user } = setUpMerova();
  // A sync at NOW + 1 minute falls in the current quarter hour and is up to date; one at NOW - 2
  // minutes is not, and reads as 4 minutes ago.
  setClock(NOW + 2 * MINUTE_MS);
  const watch = getSmartWatch(Object.assign(user, fields));
  expect(watch && getLastSync(user, watch)).toBe(text);
});
