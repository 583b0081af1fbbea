import { clearAllExceptNumbers } from './clearAllExceptNumbers';
import { toWesternDigits } from './toWesternDigits';

// Unseen marks of direction and width, which a phone's autofill and a copied text bring along.
const MARKS = '\\u061c\\u200b-\\u200f\\u202a-\\u202e\\u2060\\u2066-\\u2069\\ufeff';
const AROUND = new RegExp(`^[\\s${MARKS}]+|[\\s${MARKS}]+$`, 'g');
const DASHES = '\\-\\u05be\\u2010-\\u2015\\u2212';
const BETWEEN_DIGITS = new RegExp(`[\\s${MARKS}${DASHES}.]`, 'g');
const BETWEEN_WORDS = new RegExp(`[\\s${DASHES}]+`, 'g');
// Straight and curly ones, accents that stand in for them, and the Hebrew geresh and gershayim.
const QUOTES = `'"\\u0060\\u00b4\\u02bc\\u05f3\\u05f4\\u2018-\\u201f\\u2032\\u2033`;
// On Latin letters, and on Arabic ones: the hamza and the vowels.
const ACCENTS = '\\u0300-\\u036f\\u064b-\\u0655';
const NOT_SEARCHED = new RegExp(`[${QUOTES}${ACCENTS}${MARKS}]`, 'g');

/** A typed text without the blanks and unseen marks around it, so that one of nothing else is empty. */
export const tidyText = (text: string) => text.replace(AROUND, '');

/**
 * A new password, with the signs that were pressed. While the eye shows it, an iPhone writes ’ for ', ” for " and — for --, but
 * not when the same keys are pressed unseen.
 */
export const tidyPassword = (text: string) =>
  text.trim().replace(/[‘’]/g, "'").replace(/[“”]/g, '"').replaceAll('—', '--');

/** An e-mail address, or a search, as it is compared: tidied, and in small letters. */
export const tidyCase = (text: string) => tidyText(text).toLowerCase();

const toSearchable = (text: string) =>
  text.normalize('NFD').replace(NOT_SEARCHED, '').replace(BETWEEN_WORDS, ' ').trim().toLowerCase();

/**
 * Whether a name holds the text that is searched for, in any case. Phones type other quotes than a list has, and people
 * leave out quotes and accents, or type a blank for a dash.
 */
export const isFoundIn = (name: string, search: string) => toSearchable(name).includes(toSearchable(search));

/** An identity number without the blanks, dashes and points that divide its digits. */
export const tidyDigits = (text: string) => toWesternDigits(text).replace(BETWEEN_DIGITS, '');

/** A measurement with a point before its decimals, where many keyboards offer only a comma. */
export const tidyDecimal = (text: string) => tidyText(toWesternDigits(text)).replace(',', '.');

/** A code, whose digits an Arabic keyboard writes as its own. */
export const tidyCode = (text: string) => tidyText(toWesternDigits(text));

/**
 * The digits of a phone number that is looked up in an organisation's list, as they were typed: only "+972" becomes 0.
 * A list may well leave the 0 out.
 */
export function tidyListedPhone(text: string): string {
  const digits = clearAllExceptNumbers(toWesternDigits(text));
  const phone = /^\D*\+/.test(text) ? `+${digits}` : digits;
  // The field may be tidied at every key, and a "+972" alone may still become another number.
  return phone.replace(/^(?:\+|00)9720?(?=[1-9])/, '0');
}

/** The digits of a phone number, in its local form if it is from here: "+972 50-123-4567" is "0501234567". */
export const tidyPhone = (text: string) => tidyListedPhone(text).replace(/^(?:972)?(?=5\d{8}$)/, '0');
