import { getScreenDimensions } from '@/editions/scale';

const { width, height } = getScreenDimensions();

const getWidthPercentage = (percentage: number) => Math.round((percentage * width) / 100);

/** The tallest card's content needs this much, however short the window. */
const LEAST_HEIGHT = 252;

/** The size of a home card. Its neighbours peek in on both sides. */
export const config = {
  ITEM_WIDTH: getWidthPercentage(80) + 2 * getWidthPercentage(1),
  SLIDE_HEIGHT: Math.max(LEAST_HEIGHT, 0.36 * height),
};
