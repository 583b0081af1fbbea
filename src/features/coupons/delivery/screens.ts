import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { ActivationType, ActivationTypeAttributes } from '../catalogue/activationTypes';
import type { PriceInCurrency } from '../catalogue/couponType';
import type { ChallengeId } from '../purchase/contract';
import type { StoreCouponInfo } from '../purchase/StoreCouponInfo';

export interface DeliveryFormParams {
  couponTypeId: number;
  couponTitle?: string;
  activationType?: ActivationType;
  activationTypeAttributes?: ActivationTypeAttributes | null;
  /** With it, the form leads on to a payment. */
  priceInCurrency?: PriceInCurrency;
  /** The page that the purchase began on; it shows the refusals and the success of a payment. */
  storeCouponInfo?: StoreCouponInfo;
  dremwellChallengeId?: ChallengeId;
  raceId?: number;
  selectedColor?: string;
  selectedSize?: string;
  selectedDeliveryMethod?: number;
  isMultiPurchase?: boolean;
  /** The form sends the gift of a race's registration, which has no price. */
  isRaceJoiningGift?: boolean;
}

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.DELIVERY_FORM]: DeliveryFormParams;
  }
}

export const deliveryScreens: Screens = {
  [routes.DELIVERY_FORM]: async () => (await import('./form/ScreenDeliveryForm')).ScreenDeliveryForm,
};
