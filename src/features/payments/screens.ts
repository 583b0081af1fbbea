import type { CouponType, PriceInCurrency } from '@/features/coupons/catalogue/couponType';
import type { PurchaseResult } from '@/features/coupons/purchase/contract';
import type { StoreCouponInfo } from '@/features/coupons/purchase/StoreCouponInfo';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { Order, RunningGroupOrder } from './contract';

/** What is paid for: a coupon, a basket or a running group. */
export interface PaidFor extends Pick<Order, 'couponTypeId'>, Pick<RunningGroupOrder, 'groupId'> {
  couponTypesBasket?: CouponType[];
}

export interface CheckoutParams extends PaidFor {
  saveCreditUrl?: string;
  paymentUrl?: string;
  onEzcountSuccess?: (result?: PurchaseResult) => void;
}

export interface CardPurchaseParams
  extends PaidFor, Order, RunningGroupOrder, Pick<CheckoutParams, 'onEzcountSuccess'> {
  storeCouponInfo?: StoreCouponInfo;
  couponTitle?: string;
  businessLogo?: string | null;
  /** Without the delivery. */
  priceInCurrency?: PriceInCurrency | null;
  /** Of the chosen delivery, in shekels. The server's price leaves it out. */
  deliveryCost?: number;
  coins?: number;
}

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.PURCHASE_WITH_CREDIT_CARD]: CardPurchaseParams;
    [routes.EZCOUNT_CHECKOUT]: CheckoutParams;
  }
}

export const paymentScreens: Screens = {
  [routes.PURCHASE_WITH_CREDIT_CARD]: async () =>
    (await import('./card/ScreenPurchaseWithCreditCard')).ScreenPurchaseWithCreditCard,
  [routes.EZCOUNT_CHECKOUT]: async () => (await import('./checkout/ScreenEzcountCheckout')).ScreenEzcountCheckout,
  [routes.CREDIT_CARDS]: async () => (await import('./savedCard/ScreenCreditCards')).ScreenCreditCards,
  [routes.FIT_CREDIT]: async () => (await import('./fitCredit/ScreenFitCredit')).ScreenFitCredit,
  [routes.DONATIONS]: async () => (await import('./donations/history/ScreenDonations')).ScreenDonations,
  [routes.DONATION_NEW]: async () => (await import('./donations/coins/ScreenDonationNew')).ScreenDonationNew,
};
