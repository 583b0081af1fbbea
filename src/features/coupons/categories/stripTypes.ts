import { LAST_GENERAL_CATEGORY_ID, type CategoryId } from '../catalogue/contract';

export const FIND_COUPONS_STRIP_CATEGORIES_BUTTON = 'categories';
export const FIND_COUPONS_STRIP_TYPE_ALL = 'all';
export const FIND_COUPONS_STRIP_TYPE_AUCTIONS = 'auctions';
/** Asks the server for the own category of the user's segment, whatever its id. */
export const FIND_COUPONS_STRIP_TYPE_SEGMENT = 'segment';
/** The own category of the Tuslan app's segment. */
export const FIND_COUPONS_STRIP_TYPE_TUSLAN = 1026;

export const getIsSegmentCategory = (categoryId: CategoryId | undefined) =>
  Number(categoryId) > LAST_GENERAL_CATEGORY_ID;
