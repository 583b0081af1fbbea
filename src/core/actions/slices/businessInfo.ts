/*
 * Keeps one business id, null until set. `couponTypes` answers the same `setBusinessId`, so one
 * dispatch moves both slices.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

interface BusinessInfoState {
  businessId: number | null;
}

const initialState: BusinessInfoState = { businessId: null };

export const setBusinessId = createAction<number | null>('SET_BUSINESS_ID');

/** The business being shown. */
export const businessInfo = createFieldReducer(initialState, { businessId: setBusinessId });
