import type { ServerRefusal, ServerResult } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { ChallengeStatus } from '@/features/health/challenge/records';
import type { CouponTypesScreen } from '@/navigation/couponTypesScreens';
import type { ActivationType, ActivationTypeAttributes } from '../catalogue/activationTypes';
import type { CouponType, DisplayAttributesCouponType, PriceInCurrency } from '../catalogue/couponType';
import type { ActivatedCoupon } from '../myCoupons/contract';
import type { CriterionInfo, CriterionRefusal } from './criterion/contract';
import type { DeliveryOffer } from './deliveryMethods';

type Text = string | null;

export type ChallengeId = number | string;

/** @provisional The values. */
export const couponWarningTypes = {
  FREE_TEXT: 'FREE_TEXT',
  PERMISSION_GIVE_TUSLAN_PERSONAL_AND_PURCHASE_INFORMATION: 'PERMISSION_GIVE_TUSLAN_PERSONAL_AND_PURCHASE_INFORMATION',
} as const;

export type WarningPlace = 'isShowInCouponDescription' | 'isShowInConfirm' | 'isShowAfterPurchase';

export interface CouponWarning extends Partial<Record<WarningPlace, boolean>> {
  /** One of `couponWarningTypes`. */
  name: string;
  text?: string;
  sort?: number | null;
}

/** How a coupon is used: what its page and a bought coupon share. */
export interface CouponUsage {
  couponTypeId: number;
  couponTitle: string;
  businessId: number;
  businessName: string;
  businessLogo?: Text;
  businessPhone?: Text;
  activationType: ActivationType;
  activationTypeAttributes?: ActivationTypeAttributes | null;
  /** May hold the placeholder "<couponcode>". */
  externalLink?: Text;
  instructionText?: Text;
  couponWarnings?: CouponWarning[] | null;
  displayAttributes?: { isHideLogoBorder?: boolean } | null;
}

/** @provisional The layout. */
export interface CouponInfo extends CouponUsage {
  /** May hold HTML anchors. */
  couponDescription?: Text;
  businessDescription?: Text;
  imageLink?: Text;
  /** All of its pictures, when it has more than `imageLink`. */
  couponImages?: string[];
  couponCoins: number;
  priceInCurrency?: PriceInCurrency | null;
  /** The minutes for which a bought coupon is valid. */
  couponDuration?: number | null;
  location?: Text;
  shippingLocation?: Text;
  siteUrl?: Text;
  facebookUrl?: Text;
  instagramUrl?: Text;
  displayAttributesCouponType?: DisplayAttributesCouponType | null;
  multiOptionDeliveryTypes?: DeliveryOffer[];
  isCouponLiked?: boolean;
  /** Further coupons can be added to its payment. */
  isMultiPurchase?: boolean;
  isGymPass?: boolean;
  /** The race whose finishers are offered this coupon. */
  raceId?: number;
  couponsFromSameBusiness?: CouponType[];
  similarCoupons?: CouponType[];
}

/** Who gets a product and where: an address, a pick-up point, or a shipping point from the coupon's list. */
export interface DeliveryInfo {
  orderId?: string;
  userName?: string;
  email?: string;
  phone?: string;
  fullAddress?: string;
  city?: string;
  street?: string;
  houseNumber?: string;
  apartment?: string;
  country?: string;
  zipCode?: string;
  address?: string;
  comment?: string;
  pickupName?: string;
  pickupCode?: number | string;
  pickupType?: string;
  /** The house number of a pick-up point. */
  house?: string;
  isShippingPointFromList?: boolean;
  color?: string;
  size?: string;
  /** The answer of a payment names these three in its own way. */
  selectedColor?: string;
  selectedSize?: string;
  selectedPickupPoint?: { pickupName?: string };
}

