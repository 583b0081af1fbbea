import { t, type TextKey } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { showAlert } from '@/platform/alert';
import { NativeService } from '@/platform/nativeService';

const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata';

const KINDS = {
  steps: ['watchStepsRequestPermission', 'watchStepsIsHasPermission'],
  /** This permission also covers weight and sleep. */
  heartRate: ['heartRateRequestPermission', 'heartRateIsHasPermission'],
} as const;

function offer(message: TextKey, button: TextKey, onPress: () => void): void {
  showAlert(t(message), undefined, [
    { text: t('appAlert:close'), style: 'cancel' },
    { text: t(button), onPress },
  ]);
}

/**
 * Asks for what a watch's or scale's app writes into the phone's health store, and resolves to whether it may be read.
 * After a refusal, or without Health Connect, it offers what can be done about it.
 */
export async function askForStoredHealth(kind: keyof typeof KINDS): Promise<boolean> {
  if (!(await NativeService.isHealthStoreInstalled())) {
    offer('healthConnect:missing', 'healthConnect:install', () => void openLink(STORE_PAGE));
    return false;
  }
  const [request, check] = KINDS[kind];
  await NativeService[request]();
  const { isHasPermission } = await NativeService[check]();
  if (!isHasPermission) {
    offer('healthConnect:refused', 'appAlert:openSettings', () => void NativeService.openHealthStoreSettings());
  }
  return isHasPermission;
}
