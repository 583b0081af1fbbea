import { type ActivationType, activationTypeCodes } from '../catalogue/activationTypes';

/** The ways in which a `MULTI_OPTION` coupon can reach the user. */
export const multiOptionDeliveryTypes = { DOORSTEP_DELIVERY: 1, COLLECTING_POINT_DELIVERY: 2, PICK_UP: 3 } as const;

/** A way that a coupon offers, and its extra price in shekels. The server may send either as text. */
export interface DeliveryOffer {
  /** One of `multiOptionDeliveryTypes`. */
  type: number | string;
  cost?: number | string | null;
}

export interface DeliveryMethod {
  type: number;
  cost: number;
}

/** The offered ways as numbers. Picking up is always free. */
export const toDeliveryMethods = (offers: DeliveryOffer[] = []): DeliveryMethod[] =>
  offers.map(({ type, cost }) => ({
    type: Number(type),
    cost: Number(type) === multiOptionDeliveryTypes.PICK_UP ? 0 : Number(cost ?? 0),
  }));

/** The cheapest way; of equals, the first. */
export const getDefaultDeliveryType = (methods: DeliveryMethod[]) =>
  [...methods].sort((first, second) => first.cost - second.cost)[0]?.type;

const SHIPPED_AS: Partial<Record<number, ActivationType>> = {
  [multiOptionDeliveryTypes.DOORSTEP_DELIVERY]: activationTypeCodes.DELIVERY,
  [multiOptionDeliveryTypes.COLLECTING_POINT_DELIVERY]: activationTypeCodes.PICK_UP,
};

/** The type whose road a coupon takes: a `MULTI_OPTION` coupon that is sent somewhere goes like every sent product. */
export function getRoadType(activationType: ActivationType, method: number | undefined): ActivationType {
  const isChosen = activationType === activationTypeCodes.MULTI_OPTION && method !== undefined;
  return (isChosen && SHIPPED_AS[method]) || activationType;
}

/** Whether a coupon is a product that a courier brings to an address or to a pick-up point. */
export const isShipped = (activationType: number | undefined) =>
  activationType === activationTypeCodes.DELIVERY || activationType === activationTypeCodes.PICK_UP;
