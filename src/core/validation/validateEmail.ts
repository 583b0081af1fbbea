import { tidyText } from './tidyText';

const ADDRESS = /^[a-zA-Z0-9][a-zA-Z0-9.!#$%&'*+/=?^_`{|}~-]*@[a-zA-Z0-9-]+(?:\.[a-zA-Z0-9-]+){1,3}$/;
const TWO_MARKS_IN_A_ROW = /[.!#$%&'*+/=@?^_`{|}~-]{2}/;

/** Whether a text is an acceptable e-mail address. It may still have to be tidied. */
export function validateEmail(text: unknown): boolean {
  if (typeof text !== 'string') return false;
  const address = tidyText(text);
  return ADDRESS.test(address) && !TWO_MARKS_IN_A_ROW.test(address);
}
