import type { Edition } from '@/platform/settings/types';

export const LANGUAGES = ['he', 'en', 'ar'] as const;

export type Language = (typeof LANGUAGES)[number];

/** A demo text in the three languages. Handlers answer `text[language]`. */
export type Localized = Record<Language, string>;

export const localized = (en: string, he: string, ar: string): Localized => ({ en, he, ar });

export function toLanguage(code: string | undefined): Language | undefined {
  return LANGUAGES.find((language) => language === code);
}

/** The language in which an edition starts when none is chosen. */
export const ownLanguageOf = (edition: Edition): Language => (edition === 'CORVENA_ORG' ? 'en' : 'he');

export const localeOf = (language: Language) => ({
  language,
  isRtl: language !== 'en',
  countryCode: language === 'en' ? 'US' : 'IL',
});
