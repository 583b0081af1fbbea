/** The height of the coupon's picture. */
export const IMAGE_HEIGHT = 221;

/** The page's inset at both sides. */
export const PADDING = 20;
