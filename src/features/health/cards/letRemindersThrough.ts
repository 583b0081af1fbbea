import { t } from '@/core/i18n/t';
import {
  getIsNotificationPermitted,
  getIsNotificationPrompted,
  promptForPushNotifications,
} from '@/core/push/pushService';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';

/** A reminder comes as a notification. Where the phone shows none, whoever wants one is asked, or told what to do. */
export async function letRemindersThrough(): Promise<void> {
  const { isSuccess, hasPrompted } = await getIsNotificationPrompted();
  if (!isSuccess || (await getIsNotificationPermitted())) return;
  if (!hasPrompted) return promptForPushNotifications();
  showAlert(t('HomeMerova:reminder.notAllowed'), undefined, [
    { text: t('appAlert:close'), style: 'cancel' },
    { text: t('appAlert:openSettings'), onPress: () => void links.openSettings() },
  ]);
}
