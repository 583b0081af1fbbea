import { observable, runInAction } from 'mobx';
import { getEnvironmentParameter, getIsMakeE2eTestCompatible } from '@/core/environment';
import { logException } from '@/core/logging/log';
import {
  getIsNotificationPermitted,
  getIsNotificationPrompted,
  promptForPushNotifications,
} from '@/core/push/pushService';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';

const isAsking = observable.box(false);

/** The phone's own questions lie over the app, so what the first home has to ask waits for their end. */
export const isPhoneAsking = () => isAsking.get();

async function askOnce(user: UserInfoStore): Promise<void> {
  if (user.isAskedForNotifications || getIsMakeE2eTestCompatible()) return;
  // The phone asks one question at a time, and the steps come first. An iPhone has asked for them before the home.
  const isAskedForSteps = !isIos() && !user.isGarmin && !getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT');
  if (isAskedForSteps) await NativeService.GoogleApiClientConnect();

  const { isSuccess, hasPrompted } = await getIsNotificationPrompted();
  if (!isSuccess) return;
  if (!hasPrompted && !(await getIsNotificationPermitted()) && (await promptForPushNotifications())) {
    user.notificationsAnsweredAt = new Date().toISOString();
  }
  user.isAskedForNotifications = true;
  await persist(user);
}

/**
 * Phones show notifications only to who was asked. Someone who has met no screen that asks is asked over their first
 * home, once.
 */
export async function askForNotifications(user: UserInfoStore): Promise<void> {
  runInAction(() => isAsking.set(true));
  await askOnce(user).catch((error: unknown) => logException(error, 'askForNotifications', true));
  runInAction(() => isAsking.set(false));
}
