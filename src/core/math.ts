/** `min` wins where the limits cross. */
export const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

export const sumOf = <Item>(items: readonly Item[], valueOf: (item: Item) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0);

export const toTenths = (value: number) => Math.round(value * 10) / 10;

export const toHundredths = (value: number) => Math.round(value * 100) / 100;
