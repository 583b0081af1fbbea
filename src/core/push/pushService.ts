import { LOG_LEVEL_ERROR, logException, sendLog } from '@/core/logging/log';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import type { OpenedNotification, PushDeviceState } from '@/platform/push/types';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';

/** Sets the push service up, and sends opened notifications to the `openNotification` hook. May be called again. */
export function initOnesignal(rootStore: RootStore): void {
  const open = async (opened: OpenedNotification) => rootStore.lifecycleHooks.openNotification?.(rootStore, opened);
  push.initialize(settings.ONESIGNAL_APP_ID, (opened) => {
    open(opened).catch((error: unknown) => logException(error, 'openNotification'));
  });
}

/** Turns the delivery of notifications to this phone on or off. */
export function setSubscription(isOn: boolean): void {
  push.setEnabled(isOn);
}

/** Ties this phone to the user, so that the server can address them. Never rejects. */
export async function setUserIdOneSignal(userId: number): Promise<void> {
  const success = await push.setExternalUserId(String(userId)).catch(() => false);
  // Before the login it would go to whoever held the phone last, and their other phones would get this user's
  // notifications.
  if (success) push.setTags({ userId: String(userId) });
  else sendLog('error in setUserIdOneSignal', userId, { push: { success } }, LOG_LEVEL_ERROR);
}

/** Unties this phone from the user, and stops its notifications. */
export function unsetUserIdOneSignal(): void {
  setSubscription(false);
  push.clearExternalUserId();
}

function getPermissionSubscriptionState(): Promise<PushDeviceState | null> {
  return push.getDeviceState().catch(() => null);
}

/** Whether the phone lets the app show notifications. */
export async function getIsNotificationPermitted(): Promise<boolean> {
  return (await getPermissionSubscriptionState())?.hasNotificationPermission ?? false;
}

/** Whether the system's question about notifications was asked; `isSuccess` is false when the service cannot tell. */
export async function getIsNotificationPrompted(): Promise<{ isSuccess: boolean; hasPrompted?: boolean }> {
  const state = await getPermissionSubscriptionState();
  return state ? { isSuccess: true, hasPrompted: state.hasPrompted } : { isSuccess: false };
}

/** The push service's id of this installation. */
export async function getOnesignalPlayerId(): Promise<string | undefined> {
  return (await getPermissionSubscriptionState())?.userId;
}

/** Shows the system's question about notifications. Resolves once it is answered, either way, or to false when the phone asks no more. */
export function promptForPushNotifications(): Promise<boolean> {
  return push.requestPermission().catch((error: unknown) => {
    logException(error, 'promptForPushNotifications');
    return false;
  });
}

/** Where notifications are turned on or off: by the phone's own question while it still asks, or else in its settings. */
export async function openNotificationSettings(): Promise<void> {
  const isAnswered = !(await getIsNotificationPermitted()) && (await promptForPushNotifications());
  if (!isAnswered) await links.openSettings();
}
