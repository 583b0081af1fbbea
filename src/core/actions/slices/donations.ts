/*
 * Holds what the donation screen shows: the typed amount, the fundraisers, the mode of the donate
 * modal and an error dialog. Every field has its own plain setter, and no action here changes two
 * fields, so a step that affects several needs several dispatches. `donate` and
 * `modalDonateCloseSuccess` match no setter and leave this state as it is.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Fundraiser } from '@/features/payments/donations/contract';
import { createFieldReducer } from '../createFieldReducer';

export const MODAL_DONATE_HIDDEN = 'hidden';
export const MODAL_DONATE_CONFIRM = 'confirm';
export const MODAL_DONATE_FETCHING = 'fetching';
export const MODAL_DONATE_SUCCESS = 'success';

/**
 * Built from the constants' literal types, so a new mode must be added here before
 * `setModalDonateMode` accepts it.
 */
type ModalDonateMode =
  | typeof MODAL_DONATE_HIDDEN
  | typeof MODAL_DONATE_CONFIRM
  | typeof MODAL_DONATE_FETCHING
  | typeof MODAL_DONATE_SUCCESS;

interface DonationsState {
  /**
   * Kept as text, so convert it before calculating with it.
   */
  coinsToDonate: string | null;
  activeFundraiser: Fundraiser | null;
  pastFundraisers: Fundraiser[];
  modalDonateMode: ModalDonateMode;
  shouldStartOnHistory: boolean;
  /**
   * Independent of `errorDialogMsg`: hiding the dialog leaves the text held, and showing a new
   * error takes both setters.
   */
  isErrorDialogVisible: boolean;
  errorDialogMsg: string;
}

const initialState: DonationsState = {
  coinsToDonate: null,
  activeFundraiser: null,
  pastFundraisers: [],
  modalDonateMode: MODAL_DONATE_HIDDEN,
  shouldStartOnHistory: false,
  isErrorDialogVisible: false,
  errorDialogMsg: '',
};

export const setCoinsToDonate = createAction<string | null>('SET_COINS_TO_DONATE');
export const setActiveFundraiser = createAction<Fundraiser | null>('SET_ACTIVE_FUNDRAISER');
export const setPastFundraisers = createAction<Fundraiser[]>('SET_PAST_FUNDRAISERS');
export const setModalDonateMode = createAction<ModalDonateMode>('SET_MODAL_DONATE_MODE');
export const setShouldStartOnHistory = createAction<boolean>('SET_SHOULD_START_ON_HISTORY');
export const setIsErrorDialogVisible = createAction<boolean>('SET_IS_ERROR_DIALOG_VISIBLE');
export const setErrorDialogMsg = createAction<string>('SET_ERROR_DIALOG_MSG');
/** Donates the typed amount to the active fundraiser. */
export const donate = createAction('DONATE');
export const modalDonateCloseSuccess = createAction('MODAL_DONATE_CLOSE_SUCCESS');

/** The coin-donation screen. */
export const donations = createFieldReducer(initialState, {
  coinsToDonate: setCoinsToDonate,
  activeFundraiser: setActiveFundraiser,
  pastFundraisers: setPastFundraisers,
  modalDonateMode: setModalDonateMode,
  shouldStartOnHistory: setShouldStartOnHistory,
  isErrorDialogVisible: setIsErrorDialogVisible,
  errorDialogMsg: setErrorDialogMsg,
});
