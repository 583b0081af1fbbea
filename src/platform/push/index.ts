import { isIos } from '../device';
import { isPermitted, requestPermission } from '../simulator/permissions';
import { phoneEvents, readPhone, recordActivity } from '../simulator/state';
import type { Push } from './types';

let stopListening: (() => void) | undefined;
let isEnabled = false;

function noteSubscription(): void {
  if (isEnabled && isPermitted('notifications')) recordActivity('pushEnabled', 'true');
}

phoneEvents.on('change', ({ permissions }) => permissions?.notifications && noteSubscription());

export const push: Push = {
  initialize(_appId, onOpened) {
    stopListening?.();
    stopListening = phoneEvents.on('push', (additionalData) =>
      onOpened({ notification: { notificationId: crypto.randomUUID(), additionalData } }),
    );
  },
  setEnabled(isOn) {
    isEnabled = isOn;
    if (isOn) noteSubscription();
    else recordActivity('pushEnabled', 'false');
  },
  async setExternalUserId(userId) {
    recordActivity('pushUser', userId);
    return true;
  },
  setTags: (tags) => recordActivity('pushTags', JSON.stringify(tags)),
  clearExternalUserId: () => recordActivity('pushUser', 'nobody'),
  getDeviceState: async () => ({
    userId: 'simulated-installation',
    hasNotificationPermission: isPermitted('notifications'),
    hasPrompted: isIos() && readPhone().permissions.notifications !== 'ask',
  }),
  async requestPermission() {
    const isSettled = readPhone().permissions.notifications === 'denied';
    await requestPermission('notifications');
    return !isSettled;
  },
};
