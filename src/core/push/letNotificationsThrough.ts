import { t, type TextKey } from '@/core/i18n/t';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { getIsNotificationPermitted, getIsNotificationPrompted, promptForPushNotifications } from './pushService';

/** Whether the phone shows no notifications, as far as it tells. */
export async function areNotificationsMuted(): Promise<boolean> {
  const { isSuccess } = await getIsNotificationPrompted();
  return isSuccess && !(await getIsNotificationPermitted());
}

/**
 * For who wants notifications: where the phone shows none they are asked, or told what to do by `advice`. Resolves to
 * whether they have left for the phone's settings.
 */
export async function letNotificationsThrough(advice: TextKey): Promise<boolean> {
  if (!(await areNotificationsMuted()) || (await promptForPushNotifications())) return false;
  return new Promise((resolve) => {
    const openSettings = () => {
      void links.openSettings();
      resolve(true);
    };
    showAlert(t(advice), undefined, [
      { text: t('appAlert:close'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('appAlert:openSettings'), onPress: openSettings },
    ]);
  });
}
