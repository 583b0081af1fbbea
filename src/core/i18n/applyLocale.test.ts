/*
 * Checks which locale start-up settles on, when applying one restarts the app, and what of the
 * user is in storage afterwards. A test sets the edition, the layout direction or the stored user,
 * then runs `start` or switches the language on a store. Settings, direction, storage and the
 * restart mock outlive a test, so `beforeEach` resets them.
 */
import { getCommonHeaders } from '@/core/server/headers';
import { updateStateInStorage } from '@/core/storage/legacyState';
import { clearStorage, getObjectByKey, persistObjectToKey } from '@/core/storage/records';
import { restoreUserInfo } from '@/core/user/restoreUserInfo';
import { layoutDirection } from '@/platform/layoutDirection';
import { restartApp } from '@/platform/restart';
import { settings } from '@/platform/settings';
import type { Settings } from '@/platform/settings/types';
import { createRootStore } from '@/shell/RootStore';
import { makeSureLanguageIsSet } from './applyLocale';
import { localFallbackEn, localFallbackHe, type LocaleInfo } from './languages';

jest.mock('@/platform/restart');

const arabic: LocaleInfo = { ...localFallbackHe, language: 'ar' };

/**
 * Takes work that is already running: applying a locale ends in a wait of 500 ms, which passes
 * under fake timers only when they are run.
 */
async function finish<Result>(work: Promise<Result>): Promise<Result> {
  await jest.runAllTimersAsync();
  return work;
}

/**
 * Builds a new store on every call, so a second call in one test gets its user from storage, not
 * from memory.
 */
async function start(localeInfo?: LocaleInfo) {
  const rootStore = createRootStore();
  await restoreUserInfo(rootStore);
  return finish(makeSureLanguageIsSet(rootStore, { localeInfo }));
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(settings, { APP_EDITION: 'MEROVA', IS_MAKE_E2E_TEST_COMPATIBLE: false, LOCALE_FALLBACK: undefined });
  layoutDirection.force(false);
  await clearStorage();
});

afterEach(() => jest.useRealTimers());

// Only PENDRIX heeds the detected locale: MEROVA is handed English too, and still starts in
// Hebrew.
test.each<[Partial<Settings>, LocaleInfo | undefined, string]>([
  [{ APP_EDITION: 'PENDRIX' }, localFallbackEn, 'en'],
  [{ APP_EDITION: 'MEROVA' }, localFallbackEn, 'he'],
  [{ APP_EDITION: 'CORVENA_ORG' }, undefined, 'en'],
  [{ APP_EDITION: 'CORVENA_ORG', IS_MAKE_E2E_TEST_COMPATIBLE: true }, undefined, 'he'],
  [{ LOCALE_FALLBACK: JSON.stringify(arabic) }, undefined, 'ar'],
])('first start of %j on a left-to-right phone', async (build, detected, language) => {
  Object.assign(settings, build);
  expect(await start(detected)).toBe(language);
  expect(layoutDirection.isRtl).toBe(language !== 'en');
  expect(restartApp).toHaveBeenCalledTimes(language === 'en' ? 0 : 1);
});

// PENDRIX would take the detected English, so 'ar' can come only from the stored locale.
test('the stored locale wins, and needs no restart in its own direction', async () => {
  settings.APP_EDITION = 'PENDRIX';
  layoutDirection.force(true);
  await persistObjectToKey('USER_INFO', { localeInfo: arabic });

  expect(await start(localFallbackEn)).toBe('ar');
  expect(restartApp).not.toHaveBeenCalled();
});

// The legacy row holds a token alone, yet `firstDepositIsMade` must come back true for it as well.
test.each([
  ['stored', () => persistObjectToKey('USER_INFO', { token: 'abc', firstDepositIsMade: true })],
  ['legacy', () => updateStateInStorage({ auth: { token: 'abc' } })],
])('a change of direction at start keeps the %s session', async (_kind, store) => {
  await store();
  await start();

  expect(restartApp).toHaveBeenCalled();
  expect(await getObjectByKey('USER_INFO')).toMatchObject({
    token: 'abc',
    firstDepositIsMade: true,
    localeInfo: localFallbackHe,
  });
});

test.each([
  [3_599, 1],
  [3_600, 0],
])('a race service that stopped %i s ago restarts Halvren %i times', async (seconds, restarts) => {
  settings.APP_EDITION = 'HALVREN';
  // The Hebrew fallback already has its direction here, so only the service check can cause a
  // restart.
  layoutDirection.force(true);
  await persistObjectToKey('USER_INFO', {
    lastServiceStoppedDate: new Date(Date.now() - seconds * 1000).toISOString(),
  });
  await start();
  await start();

  expect(restartApp).toHaveBeenCalledTimes(restarts);
});

test.each([
  [localFallbackHe, 'en', 1],
  [arabic, 'he', 0],
])('switching from %j', async (localeInfo, language, restarts) => {
  layoutDirection.force(true);
  const { userInfoStore } = createRootStore();
  userInfoStore.setLocaleInfo(localeInfo);
  userInfoStore.token = 'abc';
  await finish(userInfoStore.switchLanguage());

  expect(userInfoStore.language).toBe(language);
  expect(getCommonHeaders()['Accept-Language']).toBe(language);
  // Holds without a restart too, because `switchLanguage` persists before it applies the locale.
  expect(await getObjectByKey('USER_INFO')).toMatchObject({ localeInfo: { language } });
  expect(restartApp).toHaveBeenCalledTimes(restarts);
});
