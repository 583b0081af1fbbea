import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { logException, sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { showAlert } from '@/platform/alert';
import { isIos } from '@/platform/device';
import type { NativeEvents } from '@/platform/nativeService/types';
import { settings } from '@/platform/settings';

type NativeLog = NativeEvents['nativeLog'];

const isLogSpecificUser = () => getRootStore().userInfoStore.isLogSpecificUser;

function forward({ event, level, ...extra }: NativeLog): void {
  sendLog({ message: event, extra, level });
}

/** Forwards a log record of the native part, for users whose logs were asked for. */
export function handleNativeLog(record: NativeLog): void {
  if (isLogSpecificUser()) forward(record);
}

/** The same for a record in JSON, which may ask to be logged for everyone. */
export function handleNativeLogJs(json: string): void {
  try {
    const { isLogForEveryOne, ...record }: NativeLog = JSON.parse(json);
    if (isLogForEveryOne || isLogSpecificUser()) forward(record);
  } catch (error) {
    logException(error, 'handleNativeLogJs');
  }
}

function goToAppStoreToUpdatePlayServices(): void {
  if (!isIos()) void openLink(settings.PLAY_SERVICES_STORE_URL);
}

/** Asks the user to update Google Play services. */
export function handleOldPlayServices(): void {
  showAlert(
    t('appAlert:error'),
    t('appAlert:versionUpdateRequest'),
    [{ text: t('appAlert:update'), onPress: goToAppStoreToUpdatePlayServices }, { text: t('appAlert:close') }],
    { cancelable: false },
  );
}
