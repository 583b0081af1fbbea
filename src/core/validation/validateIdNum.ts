import { tidyDigits } from './tidyText';

const ID_NUMBER = /^\d{2,11}$/;

/** Whether a text has the form of an identity number. The check digit is the server's business. */
export function validateIdNum(idNum: string | null | undefined): boolean {
  return ID_NUMBER.test(tidyDigits(idNum ?? ''));
}
