import { isRightToLeft } from '@/core/i18n/locale';

/** Two dates, times or numbers as "14/06 - 20/06", the first of them on the left in every language. */
export function formatRange(from: string | number, to: string | number, dash = ' - '): string {
  const range = `${from}${dash}${to}`;
  // Isolated, because the text around it would turn it round.
  return isRightToLeft() ? `\u2066${range}\u2069` : range;
}
