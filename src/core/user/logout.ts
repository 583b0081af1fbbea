import { appTypes, getAppType } from '@/core/appTypes';
import { logException } from '@/core/logging/log';
import { unsetUserIdOneSignal } from '@/core/push/pushService';
import { getRootStore } from '@/core/rootStore';
import { clearHttpHeaders } from '@/core/server/headers';
import { httpCall } from '@/core/server/httpCall';
import { clearStorage } from '@/core/storage/records';
import { NativeService } from '@/platform/nativeService';
import { restartApp } from '@/platform/restart';
import type { UserInfoStore } from './UserInfoStore';

/** The restart would cut the notice off, yet a slow server must not hold the user. */
const NOTICE_WAIT_MS = 1000;

function notifyServer(): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, NOTICE_WAIT_MS);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    httpCall('screens/settings/userLoggedOut').then(finish, finish);
  });
}

/** The next login is in the same language. Only Pendrix asks the server for it anew, as there it also tells who may join. */
const getLanguageToKeep = ({ localeInfo }: UserInfoStore) =>
  getAppType() === appTypes.PENDRIX ? undefined : { localeInfo };

/** Ends the session and restarts the app. Rejects, without a restart, only when the storage cannot be cleared. */
export async function logout({ isNotifyServer = false } = {}): Promise<void> {
  const rootStore = getRootStore();
  rootStore.hasLoggedOut = true;
  unsetUserIdOneSignal();
  await rootStore.lifecycleHooks.endSession?.(rootStore);
  await NativeService.unregisterSensorWhenUserLogout().catch((error: unknown) => logException(error, 'logout'));
  if (isNotifyServer) await notifyServer();
  await clearStorage(getLanguageToKeep(rootStore.userInfoStore)).catch((error: unknown) => {
    // The user stays, and so must what they do from here on.
    rootStore.hasLoggedOut = false;
    throw error;
  });
  clearHttpHeaders();
  restartApp();
}
