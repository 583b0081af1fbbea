/*
 * Gives the coupon catalogue's routes their parameter types and their screens. The `declare
 * module` block merges the types into the app's `RouteParams`, under the same `routes` constants
 * that key `catalogueScreens`. Each entry leads to an async loader with a dynamic import, so a
 * screen's module is fetched when its loader runs, not when this table is read.
 */
import type { CouponTypesScreen } from '@/navigation/couponTypesScreens';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { CategoryId } from './contract';

export interface CouponTypesParams {
  categoryId?: CategoryId;
  businessId?: number;
  couponTypesCollectionId?: number;
  /** One of `performanceDataForBusinessOrigins`. */
  origin?: number;
  /** Without it the screen is a plain list. */
  type?: CouponTypesScreen;
  /** The business's logo; `imageUrl` wins. */
  imageUrl?: string | null;
  businessLogo?: string | null;
  /**
   * Puts a plain gap in place of the business header, and chooses the gift title in CORVENA_ORG's
   * bar when no business name is shown there.
   */
  isFromRegisterGiftModal?: boolean;
  /**
   * The title of the bar, ahead of the business's name. CORVENA_ORG's bar does not read it.
   */
  categoryName?: string;
}

interface StoreParams {
  categoryId?: CategoryId;
  categoryName?: string;
  origin?: number;
  isFromShowAll?: boolean;
}

interface SearchParams {
  isSelfServiceSegment?: boolean;
  isSearchTopBar?: boolean;
}

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.COUPON_TYPES]: CouponTypesParams;
    [routes.FIND_COUPONS]: StoreParams;
    [routes.FIND_COUPONS_NEW]: StoreParams;
    [routes.SEARCH_ALL]: SearchParams;
    [routes.SEARCH_COUPONS]: SearchParams;
    [routes.LIKED_COUPONS]: { isSelfServiceSegment?: boolean; isLikedCouponsTopBar?: boolean };
    /** Picture addresses, and the one to show first, from 0. */
    [routes.COUPON_IMAGE]: { couponImages?: string[]; activeSlide?: number };
  }
}

/**
 * Shared, so that FIND_COUPONS in PENDRIX and CORVENA_ORG opens the very screen that
 * FIND_COUPONS_NEW opens.
 */
const newStore = async () => (await import('../store/ScreenFindCouponsNew')).ScreenFindCouponsNew;
const search = async () => (await import('../search/ScreenSearchCoupons')).ScreenSearchCoupons;

export const catalogueScreens: Screens = {
  [routes.FIND_COUPONS]: {
    default: async () => (await import('../olderStore/ScreenFindCoupons')).ScreenFindCoupons,
    PENDRIX: newStore,
    CORVENA_ORG: newStore,
  },
  [routes.FIND_COUPONS_NEW]: newStore,
  [routes.SEARCH_ALL]: search,
  [routes.SEARCH_COUPONS]: search,
  [routes.COUPON_TYPES]: async () => (await import('../couponTypes/ScreenCouponTypes')).ScreenCouponTypes,
  [routes.LIKED_COUPONS]: async () => (await import('../likes/ScreenLikedCoupons')).ScreenLikedCoupons,
  [routes.PREFERENCES]: async () => (await import('../preferences/ScreenPreferences')).ScreenPreferences,
  [routes.CHOOSE_COUPON_TYPE]: async () => (await import('../business/ScreenChooseCouponType')).ScreenChooseCouponType,
  [routes.BUSINESS_INFO]: async () => (await import('../business/ScreenBusinessInfo')).ScreenBusinessInfo,
  [routes.COUPON_IMAGE]: async () => (await import('../gallery/ScreenCouponImage')).ScreenCouponImage,
};
