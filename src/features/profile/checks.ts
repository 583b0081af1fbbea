import { getNow } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { tidyText } from '@/core/validation/tidyText';
import { validateEmail } from '@/core/validation/validateEmail';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { isNewEmail } from './changeEmail/changeEmail';

// Each check gives the text of the first rule that a value breaks, or nothing.

export const MAX_FIELD_LENGTH = 50;

const MIN_AGE = 8;
const MAX_AGE = 100;

export const getErrorCodeName = (name: string) => (tidyText(name) ? undefined : t('MerovaChangeEmail:nameInput.error'));

/** The user's own address is left as it is, also a missing one. */
export const getErrorCodeEmail = (email: string) =>
  validateEmail(email) || !isNewEmail(email) ? undefined : t('emailValidationErrors.emailNotValid');

export const getErrorCodePhoneNumber = (phone: string) =>
  validatePhoneNumber(phone) ? undefined : t('DeliveryForm:errorMessagePhone');

export function getErrorCodeBirthYear(year: string): string | undefined {
  if (!year) return t('personalDetails.error:birthDate:noBirthDate');
  const age = getNow().year - Number(year);
  if (age > MAX_AGE) return t('personalDetails.error:birthDate:tooOld');
  return age < MIN_AGE ? t('personalDetails.error:birthDate:tooYoung') : undefined;
}
