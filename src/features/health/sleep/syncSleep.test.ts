import { DAY_MS, HOUR_MS } from '@/core/time';
import { NativeService } from '@/platform/nativeService';
import { NOW, setUpMerova } from '@test/setUpMerova';
import { syncSleep } from './syncSleep';

const NOON_TODAY = NOW + HOUR_MS;

test.each([
  ['no entry', undefined, 1],
  ['an entry 10 days old', 10, 17],
  ['an entry 59 days old', 59, 66],
  ['an entry 61 days old', 61, 60],
  ['an entry from this very moment', 0, undefined],
])('with %s the read starts so many days back', async (_name, age, daysBack) => {
  const { store, server } = setUpMerova();
  const read = jest.spyOn(NativeService, 'getSleepData').mockClear();
  store.sleepSyncDates = { lastUpdateSleepManual: age === undefined ? undefined : NOW - age * DAY_MS };
  await syncSleep(store);
  expect(read.mock.calls).toEqual(daysBack ? [[NOON_TODAY - daysBack * DAY_MS]] : []);
  expect(server.callsTo('screens/homeMerova/syncSleep')).toEqual([]);
});

test.each([{ isGarmin: true }, { featureFlags: {} }])('the phone is not read for a user with %j', async (fields) => {
  const { store, user } = setUpMerova();
  const read = jest.spyOn(NativeService, 'getSleepData').mockClear();
  Object.assign(user, fields);
  await syncSleep(store);
  expect(read).not.toHaveBeenCalled();
});
