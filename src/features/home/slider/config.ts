import { getScreenDimensions } from '@/editions/scale';
import { isIos } from '@/platform/device';

const { width, height } = getScreenDimensions();

const getWidthPercentage = (percentage: number) => Math.round((percentage * width) / 100);

export const itemHorizontalMargin = getWidthPercentage(1);

/** The measures of Corvena's slider of home cards, from the window's size at start-up. */
export const config = {
  SLIDER_WIDTH: width,
  ITEM_WIDTH: getWidthPercentage(80) + 2 * itemHorizontalMargin,
  SLIDE_HEIGHT: 0.36 * height,
};

/** Of the slides beside the current one. On Android a faded card would show its own shadow through. */
export const getInactiveSlideOpacity = () => (isIos() ? 0.7 : 1);
