/*
 * Answers at startup whether the race service's last stop is recent enough to restart for. On iOS,
 * in other editions or without a stored stop time it returns false and leaves the store untouched.
 */
import { appTypes, getAppType } from '@/core/appTypes';
import { sendLog } from '@/core/logging/log';
import { isIos } from '@/platform/device';
import { persist } from './persist';
import type { UserInfoStore } from './UserInfoStore';

const RECENT_SECONDS = 3_600;

const log = (extra: object) => sendLog({ message: 'checkIfServiceWasRunningForHalvren', extra, tags: 'important' });

/** Whether the app went away within the last hour while the race service ran. If so the caller persists and restarts. */
export async function checkIfServiceWasRunningForHalvren(userInfoStore: UserInfoStore): Promise<boolean> {
  const { lastServiceStoppedDate } = userInfoStore;
  const appType = getAppType();
  const isHalvren = appType === appTypes.HALVREN;
  if (isIos() || !isHalvren || !lastServiceStoppedDate) return false;

  log({ lastServiceStoppedDate, appType, isHalvren });
  const secondsFromLastStoppedService = Math.trunc((Date.now() - Date.parse(lastServiceStoppedDate)) / 1000);
  // Cleared before the branch, so one stop counts once. Only the older case stores that here; the
  // recent one leaves it to the caller.
  userInfoStore.lastServiceStoppedDate = null;

  // 3,599.9 seconds truncates to 3,599 and is recent; 3,600 is not.
  const isRecent = secondsFromLastStoppedService < RECENT_SECONDS;
  if (isRecent) log({ secondsFromLastStoppedService });
  else await persist(userInfoStore);
  return isRecent;
}
