import { errorTypes } from '../contract';

const MIN_LENGTH = 8;
// A dot matches no line break, so a password that holds one fails too.
const LETTER_AND_DIGIT = /^(?=.*[A-Za-z])(?=.*\d).*$/;

/** Ours alone, beside the server's `errorTypes`. */
export const PASSWORD_HAS_SPACES = -2;

/** The `errorTypes` code of a password that may not be chosen. */
export function getPasswordError(password: string): number | undefined {
  if (!password) return errorTypes.ERROR_NO_PASSWORD;
  if (password.includes(' ')) return PASSWORD_HAS_SPACES;
  if (password.length < MIN_LENGTH) return errorTypes.ERROR_NO_EIGHT_DIGIT_PASSWORD;
  return LETTER_AND_DIGIT.test(password) ? undefined : errorTypes.ERROR_UNSECURE_PASSWORD;
}
