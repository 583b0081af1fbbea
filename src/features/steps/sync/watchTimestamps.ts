/** The server's name of each last-sync time that an upload's answer carries, and the user-info field that keeps it. */
export const UPLOAD_TIMESTAMPS = [
  ['lastAppleWatchSyncTimestamp', 'lastSyncWithAppleWatch'],
  ['lastSyncWithMiFitTimestamp', 'lastSyncWithMiFit'],
  ['lastSyncWithGarminTimestamp', 'lastSyncWithGarmin'],
  ['lastSyncWithPolarTimestamp', 'lastSyncWithPolar'],
  ['lastSyncWithMiFitHeartRateTimestamp', 'lastSyncWithMiFitHeartRate'],
  ['lastSyncWithPolarHeartRateTimestamp', 'lastSyncWithPolarHeartRate'],
] as const;

/** The same for the sync parameters, which carry them all. */
export const WATCH_TIMESTAMPS = [
  ...UPLOAD_TIMESTAMPS,
  ['lastSyncWithAmazfitTimestamp', 'lastSyncWithAmazfit'],
  ['lastSyncWithFitBitTimestamp', 'lastSyncWithFitBit'],
  ['lastHeartRateGoogleFitSyncDate', 'lastSyncWithGoogleFitHeartRate'],
  ['lastHeartRateHealthKitSyncDate', 'lastSyncWithHealthKitHeartRate'],
  ['lastSyncWithAmazfitHeartRateTimestamp', 'lastSyncWithAmazfitHeartRate'],
  ['lastSyncWithMiFitStepsTimestamp', 'lastSyncWithMiFitSteps'],
  ['lastSyncPolarStepsTimestamp', 'lastSyncPolarStepsDate'],
] as const;

/** Epoch milliseconds. */
export type WatchTimestamps = Partial<Record<(typeof WATCH_TIMESTAMPS)[number][0], number>>;
