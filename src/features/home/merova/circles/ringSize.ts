import { getScreenDimensions } from '@/editions/scale';

const { width, height } = getScreenDimensions();

/** From the outer edge of one circle to that of the opposite one. It leaves a small phone room for a card. */
export const RING_SIZE = Math.round(Math.min(330, width - 32, Math.max(height * 0.45, 280)));

export const CIRCLE_SIZE = Math.round(RING_SIZE * 0.225);

/** From the ring's centre to the centre of a circle. */
export const ORBIT_RADIUS = (RING_SIZE - CIRCLE_SIZE) / 2;

/** The score's disc, in the middle. */
export const HUB_SIZE = RING_SIZE - 2 * CIRCLE_SIZE - 24;
