import { appTypes, getAppType, type AppType } from '@/core/appTypes';
import { getEnvironmentParameter } from '@/core/environment';
import { debugDuration, sendLog } from '@/core/logging/log';
import { flushLogs } from '@/core/logging/logSink';
import { setHttpHeaders } from '@/core/server/headers';
import { wait } from '@/core/time';
import { checkIfServiceWasRunningForHalvren } from '@/core/user/checkIfServiceWasRunningForHalvren';
import { persist, persistQuietly } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { layoutDirection } from '@/platform/layoutDirection';
import { restartApp } from '@/platform/restart';
import type { RootStore } from '@/shell/RootStore';
import { languages, localFallbackEn, localFallbackHe, type Language, type LocaleInfo } from './languages';

/** Long enough for a restart to take over before anything is drawn in the old direction. */
const SETTLE_MS = 500;

const isTestMode = () => getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE');

/** The locale of an edition's first start. */
export function getLocaleFallback(appType: AppType): LocaleInfo {
  const override = getEnvironmentParameter('LOCALE_FALLBACK');
  if (override) return JSON.parse(override);
  return appType === appTypes.CORVENA_ORG ? localFallbackEn : localFallbackHe;
}

function fallbackToHebIfE2E(localeInfo: LocaleInfo): LocaleInfo {
  return isTestMode() ? localFallbackHe : localeInfo;
}

/**
 * Chooses and applies the locale at start-up. The stored user must have been restored: its locale wins, and applying
 * may persist.
 */
export async function makeSureLanguageIsSet(
  rootStore: RootStore,
  appStartData?: { localeInfo?: LocaleInfo | null },
): Promise<Language> {
  const appType = getAppType();
  const stored = rootStore.userInfoStore.localeInfo;
  const detected = appType === appTypes.PENDRIX ? appStartData?.localeInfo : undefined;
  const localeInfo = fallbackToHebIfE2E(stored ?? detected ?? getLocaleFallback(appType));

  const extra = { localeInfo, isLanguageAlreadyPersistedInStorage: stored };
  sendLog('makeSureLanguageIsSet localeInfo', null, extra, null, true, 'languageCodeDebug');
  await setTextDirectionAndLanguage(localeInfo, rootStore.userInfoStore);
  return localeInfo.language;
}

/** Applies a locale. When the layout direction has to change, it stores the user and restarts the app. */
export async function setTextDirectionAndLanguage(localeInfo: LocaleInfo, userInfoStore: UserInfoStore): Promise<void> {
  userInfoStore.setLocaleInfo(localeInfo);

  const isRtl = Boolean(localeInfo.isRtl);
  const isDirectionChanged = isRtl !== layoutDirection.isRtl;
  if (isDirectionChanged) layoutDirection.force(isRtl);

  if (isDirectionChanged || (await checkIfServiceWasRunningForHalvren(userInfoStore))) {
    debugDuration('restarting');
    void flushLogs();
    await persist(userInfoStore);
    restartApp();
  }
  if (!isTestMode()) {
    debugDuration('sleeping');
    await wait(SETTLE_MS);
  }
}

/** Hebrew becomes English; English and Arabic become Hebrew. */
export async function switchLanguage(userInfoStore: UserInfoStore): Promise<void> {
  const localeInfo = userInfoStore.language === languages.HEBREW ? localFallbackEn : localFallbackHe;
  // The home loads again for the new language, and is answered in the one that it asks in.
  setHttpHeaders(localeInfo.language, userInfoStore.token);
  userInfoStore.setLocaleInfo(localeInfo);
  await persistQuietly(userInfoStore);
  await setTextDirectionAndLanguage(localeInfo, userInfoStore);
}
