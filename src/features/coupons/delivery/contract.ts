import type { ActivationType } from '../catalogue/activationTypes';

export type DeliveryDetail =
  | 'userName'
  | 'phone'
  | 'email'
  | 'country'
  | 'zipCode'
  | 'address'
  | 'city'
  | 'street'
  | 'houseNumber'
  | 'apartment'
  | 'comment';

/** What the user asked to keep at an earlier order. */
export type SavedDeliveryDetails = Partial<Record<DeliveryDetail, string | number | null>>;

/** A courier's pick-up point. The server may send further fields, and wants the record back whole. */
export interface PickupPoint {
  pickupName: string;
  pickupCode: number | string;
  street: string;
  house: string;
  city: string;
}

export const pickupErrorCodes = { ERROR_LOCATION_NOT_FOUND: 2 } as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** What an order with `isSaveDeliveryInfo` asked to keep. */
    'screens/deliveryForm/getScreenData': { params: { activationType?: ActivationType }; answer: SavedDeliveryDetails };
    /** `errorCode` is one of `pickupErrorCodes`. */
    'screens/deliveryPickup/getPickupPointsHFD': {
      params: { city: string; couponTypeId: number };
      /** An `errorCode` other than 0, or the points. */
      answer: { errorCode?: number; extra?: { pickupPoints: PickupPoint[]; pickupCompany: string } };
    };
  }
}
