/*
 * Keeps the current segment and swaps it whole, which is why it uses `createReducer` instead of
 * the field-by-field `createFieldReducer`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

/**
 * Every field is optional because a new segment isn't filled up with defaults. After `{ segmentId:
 * 24 }`, `city_id` is undefined, not null, so readers must accept both.
 */
interface SegmentState {
  segmentId?: number | null;
  is_company?: boolean;
  city_id?: number | null;
  segment_features?: { stepsChallange?: boolean };
  theme?: object | null;
  start_date?: string | null;
  state?: string | null;
  name?: string | null;
}

const initialState: SegmentState = {
  segmentId: null,
  is_company: false,
  city_id: null,
  segment_features: { stepsChallange: false },
  theme: {
    color: null,
    colorDarker: null,
    homeBackground: null,
    homeLogoBottom: null,
    homeTopLogos: [],
    stepsChallange1: null,
    stepsChallange2: null,
    homeStepsButtonColor: null,
    circleLogoSelected: null,
    circleLogo: null,
  },
  start_date: null,
  state: null,
  name: null,
};

/** Replaces the whole slice: nothing of the former segment survives. */
export const setSegment = createAction<SegmentState | null>('SET_SEGMENT');

/** The segment of the chosen city or company. */
export const segment = createReducer(initialState, (builder) => {
  // Returning a new object replaces the state. Spreading a null payload gives `{}`, not the
  // initial state.
  builder.addCase(setSegment, (_state, action) => ({ ...action.payload }));
});
