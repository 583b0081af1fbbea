import type { ActivationTypeAttributes } from '@/features/coupons/catalogue/activationTypes';
import { type DeliveryOffer, multiOptionDeliveryTypes } from '@/features/coupons/purchase/deliveryMethods';
import type { Localized } from '../../../localized';
import { slice, type World } from '../../../world';
import type { Offer } from '../catalogue/offers';

/** How an offer is sold, beyond its price. */
export interface Terms extends Pick<ActivationTypeAttributes, 'sizes' | 'isPhoneCallCoupon'> {
  stock: number;
  /** How many of it one member may buy. */
  quota?: number;
  colors?: Localized[];
  shippingPoints?: Localized[];
  deliveryOffers?: DeliveryOffer[];
  isMultiPurchase?: boolean;
  isGymPass?: boolean;
  raceId?: number;
  /** Closed to the demo members, who are not on the client's list. */
  isForListedMembers?: boolean;
  /** These two refuse the members of an organisation. */
  isBlocked?: boolean;
  isOutOfBudget?: boolean;
  needsPersonalDetails?: boolean;
  isSoldInStoreOnly?: boolean;
}

const USUAL_STOCK = 200;

const COLORS = [
  { he: 'כחול', en: 'Blue', ar: 'أزرق' },
  { he: 'שחור', en: 'Black', ar: 'أسود' },
  { he: 'ירוק', en: 'Green', ar: 'أخضر' },
];

const SHIPPING_POINTS = [
  { he: 'דיזנגוף 50, תל אביב', en: '50 Dizengoff St, Tel Aviv', ar: 'شارع ديزنغوف 50، تل أبيب' },
  { he: 'יפו 97, ירושלים', en: '97 Jaffa St, Jerusalem', ar: 'شارع يافا 97، القدس' },
  { he: 'שדרות מוריה 41, חיפה', en: '41 Moriah Blvd, Haifa', ar: 'جادة موريا 41، حيفا' },
];

const DELIVERY_OFFERS = [
  { type: multiOptionDeliveryTypes.DOORSTEP_DELIVERY, cost: 25 },
  { type: multiOptionDeliveryTypes.COLLECTING_POINT_DELIVERY, cost: 12 },
  { type: multiOptionDeliveryTypes.PICK_UP, cost: 0 },
];

// The demo members cannot afford 123, and have already bought 111.
const DEMO_TERMS: Record<number, Partial<Terms>> = {
  106: { colors: COLORS, sizes: ['S', 'M', 'L', 'XL'] },
  109: { deliveryOffers: DELIVERY_OFFERS },
  111: { quota: 1 },
  113: { isBlocked: true },
  115: { needsPersonalDetails: true },
  116: { isOutOfBudget: true },
  117: { isMultiPurchase: true },
  122: { shippingPoints: SHIPPING_POINTS },
  123: { isGymPass: true },
  124: { isSoldInStoreOnly: true },
  126: { deliveryOffers: DELIVERY_OFFERS },
  128: { stock: 0 },
  129: { isForListedMembers: true },
  135: { isPhoneCallCoupon: true },
};

const allTermsOf = slice((_world: World) => new Map<number, Terms>());

/** An offer's terms, to read or change. */
export function termsOf(world: World, { couponTypeId }: Pick<Offer, 'couponTypeId'>): Terms {
  const terms = allTermsOf(world).get(couponTypeId) ?? { stock: USUAL_STOCK, ...DEMO_TERMS[couponTypeId] };
  allTermsOf(world).set(couponTypeId, terms);
  return terms;
}
