import { getScreenDimensions } from '@/editions/scale';

/** The diameter of a carousel coupon's business logo, and the measure of the timer boxes beside it. */
export const LOGO_SIZE = 0.17 * getScreenDimensions().width;
