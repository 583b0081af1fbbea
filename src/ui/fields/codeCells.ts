import { clearAllExceptNumbers } from '@/core/validation/clearAllExceptNumbers';
import { tidyPhone } from '@/core/validation/tidyText';
import { toWesternDigits } from '@/core/validation/toWesternDigits';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';

const MOBILE_PREFIX = '05';

const digitsOf = (text: string) => clearAllExceptNumbers(toWesternDigits(text));

const getAdded = (text: string, held: string) => (text.startsWith(held) ? text.slice(held.length) : text);

/** The code after a change of the cells' text. A whole one, pasted or offered by the phone, replaces the digits held. */
export function readCode(text: string, held: string, length: number): string {
  const added = digitsOf(getAdded(text, held));
  return (added.length < length ? digitsOf(text) : added).slice(0, length);
}

/**
 * Whether the digits behind the first `kept`, which the user found in the row, look like the beginning of a whole number:
 * then a full row may still lack its end, and be the number of a stranger.
 */
export const isTypedAnew = (phone: string, kept: number) => kept > 0 && phone.startsWith(MOBILE_PREFIX, kept);

/** The same for a phone number. One that is typed whole behind the digits kept replaces them too, once they overflow. */
export function readPhone(text: string, held: string, length: number, kept: number): string {
  const added = getAdded(text, held);
  if (validatePhoneNumber(added)) return tidyPhone(added);
  // A number that nobody has touched is replaced by the first key, as if it were selected.
  const phone = clearAllExceptNumbers(tidyPhone(kept === length ? added : text));
  return phone.length > length && isTypedAnew(phone, kept) ? phone.slice(kept) : phone.slice(0, length);
}
