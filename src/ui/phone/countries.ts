import { getLanguage } from '@/core/i18n/locale';
import { countryRows } from '@/resources/countries';

export interface Country {
  /** Two letters, of ISO 3166-1. */
  code: string;
  callingCode: string;
  name: string;
}

const FLAG_LETTER_OFFSET = 0x1f1e6 - 'A'.charCodeAt(0);

/** Every country, named in the user's language and in its alphabetical order. */
export function getCountries(): Country[] {
  const language = getLanguage();
  const { compare } = new Intl.Collator(language);
  return countryRows
    .map(([code, callingCode, en, he, ar]) => ({ code, callingCode, name: { en, he, ar }[language] }))
    .sort((first, second) => compare(first.name, second.name));
}

/** The flag, as an emoji. */
export const getFlag = (code: string) =>
  code.replace(/[A-Z]/g, (letter) => String.fromCodePoint(letter.charCodeAt(0) + FLAG_LETTER_OFFSET));

/** The first letter without its accent, so that "Åland" stands under A. */
export const getInitial = ({ name }: Country) => name.normalize('NFD').charAt(0);
