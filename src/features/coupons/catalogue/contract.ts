import type { Acknowledgement } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { CouponType } from './couponType';

/** A category of the server, or one of the texts "all", "auctions" and "segment". */
export type CategoryId = number | string;

/** Ids above this one are the own categories of client segments. */
export const LAST_GENERAL_CATEGORY_ID = 1000;

export interface CouponCategory {
  categoryId: CategoryId;
  name: string;
  image_url_big?: string;
  image_url_big_selected?: string;
}

export interface Business {
  business_id: number;
  name?: string;
  description?: string | null;
  desc_long?: string | null;
  /** May hold line breaks. */
  location?: string | null;
  hours?: string | null;
  phone?: string | null;
  /** The square logo. */
  image_url?: string | null;
  /** The large picture. */
  biz_pic_url?: string | null;
  biz_pic_url_height?: number | null;
  info_url?: string | null;
  site_url?: string | null;
  facebook_url?: string | null;
  instagram_url?: string | null;
}

interface Located {
  locationCoord?: LocationCoord;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/couponTypes/getData': {
      params: Located & {
        categoryId?: CategoryId;
        businessId?: number;
        couponTypesCollectionId?: number;
        reqOrigin?: number;
        /** Null for the first page, then 1, 2 and so on. */
        pageNumber: number | null;
        sortOptionId?: number;
      };
      answer: {
        /** @provisional `steps`, what the price is worth in steps. */
        couponTypes?: (CouponType & { steps?: number })[];
        /** @provisional The business that was asked for. */
        business?: Business;
      };
    };
    /**
     * The answer's `categoryId` names the category that it holds, or "All" is marked. Only when the app asks for "all" does
     * `shouldOpenDefaultCategory` leave the choice to the server. Tuslan asks for 1026, its members' own category, which
     * `categories` must list too.
     */
    'screens/findCouponsNew/getData': {
      params: Located & {
        categoryId: CategoryId;
        isGetCategories?: boolean;
        shouldOpenDefaultCategory: boolean;
        /** In that category: true asks for what costs coins alone, and false for only what costs money too. */
        isSegmentCategory?: { segmentCatagoryOnlyCostsHealthCoinsSelected: boolean } | null;
        sortOptionId?: number;
        offset?: number;
      };
      answer: { couponTypes?: CouponType[]; categories?: CouponCategory[]; categoryId?: CategoryId | null };
    };
    /** @provisional The records of `businesses` and `categories`. */
    'screens/findCoupons/getData': {
      params: Located & { categoryId: CategoryId; sortBy: number; cityName: string | null };
      answer: { businesses?: Business[]; couponTypes?: CouponType[]; categories?: CouponCategory[] };
    };
    'screens/freeTextSearch/getData': { params: Located & { searchText: string }; answer: { results?: CouponType[] } };
    'screens/searchCoupon/search': {
      params: { searchText: string; sortOptionId?: number };
      answer: { results?: CouponType[] };
    };
    'screens/searchCoupon/getSearchScreenData': {
      params: void;
      answer: { lastTextsSearches?: string[]; popularSearchTexts?: string[] };
    };
    'screens/preferences/getUserPreferencesArray': { params: void; answer: { preferences?: number[] | null } };
    /** @changing */
    'screens/preferences/setUserPreferences': {
      params: { preferencesArray: number[] };
      answer: Acknowledgement;
    };
  }
}
