import { t } from '@/core/i18n/t';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';

/** The phone no longer asks about the position: says where it can still be allowed, and leads there. */
export function alertForNoGps(): void {
  const buttons = [
    { text: t('home:alertForNoGps.alertBtn'), style: 'cancel' as const },
    { text: t('appAlert:openSettings'), onPress: () => void links.openSettings() },
  ];
  showAlert(t('home:alertForNoGps.alertTitle'), t('home:alertForNoGps.alertBody'), buttons, { cancelable: true });
}
