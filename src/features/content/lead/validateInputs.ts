import type { TextKey } from '@/core/i18n/t';
import { validateEmail } from '@/core/validation/validateEmail';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';

/** The text of the first failed check, or null. The e-mail address may stay empty. */
export function validateInputs(name: string, phone: string, email: string, isWithEmail: boolean): TextKey | null {
  if (!name) return 'Parvelo:CallModal:NameEmptyErrorMsg';
  if (!phone) return 'Parvelo:CallModal:PhoneNumberEmptyErrorMsg';
  if (!validatePhoneNumber(phone)) return 'Parvelo:CallModal:InvalidPhoneErrorMsg';
  if (isWithEmail && email && !validateEmail(email)) return 'Parvelo:CallModal:InvalidEmailErrorMsg';
  return null;
}
