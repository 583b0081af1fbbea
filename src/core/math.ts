/** `min` wins where the limits cross. */
export const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

export const sumOf = <Item>(items: readonly Item[], valueOf: (item: Item) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0);

export const toTenths = (value: number) => Math.round(value * 10) / 10;

export const toHundredths = (value: number) => Math.round(value * 100) / 100;

/** The number that a value is or spells; nothing for anything else, such as an id with more digits than a number has. */
export function toNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Math.abs(number) <= Number.MAX_SAFE_INTEGER ? number : undefined;
}
