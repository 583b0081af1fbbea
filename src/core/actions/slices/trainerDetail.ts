/*
 * Keeps the chosen company's name, null until one is set. `setCompanyName` is the one action this
 * reducer answers, and null clears the name again.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

interface TrainerDetailState {
  companyName: string | null;
  isPelvaroSuspected: boolean;
}

const initialState: TrainerDetailState = { companyName: null, isPelvaroSuspected: false };

export const setCompanyName = createAction<string | null>('SET_COMPANY_NAME');

/** The company chosen on the change-company screen. */
export const trainerDetail = createFieldReducer(initialState, { companyName: setCompanyName });
