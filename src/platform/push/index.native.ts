import { type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import type { Push } from './types';

let isReady = false;
let clickListener: ((event: NotificationClickEvent) => void) | undefined;

export const push: Push = {
  initialize(appId, onOpened) {
    if (!appId) return;
    if (!isReady) OneSignal.initialize(appId);
    isReady = true;
    if (clickListener) OneSignal.Notifications.removeEventListener('click', clickListener);
    clickListener = ({ notification: { notificationId, additionalData } }) =>
      onOpened({ notification: { notificationId, additionalData: { ...additionalData } } });
    OneSignal.Notifications.addEventListener('click', clickListener);
  },
  setEnabled(isEnabled) {
    if (!isReady) return;
    if (!isEnabled) return OneSignal.User.pushSubscription.optOut();
    // Opting in asks for permission when it is missing, and that is the permission screen's job.
    void OneSignal.Notifications.getPermissionAsync().then((isPermitted) => {
      if (isPermitted) OneSignal.User.pushSubscription.optIn();
    });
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
      hasPrompted: !(await Notifications.canRequestPermission()),
    };
  },
  async requestPermission() {
    const isPermitted = isReady && (await OneSignal.Notifications.requestPermission(false));
    if (isPermitted) OneSignal.User.pushSubscription.optIn();
    return isPermitted;
  },
};
