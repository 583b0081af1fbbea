import { clamp } from '@/core/math';

/** The part of the way from `min` to `max` at which a value lies, held within 0 to 1. Anything unmeasurable is 0. */
export function shareOf(value: number | null | undefined, max: number, min = 0): number {
  const share = ((value ?? min) - min) / (max - min);
  return max > min && !Number.isNaN(share) ? clamp(share, 0, 1) : 0;
}

/** Whether a value can be drawn: servers send null for a period without a measurement. */
export function isMeasured(value: number | null | undefined): value is number {
  return Number.isFinite(value);
}

/** A range around the values with room above and below, also when they are all equal. */
export function paddedRange(values: readonly number[]): { min: number; max: number } {
  if (values.length === 0) return { min: 0, max: 1 };
  const min = Math.min(...values);
  const max = Math.max(...values);
  const padding = (max - min) * 0.25 || 1;
  return { min: min - padding, max: max + padding };
}

/** Whether a column has a label when only every n-th does. Those at the ends have none, as it would be cut off. */
export function isLabelled(index: number, count: number, labelEvery: number): boolean {
  const edge = Math.floor(labelEvery / 2);
  return index % labelEvery === edge && index < count - edge;
}
