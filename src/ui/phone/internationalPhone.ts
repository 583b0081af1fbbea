import { clearAllExceptNumbers } from '@/core/validation/clearAllExceptNumbers';
import { tidyPhone } from '@/core/validation/tidyText';
import { countryRows } from '@/resources/countries';
import type { Country } from './countries';

export type PhoneCountry = Pick<Country, 'code' | 'callingCode'>;

/** The server keeps this country's numbers in their local form. */
export const HOME_COUNTRY: PhoneCountry = { code: 'IL', callingCode: '972' };

/** Of the countries that share a calling code, the one that a bare number is taken to be in. */
const MAIN_COUNTRIES = ['US', 'RU', 'GB', 'IT', 'NO', 'AU', 'MA', 'RE', 'FI', 'GP', 'CW'];

function findCountry(phone: string): PhoneCountry | undefined {
  const matches = countryRows.filter(([, callingCode]) => phone.startsWith(`+${callingCode}`));
  const row = matches.find(([code]) => MAIN_COUNTRIES.includes(code)) ?? matches[0];
  return row && { code: row[0], callingCode: row[1] };
}

/** A kept number as its country and the digits after the calling code. `chosen` holds wherever it fits. */
export function splitPhone(phone: string, chosen: PhoneCountry): { country: PhoneCountry; digits: string } {
  if (!phone.startsWith('+')) return { country: phone ? HOME_COUNTRY : chosen, digits: clearAllExceptNumbers(phone) };
  const country = phone.startsWith(`+${chosen.callingCode}`) ? chosen : findCountry(phone);
  if (!country) return { country: chosen, digits: clearAllExceptNumbers(phone) };
  return { country, digits: clearAllExceptNumbers(phone).slice(country.callingCode.length) };
}

/**
 * What was typed, pasted or filled in, where a number may bring its own calling code. Nothing while that code is still
 * being typed.
 */
export function readPhone(text: string, chosen: PhoneCountry): { country: PhoneCountry; digits: string } | undefined {
  const phone = tidyPhone(text);
  if (phone.startsWith('+')) return findCountry(phone) && splitPhone(phone, chosen);
  const isFromHere = chosen.code === HOME_COUNTRY.code || text.includes('+');
  return isFromHere
    ? { country: HOME_COUNTRY, digits: phone }
    : { country: chosen, digits: clearAllExceptNumbers(text) };
}

/** The number as it is kept: local at home, and after its calling code abroad. */
export function joinPhone({ code, callingCode }: PhoneCountry, digits: string): string {
  if (code === HOME_COUNTRY.code) return digits;
  // Italy alone keeps the leading 0 of a local number when it is dialled from abroad.
  const national = code === 'IT' ? digits : digits.replace(/^0+/, '');
  return national && `+${callingCode}${national}`;
}
