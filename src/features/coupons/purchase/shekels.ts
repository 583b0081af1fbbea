/** The server may send an amount as text. */
type Amount = number | string | null | undefined;

/** The sum in shekels, without the stray digits of binary fractions. */
export const addShekels = (...amounts: Amount[]) =>
  Math.round(amounts.reduce<number>((sum, amount) => sum + Number(amount || 0), 0) * 100) / 100;

/** An amount as a price is written, without its sign: "19" and "15.20". */
export function formatShekels(amount: Amount): string {
  const shekels = Number(amount);
  return Number.isInteger(shekels) ? String(shekels) : shekels.toFixed(2);
}
