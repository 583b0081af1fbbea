import type { CouponTypesScreen } from '@/navigation/couponTypesScreens';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { PriceInCurrency } from '../catalogue/couponType';
import type { ChallengeId, PurchaseParams } from './contract';

export interface CouponInfoParams {
  couponTypeId: number;
  /** One of `performanceDataForBusinessOrigins`. */
  origin?: number;
  couponTypesCollectionId?: number;
  screenType?: CouponTypesScreen;
  /** The challenge whose reward the coupon is. */
  challengeId?: ChallengeId;
  isFromPostRaceCouponPopup?: boolean;
}

/** What a basket tells the coupon page that it began on. */
export interface BasketOutcome {
  isMultiPurchaseSuccess?: boolean;
  isMultiPurchaseFailed?: boolean;
}

export interface MultiPurchaseScreenParams {
  couponTypeId: number;
  couponCoins: number;
  priceInCurrency?: PriceInCurrency | null;
  /** Of the basket's parcel, in shekels. */
  deliveryCost?: number;
  couponTitle?: string;
  imageLink?: string | null;
  purchaseParams: PurchaseParams;
  /** A suggestion that was ordered from its own page, and so need not be in the basket. */
  orderedAlone?: number;
}

declare module '@/navigation/params' {
  interface RouteParams {
    /** An outcome alone returns to the page that is already open. */
    [routes.COUPON_INFO_NEW]: (CouponInfoParams & BasketOutcome) | BasketOutcome;
    [routes.MULTI_COUPON_PURCHASE_SCREEN]: MultiPurchaseScreenParams;
  }
}

export const purchaseScreens: Screens = {
  [routes.COUPON_INFO_NEW]: async () => (await import('./page/ScreenCouponInfo')).ScreenCouponInfo,
  [routes.MULTI_COUPON_PURCHASE_SCREEN]: async () =>
    (await import('./basket/MultiCouponPurchaseScreen')).MultiCouponPurchaseScreen,
};
