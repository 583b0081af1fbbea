import { formatWithCommas } from '@/core/format/numbers';
import { sumOf, toHundredths } from '@/core/math';

/** The server may send an amount as text. */
type Amount = number | string | null | undefined;

/** The sum in shekels, without the stray digits of binary fractions. */
export const addShekels = (...amounts: Amount[]) => toHundredths(sumOf(amounts, (amount) => Number(amount || 0)));

/** An amount as a price is written, without its sign: "19", "15.20" and "1,250". */
export function formatShekels(amount: Amount): string {
  const shekels = Number(amount);
  return formatWithCommas(Number.isInteger(shekels) ? shekels : shekels.toFixed(2));
}
