import { errorTypes } from '../contract';

const MIN_LENGTH = 8;
// A dot matches no line break, so a password that holds one fails too.
const LETTER_AND_DIGIT = /^(?=.*[A-Za-z])(?=.*\d).*$/;

/** Ours alone, beside the server's `errorTypes`. */
export const PASSWORD_HAS_SPACES = -2;

/** The server's own rules, and their `errorTypes` codes. */
export function getPasswordError(password: string): number | undefined {
  if (!password) return errorTypes.ERROR_NO_PASSWORD;
  if (password.length < MIN_LENGTH) return errorTypes.ERROR_NO_EIGHT_DIGIT_PASSWORD;
  return LETTER_AND_DIGIT.test(password) ? undefined : errorTypes.ERROR_UNSECURE_PASSWORD;
}

/** The code of what is wrong with a new password, if anything. */
export const findPasswordError = (password: string) =>
  password.includes(' ') ? PASSWORD_HAS_SPACES : getPasswordError(password);
