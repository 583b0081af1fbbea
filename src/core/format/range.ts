import { isRightToLeft } from '@/core/i18n/locale';

type End = string | number | undefined;

/** Two dates, times or numbers as "14/06 - 20/06", the first of them on the left in every language. */
export function formatRange(from: End, to: End, dash = ' - '): string {
  // One that is missing takes the dash with it.
  const range = [from, to].filter((end) => end !== undefined && end !== '').join(dash);
  // Isolated, because the text around it would turn it round.
  return isRightToLeft() ? `\u2066${range}\u2069` : range;
}
