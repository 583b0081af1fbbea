import { getScreenDimensions } from '@/editions/scale';

/** The diameter of a carousel coupon's business logo, and the measure of the timer boxes beside it. */
export const LOGO_SIZE = 0.17 * getScreenDimensions().width;

export const COUPON_ITEM_HEIGHT = 200;
export const PAGINATION_DOT_SIZE = 10;
/** The picture's share of a carousel card's height. */
export const IMAGE_HEIGHT_RATIO_IN_CARD = 0.7;
/** How much longer the carousel rests on a coupon that the user swiped to. */
export const AFTER_SWIPE_ADDITIONAL_TIME_MILLISEC = 2000;
