/*
 * Shows the coupon catalogue narrowed to service categories: first the categories, then pages of
 * offers from businesses that have a branch.
 */
import { defineFeature } from '../../api/feature';
import { categoriesOf, categoryIds } from '../coupons/catalogue/categories';
import { couponTypeRecord } from '../coupons/catalogue/couponTypes';
import { offersOf } from '../coupons/catalogue/offers';

const PAGE_SIZE = 10;
/**
 * Typed as number[] so that includes() accepts any category id. The list also stands in when a
 * request names no category.
 */
const SERVICE_CATEGORY_IDS: number[] = [categoryIds.HEALTH, categoryIds.GYM, categoryIds.BEAUTY, categoryIds.SPORT];

/**
 * Offers are filtered before they are cut, so an offset counts matching offers: 10 gives the
 * eleventh to the twentieth.
 */
export const professionalServices = defineFeature({
  signedIn: {
    'screens/professionalServices/getCategoriesData': (_params, call) =>
      categoriesOf(call)
        .map(({ categoryId, name }) => ({ categoryId: Number(categoryId), name }))
        .filter(({ categoryId }) => SERVICE_CATEGORY_IDS.includes(categoryId)),

    'screens/professionalServices/getCouponTypesData': ({ categoryId, offset, locationCoord }, call) =>
      offersOf(call.world)
        .filter(({ business }) => business.branch)
        .filter(({ business }) => (categoryId ? [categoryId] : SERVICE_CATEGORY_IDS).includes(business.categoryId))
        .slice(offset, offset + PAGE_SIZE)
        .map((offer) => couponTypeRecord(offer, call, locationCoord ?? undefined)),
  },
});
