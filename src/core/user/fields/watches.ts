import { optional } from './optional';

/** Connected watches and scales, and when each last synced, in epoch milliseconds. */
export const watchFields = {
  isGarmin: false,
  isFitbit: false,
  isPolar: false,
  isXiaomi: false,
  /** From a watch type's name to the time it was tagged for the user. */
  isSmartWatch: optional<Record<string, number>>(),
  isSmartWatchFeatureFlag: false,
  lastSyncWithAppleWatch: optional<number>(),
  lastSyncWithMiFit: optional<number>(),
  lastSyncWithMiFitSteps: optional<number>(),
  lastSyncWithMiFitHeartRate: optional<number>(),
  lastSyncWithAmazfit: optional<number>(),
  lastSyncWithAmazfitHeartRate: optional<number>(),
  lastSyncWithGarmin: optional<number>(),
  lastSyncWithFitBit: optional<number>(),
  lastSyncWithPolar: optional<number>(),
  lastSyncWithPolarHeartRate: optional<number>(),
  lastSyncPolarStepsDate: optional<number>(),
  lastSyncWithGoogleFitHeartRate: optional<number>(),
  lastSyncWithHealthKitHeartRate: optional<number>(),
  lastSyncWithSmartScale: optional<number>(),
  lastSyncWithMiScale: optional<number>(),
  lastManualWeightInputDate: optional<number>(),
};
