export const languages = { HEBREW: 'he', ENGLISH: 'en', ARABIC: 'ar' } as const;

export type Language = (typeof languages)[keyof typeof languages];

/** The user's language, layout direction and country. */
export interface LocaleInfo {
  language: Language;
  isRtl: boolean;
  countryCode: string;
  isFirstDayOfWeekMonday?: boolean;
  /** Only in the start data. */
  timeZone?: string;
  /** One of `lengthUnits`. */
  lengthUnit?: string;
  /** One of `volumeUnits`. */
  volumeUnit?: string;
}

export const localFallbackHe: LocaleInfo = { language: languages.HEBREW, isRtl: true, countryCode: 'IL' };
export const localFallbackEn: LocaleInfo = { language: languages.ENGLISH, isRtl: false, countryCode: 'US' };

/** The app's language for a code from outside: Hebrew for any that the app does not speak. */
export function toLanguage(code: string | null | undefined): Language {
  return code === languages.ENGLISH || code === languages.ARABIC ? code : languages.HEBREW;
}
