import { t } from '@/core/i18n/t';
import {
  getIsNotificationPermitted,
  getIsNotificationPrompted,
  promptForPushNotifications,
} from '@/core/push/pushService';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';

/** Whether the phone shows no notifications, as far as it tells. */
export async function areRemindersMuted(): Promise<boolean> {
  const { isSuccess } = await getIsNotificationPrompted();
  return isSuccess && !(await getIsNotificationPermitted());
}

/** A reminder comes as a notification. Where the phone shows none, whoever wants one is asked, or told what to do. */
export async function letRemindersThrough(): Promise<void> {
  if (!(await areRemindersMuted()) || (await promptForPushNotifications())) return;
  showAlert(t('HomeMerova:reminder.notAllowed'), undefined, [
    { text: t('appAlert:close'), style: 'cancel' },
    { text: t('appAlert:openSettings'), onPress: () => void links.openSettings() },
  ]);
}
