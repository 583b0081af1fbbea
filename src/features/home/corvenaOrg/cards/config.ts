import { clamp } from '@/core/math';
import { getScreenDimensions, scale } from '@/editions/scale';

const { width, height } = getScreenDimensions();

const getWidthPercentage = (percentage: number) => Math.round((percentage * width) / 100);

/** The tallest card's content needs the least, and the podiums look lost in more than the most. */
const LEAST_HEIGHT = 252;
const MOST_HEIGHT = scale(252);

/** The size of a home card. Its neighbours peek in on both sides. */
export const config = {
  ITEM_WIDTH: getWidthPercentage(80) + 2 * getWidthPercentage(1),
  SLIDE_HEIGHT: clamp(0.36 * height, LEAST_HEIGHT, MOST_HEIGHT),
};
