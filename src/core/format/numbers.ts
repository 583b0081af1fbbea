import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';

type Missing = null | undefined;

/** Groups digits by three: 1234567 is "1,234,567". A missing value is the empty text; "---" stays as it is. */
export function formatWithCommas(value: number | string | Missing): string {
  if (value == null || Number.isNaN(value)) return '';
  return String(value).replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
}

/** A count of steps, or any other count, as every screen shows it. */
export function formatSteps(steps: number | string | Missing): string {
  return formatWithCommas(steps);
}

/** Steps that may be an average, and then have a fraction. */
export const formatAverage = (steps: number | Missing) => formatWithCommas(steps && Math.round(steps));

// Cuts the decimal text, because arithmetic would turn 1.15 into 1.14. 0.1 + 0.7 is 0.8, and not 0.7999999999999999.
function cutDecimals(value: number, digits: number): number {
  const [whole, fraction = ''] = value.toFixed(6).split('.');
  return Number(`${whole}.${fraction.slice(0, digits)}`);
}

/** Cuts, without rounding, to two decimals below 1,000 and to a whole number from there. */
export function trimDecimal(value: number): number;
export function trimDecimal(value: number | Missing): number | Missing;
export function trimDecimal(value: number | Missing) {
  return value ? cutDecimals(value, value < 1000 ? 2 : 0) : value;
}

/** Cuts, without rounding, to one decimal. */
export function trimAfterOneDecimal(value: number): number;
export function trimAfterOneDecimal(value: number | Missing): number | Missing;
export function trimAfterOneDecimal(value: number | Missing) {
  return value ? cutDecimals(value, 1) : value;
}

/** A coin amount: 12.567 is "12.56", 1234.56 is "1,234". */
export function formatCoins(coins: number | Missing): string {
  return formatWithCommas(trimDecimal(coins));
}

/** A short step count for chart labels: "12.34K", "1.2M". */
export function formatStepsWithLetter(steps: number, segmentId?: number | null): string {
  if (steps >= 1_000_000) return `${trimAfterOneDecimal(steps / 1_000_000)}M`;
  const thousands = steps / 1000;
  return `${segmentId === HALVREN_SEGMENT_ID ? trimAfterOneDecimal(thousands) : trimDecimal(thousands)}K`;
}

/** An hour, minute or second as a clock shows it. */
export const twoDigits = (value: number) => String(value).padStart(2, '0');
