import { tidyPhone } from './tidyText';

const MOBILE_NUMBER = /^0?5\d{8}$/;

/** Whether a text is a local mobile number, in any of the ways that people and phones write one. */
export function validatePhoneNumber(phone: unknown): boolean {
  return typeof phone === 'string' && MOBILE_NUMBER.test(tidyPhone(phone));
}
