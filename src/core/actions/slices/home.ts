/*
 * Gathers the home screen's modal flags, deposit and step values, and one small message modal.
 * Most fields are plain writes through the setter map, and each flag is independent: opening one
 * modal doesn't close another. The small modal is the exception, as one action sets its five
 * fields together through `toSmallModalState`. `confirmTerms` and `checkRate` carry no payload and
 * change nothing in this reducer; their effect on the slice comes through setters dispatched
 * elsewhere.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';
import { hiddenSmallModal, type SmallModalParams, type SmallModalState, toSmallModalState } from './smallModal';

/**
 * Inherits the five `smallModal…` fields, which `login` holds as well in a separate copy.
 */
interface HomeState extends SmallModalState {
  isModalExplainShown: boolean;
  isModalPurchaseSuccessShown: boolean;
  isInDeposit: boolean;
  isStepsUserInputErrorShown: boolean;
  /**
   * Set apart from the coins and from the modal's flag, so set both numbers before raising
   * `isModalPurchaseSuccessShown`, or the modal can show the previous values.
   */
  modalPurchaseSuccessSteps: number | null;
  modalPurchaseSuccessCoins: number | null;
  /**
   * Null until set, which readers can tell apart from an empty list.
   */
  featuredProducts: object[] | null;
  isModalTermsAndConditionsShown: boolean;
  isModalTermsAndConditionsTextShown: boolean;
  stepsPerCoin: number | null;
  modalLocationMode: string | null;
  isModalRateShown: boolean;
  isModalCityShown: boolean;
  successMsg: string | null;
  isFetchingSteps: boolean;
}

/**
 * `hiddenSmallModal` is already in the slice's field form, so it can be spread here directly.
 */
const initialState: HomeState = {
  ...hiddenSmallModal,
  isModalExplainShown: false,
  isModalPurchaseSuccessShown: false,
  isInDeposit: false,
  isStepsUserInputErrorShown: false,
  modalPurchaseSuccessSteps: null,
  modalPurchaseSuccessCoins: null,
  featuredProducts: null,
  isModalTermsAndConditionsShown: false,
  isModalTermsAndConditionsTextShown: false,
  stepsPerCoin: null,
  modalLocationMode: null,
  isModalRateShown: false,
  isModalCityShown: false,
  successMsg: null,
  isFetchingSteps: false,
};

export const setIsModalExplainShown = createAction<boolean>('SET_IS_MODAL_EXPLAIN_SHOWN');
export const setIsModalPurchaseSuccessShown = createAction<boolean>('SET_IS_MODAL_PURCHASE_SUCCESS_SHOWN');
export const setIsInDeposit = createAction<boolean>('SET_IS_IN_DEPOSIT');
export const setIsStepsUserInputErrorShown = createAction<boolean>('SET_IS_STEPS_USER_INPUT_ERROR_SHOWN');
export const setModalPurchaseSuccessSteps = createAction<number | null>('SET_MODAL_PURCHASE_SUCCESS_STEPS');
export const setModalPurchaseSuccessCoins = createAction<number | null>('SET_MODAL_PURCHASE_SUCCESS_COINS');
export const setFeaturedProducts = createAction<object[] | null>('SET_FEATURED_PRODUCTS');
export const setIsModalTermsAndConditionsShown = createAction<boolean>('SET_IS_MODAL_TERMS_AND_CONDITIONS_SHOWN');
export const setIsModalTermsAndConditionsTextShown = createAction<boolean>(
  'SET_IS_MODAL_TERMS_AND_CONDITIONS_TEXT_SHOWN',
);
export const setStepsPerCoin = createAction<number | null>('SET_STEPS_PER_COIN');
export const setModalLocationMode = createAction<string | null>('SET_MODAL_LOCATION_MODE');
export const setIsModalRateShown = createAction<boolean>('SET_IS_MODAL_RATE_SHOWN');
export const setIsModalCityShown = createAction<boolean>('SET_IS_MODAL_CITY_SHOWN');
export const setSuccessMsg = createAction<string | null>('SET_SUCCESS_MSG');
export const setIsFetchingSteps = createAction<boolean>('SET_IS_FETCHING_STEPS');
/**
 * Takes the complete description of the message, even to hide it. `hiddenSmallModal` doesn't fit
 * as the payload, because its fields have the slice's names. The login form has its own action,
 * `setSmallModalParams`, so a message sent here doesn't open there.
 */
export const setHomeSmallModalParams = createAction<SmallModalParams>('SET_HOME_SMALL_MODAL_PARAMS');
/** Tells the server that the user accepted the terms, and closes their modal. */
export const confirmTerms = createAction('CONFIRM_TERMS_SAGA');
/** Opens the rate popup when it is due. */
export const checkRate = createAction('CHECK_RATE');

/** Flags and values of the home screen. */
export const home = createFieldReducer(
  initialState,
  {
    isModalExplainShown: setIsModalExplainShown,
    isModalPurchaseSuccessShown: setIsModalPurchaseSuccessShown,
    isInDeposit: setIsInDeposit,
    isStepsUserInputErrorShown: setIsStepsUserInputErrorShown,
    modalPurchaseSuccessSteps: setModalPurchaseSuccessSteps,
    modalPurchaseSuccessCoins: setModalPurchaseSuccessCoins,
    featuredProducts: setFeaturedProducts,
    isModalTermsAndConditionsShown: setIsModalTermsAndConditionsShown,
    isModalTermsAndConditionsTextShown: setIsModalTermsAndConditionsTextShown,
    stepsPerCoin: setStepsPerCoin,
    modalLocationMode: setModalLocationMode,
    isModalRateShown: setIsModalRateShown,
    isModalCityShown: setIsModalCityShown,
    successMsg: setSuccessMsg,
    isFetchingSteps: setIsFetchingSteps,
  },
  (state, action) => {
    // The spread comes second so that the new modal fields win over the held ones. All five are
    // written each time: a message with `button2: null` following one with two buttons leaves no
    // second button behind.
    if (setHomeSmallModalParams.match(action)) return { ...state, ...toSmallModalState(action.payload) };
    return undefined;
  },
);
