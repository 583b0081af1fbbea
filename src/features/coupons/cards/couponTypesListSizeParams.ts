import { getScreenDimensions } from '@/editions/scale';

const { width } = getScreenDimensions();

/** The sizes of coupon cards and their grids, from the window's width at start-up. */
export const couponTypesListSizeParams = {
  bigCardImageHeight: 0.42 * width,
  cardImageHeight: 0.28 * width,
  cardCouponInfoHeight: 0.23 * width,
  bigCardWidth: 0.9 * width,
  homeCarouselBigCardWidth: 0.6 * width,
  cardWidth: 0.42 * width,
  bigLogoSize: 0.14 * width,
  logoSize: 0.11 * width,
  /** At each side of a big card. */
  spaceBetweenCards: 0.05 * width,
  flatlistPaddingTop: 15,
  flatlistMarginTop: 15,
  borderRadius: 10,
  cardMarginBottom: 25,
  cardMarginBottomSmall: 15,
};
