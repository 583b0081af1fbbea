import { tidyPhone } from './tidyText';

const MOBILE_NUMBER = /^0?5\d{8}$/;

const FOREIGN_NUMBER = /^\+[1-9]\d{6,14}$/;

/** Whether a text is a local mobile number, in any of the ways that people and phones write one. */
export function validatePhoneNumber(phone: unknown): boolean {
  return typeof phone === 'string' && MOBILE_NUMBER.test(tidyPhone(phone));
}

/** Whether a text is a local mobile number, or may be one from abroad with its calling code: "+447700900123". */
export const validateAnyPhone = (phone = '') => validatePhoneNumber(phone) || FOREIGN_NUMBER.test(tidyPhone(phone));
