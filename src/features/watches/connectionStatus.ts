import { getNow, type MaybeDate, toDateTime } from '@/core/format/dates';
import { DAY_MS } from '@/core/time';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { isIos } from '@/platform/device';
import type { RootStore } from '@/shell/RootStore';
import { type ExternalWatchType, type SmartWatchStatus, smartWatchStatuses, smartWatchTypes } from './smartWatchTypes';

const WEEK_IN_MS = 7 * DAY_MS;

/** The watches that sync through their maker's app, with the user's fields that say when they did. */
const syncFields = {
  [smartWatchTypes.POLAR]: ['lastSyncWithPolar', 'lastSyncWithPolarHeartRate', 'lastSyncPolarStepsDate'],
  [smartWatchTypes.XIAOMI]: ['lastSyncWithMiFit', 'lastSyncWithMiFitHeartRate', 'lastSyncWithMiFitSteps'],
  [smartWatchTypes.AMAZFIT]: ['lastSyncWithAmazfit', 'lastSyncWithAmazfitHeartRate'],
} as const;

const isRecent = (time: MaybeDate) => !!time && toDateTime(time) > getNow().minus({ days: 7 });

/** Seven times 24 hours, where `isRecent` counts calendar days. */
export const isWithinWeek = (time: number | undefined) => !!time && Date.now() - time < WEEK_IN_MS;

export function getSmartWatchConnectedStatus(type: ExternalWatchType, user: UserInfoStore): SmartWatchStatus {
  if (!syncFields[type].some((field) => isRecent(user[field]))) {
    if (!isRecent(user.isSmartWatch?.[type])) return smartWatchStatuses.DISCONNECTED;
    if (user.isSmartWatchFeatureFlag) return smartWatchStatuses.PENDING;
  }
  return isIos() || user.isHasHeartRatePermission
    ? smartWatchStatuses.CONNECTED
    : smartWatchStatuses.HEART_RATE_UNAVAILABLE;
}

/** Clears what the phone knows of a disconnected watch, as the server does with its own record. */
export function forgetWatch(type: ExternalWatchType, user: UserInfoStore): void {
  for (const field of syncFields[type]) user[field] = undefined;
  user.isSmartWatch = { ...user.isSmartWatch, [type]: 0 };
}

/** Whether any watch can bring the user's sleep. */
export function getIsSmartWatchConnected({ userInfoStore: user }: RootStore): boolean {
  if (!user.featureFlags?.isV16Tester) return false;
  const xiaomi = getSmartWatchConnectedStatus(smartWatchTypes.XIAOMI, user);
  return (
    user.isGarmin ||
    user.isFitbit ||
    isWithinWeek(user.lastSyncWithAppleWatch) ||
    xiaomi === smartWatchStatuses.CONNECTED ||
    xiaomi === smartWatchStatuses.HEART_RATE_UNAVAILABLE ||
    getSmartWatchConnectedStatus(smartWatchTypes.POLAR, user) === smartWatchStatuses.CONNECTED
  );
}
