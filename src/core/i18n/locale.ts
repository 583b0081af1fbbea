import { findRootStore } from '@/core/rootStore';
import type { SegmentLocale } from '@/core/user/segment';
import { locale } from '@/platform/locale';
import { languages, localFallbackEn, localFallbackHe, toLanguage, type Language, type LocaleInfo } from './languages';

/** The language of the app's texts: Hebrew until one is chosen. */
export function getLanguage(): Language {
  return toLanguage(findRootStore()?.userInfoStore.language);
}

/** The user's locale; nothing until start-up has chosen one. */
export function getLocaleInfo(): LocaleInfo | undefined {
  return findRootStore()?.userInfoStore.localeInfo;
}

/** Whether the user's language runs right to left. Call it while drawing, not when a module loads. */
export function isRightToLeft(): boolean {
  return getLocaleInfo()?.isRtl ?? false;
}

/** The segment's week start and date pattern, when the server sent them. */
export function getSegmentLocaleSelfService(): SegmentLocale | undefined {
  return findRootStore()?.userInfoStore.segmentLocaleSelfService;
}

/** The device's language, possibly followed by a region: "he-IL", "iw", "en-GB". */
export function getCurrentLanguageCode(): string {
  return locale.getLocales()[0]?.languageTag ?? languages.HEBREW;
}

/** The app's language for the phone's: Hebrew for any but English. */
export const getLanguageBySystemLocale = (): Language =>
  getCurrentLanguageCode().startsWith(languages.ENGLISH) ? languages.ENGLISH : languages.HEBREW;

/** The phone's locale, for what is said before the user's is known. */
export const getLocaleOfPhone = (): LocaleInfo =>
  getLanguageBySystemLocale() === languages.ENGLISH ? localFallbackEn : localFallbackHe;
