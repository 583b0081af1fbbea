import type { Acknowledgement, ServerResult } from '@/core/server/functions';
import type { PriceInCurrency } from '@/features/coupons/catalogue/couponType';
import type { PurchaseParams, PurchaseRefusal, PurchaseResult } from '@/features/coupons/purchase/contract';

export const errorCodesDiscount = {
  WRONG_CODE: 1,
  CODE_WAS_ACTIVATED: 2,
  CODE_WAS_ACTIVATED_BY_YOU: 3,
  CODE_EXPIRED: 4,
} as const;

export interface CardPurchaseData {
  lastFourDigits?: string | null;
  isOtherCard?: boolean;
  isSaveForLater?: boolean;
  isHideSaveCreditCardForLater?: boolean;
  isDiscountAvailable?: boolean;
  /** Without the delivery, whose cost the app adds. The payment must charge both. */
  priceInCurrency?: PriceInCurrency | null;
}

/** What every way of paying sends. */
export interface Order extends Pick<PurchaseParams, 'locationCoord'> {
  couponTypeId?: number;
  purchaseParams?: PurchaseParams;
}

export interface RunningGroupOrder {
  isFromTrainingGroups?: boolean;
  runningGroupSubscriptionPrice?: number;
  groupId?: number;
}

/** What the hosted payment page posts, as JSON text, when it is done. */
export interface PaymentPageMessage {
  /** A running group's subscription was paid. */
  isPurchaseTrainingGroupsSuccess?: boolean;
  /** 1, "1" or true for a payment that went through. */
  isSuccess?: number | string | boolean;
  /** A whole basket was paid. */
  isMultiPurchaseSuccess?: boolean;
  /** What was bought, as a purchase with coins answers it. */
  resFromPurchase?: { extra?: PurchaseResult | null } | null;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/purchaseWithCreditCard/getData': {
      params: { couponTypeId?: number; couponTypeIdBasket?: number[] };
      answer: CardPurchaseData;
    };
    /**
     * The price is again that without the delivery, and 0 when the code pays for everything: the payment page then has
     * nothing to charge. A code without a price is refused. `errorCode` is one of `errorCodesDiscount`.
     */
    'screens/purchaseWithCreditCard/applyDiscount': {
      params: { code: string; couponTypeId?: number };
      answer: { priceAfterDiscount?: number | null; errorCode?: number; discountText?: string };
    };
    /** A refusal's code is one of `purchaseErrorCodes`. @changing */
    'screens/purchaseWithCreditCard/purchaseCouponWithToken': {
      params: Order & { lastFourDigitsCreditCard?: string | null; isDelivryAfterPurchaseWithTokenSupported: true };
      answer: ServerResult<PurchaseResult, number, PurchaseRefusal>;
    };
    /** A refusal's code is one of `purchaseErrorCodes`. */
    'screens/couponInfo/startSaveCreditCard': {
      params: Order & RunningGroupOrder;
      answer: ServerResult<{ saveCreditUrl?: string } | undefined, number, PurchaseRefusal>;
    };
    /**
     * A basket is one parcel: all of it goes where `purchaseParams` say. A refusal's code is one of `purchaseErrorCodes`.
     */
    'screens/couponInfo/startPurchaseCouponWithCurrencyPrice': {
      params: Order & { couponTypesBasket?: number[]; discountCode?: string };
      answer: ServerResult<{ paymentUrl?: string } | undefined, number, PurchaseRefusal>;
    };
    'screens/creditCards/getData': { params: void; answer: { lastFourDigits?: string | null } };
    /** @changing */
    'screens/creditCards/deleteCreditCard': { params: void; answer: Acknowledgement };
  }
}
