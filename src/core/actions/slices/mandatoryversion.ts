import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export const setIsFetchingMandatoryVersion = createAction<boolean>('SET_IS_FETCHING_MANDATORY_VERSION');
/** Asks the server whether a store update is required. */
export const checkMandatoryVersionExists = createAction('CHECK_MANDATORY_VERSION_EXISTS', () => ({
  payload: undefined,
  meta: { checkConnectivity: true },
}));

/** Whether the check for a required store update is running. */
export const mandatoryversion = createFieldReducer(
  { isFetching: false },
  { isFetching: setIsFetchingMandatoryVersion },
);
