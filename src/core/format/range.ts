import { isRightToLeft } from '@/core/i18n/locale';

/** Keeps digits and dashes, as of a phone number or a code, in their order, which the text around them would turn round. */
export const isolate = (digits: string) => (isRightToLeft() ? `\u2066${digits}\u2069` : digits);

type End = string | number | undefined;

/** Two dates, times or numbers as "14/06 - 20/06", the first of them on the left in every language. */
export function formatRange(from: End, to: End, dash = ' - '): string {
  // An end that is missing takes the dash with it.
  const range = [from, to].filter((end) => end !== undefined && end !== '').join(dash);
  return isolate(range);
}
