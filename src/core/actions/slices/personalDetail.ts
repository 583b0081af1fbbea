/*
 * Holds the values of the personal details being edited, plus the flag that opens the birth-year
 * modal. Each action writes one field and nothing is checked here, so a value arrives in the state
 * exactly as it was dispatched.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

interface PersonalDetailState {
  cityId: number | null;
  birthYear: number | null;
  isModalBirthYearOpen: boolean;
  isPelvaroSuspected: boolean;
  /**
   * Separate from `name` in the `auth` slice: `nameChanged` writes here and `setName` writes
   * there, so neither updates the other.
   */
  name: string | null;
  phone: string | null;
}

const initialState: PersonalDetailState = {
  cityId: null,
  birthYear: null,
  isModalBirthYearOpen: false,
  isPelvaroSuspected: false,
  name: null,
  phone: null,
};

export const setCityId = createAction<number | null>('SET_CITY_ID');
export const setBirthYear = createAction<number | null>('SET_BIRTH_YEAR');
export const setIsModalBirthYearOpen = createAction<boolean>('SET_IS_MODAL_BIRTH_YEAR_OPEN');
export const setIsPelvaroSuspected = createAction<boolean>('SET_IS_PELVARO_SUSPECTED');
export const nameChanged = createAction<string | null>('NAME_CHANGED');
export const setPersonalPhone = createAction<string | null>('SET_PERSONAL_PHONE');

/** Personal details while they are being edited. */
export const personalDetail = createFieldReducer(initialState, {
  cityId: setCityId,
  birthYear: setBirthYear,
  isModalBirthYearOpen: setIsModalBirthYearOpen,
  isPelvaroSuspected: setIsPelvaroSuspected,
  name: nameChanged,
  phone: setPersonalPhone,
});
