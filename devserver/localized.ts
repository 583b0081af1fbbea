export const LANGUAGES = ['he', 'en', 'ar'] as const;

export type Language = (typeof LANGUAGES)[number];

/** A demo text in the three languages. Handlers answer `text[language]`. */
export type Localized = Record<Language, string>;

export const localized = (en: string, he: string, ar: string): Localized => ({ en, he, ar });

export function toLanguage(code: string | undefined): Language | undefined {
  return LANGUAGES.find((language) => language === code);
}

export const localeOf = (language: Language) => ({
  language,
  isRtl: language !== 'en',
  countryCode: language === 'en' ? 'US' : 'IL',
});