/** A coupon that the user owns. */
export interface BoughtCoupon extends CouponUsage {
  couponId: number;
  /** What the user shows to the business. */
  activationCode?: Text;
  /** Until when it can be used. */
  endAtISOstring?: string;
  /** Ready to show, in place of `couponWarnings`. Corvena's home sends it. */
  couponWarning?: Text;
  /** Of a product that is sent: what came with the order, and its `orderId`. Without it the order opens as a coupon. */
  deliveryInfo?: DeliveryInfo;
  /** A gift code of an outside online shop. It comes without its code, which is fetched when the user opens it. */
  isAmazonCoupon?: boolean;
}

export interface PurchaseExtra {
  deliveryInfo?: DeliveryInfo;
  activationType?: ActivationType;
  /** @provisional One of `multiOptionDeliveryTypes`. */
  selectedDeliveryMethod?: number;
  /** @provisional */
  personalDetails?: { fullName: string; phoneNumber: string; isMailingApproved: boolean };
}

/** What a purchase sends, for coins or through the payment screens. */
export interface PurchaseParams {
  couponTypeId: number;
  locationCoord?: LocationCoord;
  extra?: PurchaseExtra;
  isSaveDeliveryInfo?: boolean;
  dremwellChallengeId?: ChallengeId;
  /** @provisional The status of that challenge, when it is the one on the home. */
  challengeStatus?: ChallengeStatus;
  raceId?: number;
  isRaceJoiningGift?: boolean;
}

/** What every road ends in. The payment page may report only part of it. */
export interface PurchaseResult {
  couponId?: number;
  activationCode?: Text;
  endAtISOstring?: string;
  activeCouponsArray?: ActivatedCoupon[];
  /** The new balance. Without it the old one stays on screen. */
  coinsTotal?: number;
  fitCreditTotal?: number;
  fitCreditToLoad?: number;
  fitCreditTotalBeforeLoad?: number;
  deliveryInfo?: DeliveryInfo;
  attributes?: { daysToDelivery?: number };
  criterionInfo?: CriterionInfo;
  isAdmin?: boolean;
}

export interface EarlierPurchase {
  couponTitle?: string;
  /** ISO 8601. */
  purchasedAt: string;
}

export interface PurchaseRefusal extends CriterionRefusal, Pick<PurchaseResult, 'attributes'> {
  /** @provisional The segment whose businesses are closed to the user. */
  segmentName?: string;
  /** @provisional The purchases that used up the user's quota. */
  purchases?: EarlierPurchase[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/couponInfo/getData': {
      params: {
        couponTypeId: number;
        reqOrigin: number | null;
        couponTypesCollectionId?: number;
        screenType?: CouponTypesScreen;
      };
      answer: ServerResult<CouponInfo>;
    };
    /** A refusal's code is one of `purchaseErrorCodes`. */
    'screens/couponInfo/validatePurchase': {
      params: PurchaseParams;
      answer: ServerResult<undefined, number, PurchaseRefusal>;
    };
    /** A refusal's code is one of `purchaseErrorCodes`. @changing */
    'screens/couponInfo/purchase': {
      params: PurchaseParams;
      answer: ServerResult<PurchaseResult, number, PurchaseRefusal>;
    };
    'screens/couponInfo/checkProximityBeforePurchase': {
      params: { couponTypeId: number; locationCoord: LocationCoord };
      /** @provisional Whether the user is far from the store. */
      answer: boolean;
    };
    'screens/multiPurchase/getCouponSuggestions': {
      params: { selectedCouponTypeId: number };
      /** @provisional */
      answer: ServerResult<{ linkedCoupons?: CouponType[] }>;
    };
    /** A refusal's code is one of `purchaseErrorCodes`. */
    'screens/couponInfo/validateBeforeMultiPurchase': {
      params: { couponTypeIds: number[]; locationCoord?: LocationCoord };
      answer: { isSuccess: true; verifiedCouponTypes: CouponType[] } | ServerRefusal<number, PurchaseRefusal>;
    };
  }
}
