import { sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { locale } from '@/platform/locale';
import type { AppStartData, UserLanguageData } from './contract';

function log(message: string, extra?: object): void {
  sendLog({ message: `getUserLanguageData ${message}`, extra, tags: 'languageDetector' });
}

async function getUserLanguageData(): Promise<UserLanguageData> {
  if (!isCurrentVersionBiggerThan(nativeVersionGates.deviceLocale)) {
    log('user with old native');
    return { simInfo: null, deviceInfo: null };
  }
  const simInfo = await locale.getSimCountry().catch((error: unknown) => {
    log("can't get sim info", { error: String(error) });
    return null;
  });
  const deviceInfo = {
    locales: locale.getLocales(),
    currencies: locale.getCurrencies(),
    country: locale.getCountry(),
    timeZone: locale.getTimeZone(),
  };
  log('user data', { simInfo, deviceInfo });
  return { simInfo, deviceInfo };
}

/** Loads the switches of this run, telling the server what the phone knows of the user's country. */
export async function getAppStartData(): Promise<AppStartData> {
  return httpCall('getAppStartData', await getUserLanguageData());
}

/** Keeps the start data in the user-info store until the app closes. */
export function setAppStartData(appStartData: AppStartData | undefined): void {
  const user = getRootStore().userInfoStore;
  user.appStartData = appStartData;
  user.maintenanceMode = Boolean(appStartData?.maintenanceMode);
  user.showSelfServiceBottomBar = Boolean(appStartData?.showSelfServiceBottomBar);
}
