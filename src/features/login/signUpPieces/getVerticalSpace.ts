import { getScreenDimensions } from '@/editions/scale';

const SMALL_WINDOW_HEIGHT = 667;

/** The gap above the sign-up form's bottom picture. */
export function getVerticalSpace(isPendrixSegment: boolean, unit: number): number {
  if (!isPendrixSegment) return 3.5 * unit;
  return getScreenDimensions().height <= SMALL_WINDOW_HEIGHT ? 0 : 2 * unit;
}
