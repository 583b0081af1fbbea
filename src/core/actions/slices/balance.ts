/*
 * Keeps a single loading flag, false at the start; the balance figure itself has no field here.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export const setIsFetchingBalanceInfo = createAction<boolean>('SET_IS_FETCHING_BALANCE_INFO');

/** Whether the balance is loading. */
export const balance = createFieldReducer({ isFetching: false }, { isFetching: setIsFetchingBalanceInfo });
