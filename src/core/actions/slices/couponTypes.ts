/*
 * Keeps the coupon types by id, together with the business they are fetched for and a loading
 * flag. A fetch is reported by a starting action and then by a succeeded or failed one, both of
 * which end the loading. `setBusinessId` changes just the id here; the types already held stay
 * until the next success.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PriceInCurrency } from '@/features/coupons/catalogue/couponType';
import { createFieldReducer } from '../createFieldReducer';
import { setBusinessId } from './businessInfo';

export interface CouponTypeRecord {
  coupon_type_id: number;
  business_id: number | string;
  title?: string;
  coins: number;
  /** What it costs besides the coins. */
  priceInCurrency?: PriceInCurrency | null;
  steps?: number;
}

type CouponTypesById = Record<number, CouponTypeRecord>;

interface CouponTypesState {
  couponTypesById: CouponTypesById;
  isFetching: boolean;
  businessId: number | null;
}

const initialState: CouponTypesState = { couponTypesById: {}, isFetching: false, businessId: null };

export const fetchCouponTypesStarting = createAction('FETCH_COUPON_TYPES_STARTING');
export const fetchCouponTypesSucceeded = createAction<CouponTypesById>('FETCH_COUPON_TYPES_SUCEEDED');
export const fetchCouponTypesFailed = createAction('FETCH_COUPON_TYPES_FAILED');

/** The coupon types of one business. */
export const couponTypes = createFieldReducer(initialState, { businessId: setBusinessId }, (state, action) => {
  if (fetchCouponTypesStarting.match(action)) return { ...state, isFetching: true };
  if (fetchCouponTypesFailed.match(action)) return { ...state, isFetching: false };
  // Replaces the held types instead of merging, so types absent from the new answer disappear. A
  // failure keeps the old ones.
  if (fetchCouponTypesSucceeded.match(action)) return { ...state, couponTypesById: action.payload, isFetching: false };
  return undefined;
});
