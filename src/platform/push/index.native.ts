import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import { isIos } from '../device';
import { UNSEEN_QUESTION_MS } from '../systemQuestion';
import type { Push } from './types';

interface AndroidPermissions extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

let isReady = false;
let isEnabled = false;
let clickListener: ((event: NotificationClickEvent) => void) | undefined;

/** Without the permission, opting in would ask for it, and that is the permission screen's job. */
function optInIf(isPermitted: boolean): void {
  if (isPermitted && isEnabled) OneSignal.User.pushSubscription.optIn();
}

/** After a first refusal Android asks once more. Of the second it tells nothing, as if nobody had been asked. */
async function isRefusedOnce(): Promise<boolean> {
  const permissions = TurboModuleRegistry.get<AndroidPermissions>('PermissionsAndroid');
  return (await permissions?.shouldShowRequestPermissionRationale('android.permission.POST_NOTIFICATIONS')) ?? false;
}

function initialize(appId: string): void {
  OneSignal.initialize(appId);
  // Otherwise the library sends the phone's position as soon as the app may use it.
  OneSignal.Location.setShared(false);
  OneSignal.Notifications.addEventListener('permissionChange', optInIf);
  isReady = true;
}

export const push: Push = {
  initialize(appId, onOpened) {
    if (!appId) return;
    if (!isReady) initialize(appId);
    if (clickListener) OneSignal.Notifications.removeEventListener('click', clickListener);
    clickListener = ({ notification: { notificationId, additionalData } }) =>
      onOpened({ notification: { notificationId, additionalData: { ...additionalData } } });
    OneSignal.Notifications.addEventListener('click', clickListener);
  },
  setEnabled(isOn) {
    if (!isReady) return;
    isEnabled = isOn;
    if (isOn) void OneSignal.Notifications.getPermissionAsync().then(optInIf);
    else OneSignal.User.pushSubscription.optOut();
  },
  async setExternalUserId(userId) {
    if (isReady) OneSignal.login(userId);
    return isReady;
  },
  setTags(tags) {
    if (isReady) OneSignal.User.addTags(tags);
  },
  clearExternalUserId() {
    if (isReady) OneSignal.logout();
  },
  async getDeviceState() {
    if (!isReady) return null;
    const { Notifications } = OneSignal;
    return {
      userId: (await OneSignal.User.pushSubscription.getIdAsync()) ?? undefined,
      hasNotificationPermission: await Notifications.getPermissionAsync(),
      // Android's library notes no refusal, and a reinstall restores what it has noted.
      hasPrompted: isIos() && !(await Notifications.canRequestPermission()),
    };
  },
  async requestPermission() {
    if (!isReady) return false;
    const { Notifications, User } = OneSignal;
    const isToBeAsked = isIos() ? await Notifications.canRequestPermission() : await isRefusedOnce();
    const askedAt = Date.now();
    const isPermitted = await Notifications.requestPermission(false);
    if (isPermitted) User.pushSubscription.optIn();
    // Android's back key closes the first question, and leaves no trace of it.
    const isClosed = !isIos() && Date.now() - askedAt > UNSEEN_QUESTION_MS;
    return isPermitted || isToBeAsked || isClosed || isRefusedOnce();
  },
};
