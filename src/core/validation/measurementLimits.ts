import { tidyDecimal } from './tidyText';

export const MIN_HOURS_OF_SLEEP = 1;
export const MAX_HOURS_OF_SLEEP = 14;

export const MIN_MINUTES_INTENSE_ACTIVITY_DURATION = 10;
export const MAX_MINUTES_INTENSE_ACTIVITY_DURATION = 90;
/** Enforced by the server. */
export const MAX_USER_INTENSE_ACTIVITY_DURATION_TOTAL_PER_DAY = 90;

/** Kilograms. */
export const MIN_WEIGHT = 15;
export const MAX_WEIGHT = 500;

/** Centimetres. */
export const MIN_HEIGHT = 50;
export const MAX_HEIGHT = 250;

/** A number, or the text of one as it was typed. */
export type TypedNumber = string | number | null | undefined;

/** The number that was typed in digits, with a point or a comma before its decimals. Anything else is not a number. */
export function readNumber(value: TypedNumber): number {
  const text = tidyDecimal(String(value));
  return /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : NaN;
}

export const isBetween = (value: TypedNumber, min: number, max: number) =>
  readNumber(value) >= min && readNumber(value) <= max;

export const validateWeight = (weight: TypedNumber) => isBetween(weight, MIN_WEIGHT, MAX_WEIGHT);
export const validateHeight = (height: TypedNumber) => isBetween(height, MIN_HEIGHT, MAX_HEIGHT);
