/*
 * Holds the user's identity, step counts, coins and popup counters in one flat slice. Plain
 * setters go through the field map of `createFieldReducer`, which is tried first. The callback
 * after it handles what a plain write can't do: skipping empty values, adding to the held value,
 * writing two fields at once and resetting everything. `token`, `weeklySteps` and `monthlySteps`
 * are missing from the map because their actions have such rules.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

interface AuthState {
  token: string | null;
  email: string | null;
  userId: number | null;
  language: string | null;
  isAdmin: boolean;
  isLogSpecificUser: boolean;
  isEmailVerified: boolean;
  name: string | null;
  firstDepositIsMade: boolean;
  dailySteps: number | null;
  weeklySteps: number | null;
  monthlySteps: number | null;
  locationCord: { lat: number; lon: number } | null;
  locationPopupShownAt: string | null;
  cityPopupShownAt: string | null;
  featuresControl: Record<string, boolean> | null;
  /**
   * May be held as text, since `setCoinsTotal` stores its payload unconverted; convert it before
   * doing arithmetic. After `addCoins` it is a number.
   */
  coinsTotal: number | string | null;
  ratePopupDepositsCount: number;
  ratePopUpIsFilled: boolean;
  ratePopupShownCount: number;
  isSensor: boolean;
  isTrainer: boolean;
}

/**
 * Also the value that `clearAuthState` returns, so a default changed here changes the state after
 * a reset as well.
 */
const initialState: AuthState = {
  token: null,
  email: null,
  userId: null,
  language: null,
  isAdmin: false,
  isLogSpecificUser: false,
  isEmailVerified: false,
  name: null,
  firstDepositIsMade: false,
  dailySteps: null,
  weeklySteps: null,
  monthlySteps: null,
  locationCord: null,
  locationPopupShownAt: null,
  cityPopupShownAt: null,
  featuresControl: null,
  coinsTotal: null,
  ratePopupDepositsCount: 0,
  ratePopUpIsFilled: false,
  ratePopupShownCount: 0,
  isSensor: false,
  isTrainer: false,
};

export const setAuthEmail = createAction<string | null>('SET_AUTH_EMAIL');
export const setUserId = createAction<number | null>('SET_USER_ID');
export const setLanguage = createAction<string | null>('SET_LANGUAGE');
export const setIsAdmin = createAction<boolean>('SET_IS_ADMIN');
export const setIsLogSpecificUser = createAction<boolean>('SET_IS_LOG_SPECIFIC_USER');
export const setIsEmailVerified = createAction<boolean>('SET_IS_EMAIL_VERIFIED');
export const setName = createAction<string | null>('SET_NAME');
export const setFirstDepositIsMade = createAction<boolean>('SET_FIRST_DEPOSIT_IS_MADE');
/**
 * A plain write, so 0 is stored here, unlike the weekly and monthly counts in `setPeriodSteps`.
 */
export const setDailySteps = createAction<number | null>('SET_DAILY_STEPS');
export const setLocationCord = createAction<{ lat: number; lon: number } | null>('SET_LOCATION_CORD');
export const setLocationPopupShownAt = createAction<string | null>('SET_LOCATION_POPUP_SHOWN_AT');
export const setCityPopupShownAt = createAction<string | null>('SET_CITY_POPUP_SHOWN_AT');
export const setFeaturesControl = createAction<Record<string, boolean> | null>('SET_FEATURES_CONTROL');
export const setCoinsTotal = createAction<number | string | null>('SET_COINS_TOTAL');
export const ratePopupSetDepositCount = createAction<number>('RATE_POPUP_SET_DEPOSIT_COUNT');
export const setRatePopUpIsFilled = createAction<boolean>('SET_RATE_POP_UP_IS_FILLED');
export const ratePopupSetShownCount = createAction<number>('RATE_POPUP_SET_SHOWN_COUNT');
export const setIsSensor = createAction<boolean>('SET_IS_SENSOR');
export const setIsTrainer = createAction<boolean>('SET_IS_TRAINER');
export const setToken = createAction<string | null>('SET_TOKEN');
/**
 * Takes an amount to add, as a number or as numeric text; use `setCoinsTotal` to replace the
 * total.
 */
export const addCoins = createAction<number | string>('ADD_COINS');
export const ratePopupIncDepositCount = createAction('RATE_POPUP_INC_DEPOSIT_COUNT');
export const ratePopupIncShownCount = createAction('RATE_POPUP_INC_SHOWN_COUNT');
/**
 * Either count may be left out, and the one left out keeps its value.
 */
export const setPeriodSteps = createAction<{ weeklySteps?: number; monthlySteps?: number }>('SET_PERIOD_STEPS');
export const clearAuthState = createAction('CLEAR_AUTH_STATE');

/** The signed-in user's values, and the counters of the rate popup. */
export const auth = createFieldReducer(
  initialState,
  {
    email: setAuthEmail,
    userId: setUserId,
    language: setLanguage,
    isAdmin: setIsAdmin,
    isLogSpecificUser: setIsLogSpecificUser,
    isEmailVerified: setIsEmailVerified,
    name: setName,
    firstDepositIsMade: setFirstDepositIsMade,
    dailySteps: setDailySteps,
    locationCord: setLocationCord,
    locationPopupShownAt: setLocationPopupShownAt,
    cityPopupShownAt: setCityPopupShownAt,
    featuresControl: setFeaturesControl,
    coinsTotal: setCoinsTotal,
    ratePopupDepositsCount: ratePopupSetDepositCount,
    ratePopUpIsFilled: setRatePopUpIsFilled,
    ratePopupShownCount: ratePopupSetShownCount,
    isSensor: setIsSensor,
    isTrainer: setIsTrainer,
  },
  (state, action) => {
    // An empty or null token falls through to `undefined` and the old token stays, so
    // `clearAuthState` is the way to drop it.
    if (setToken.match(action) && action.payload) return { ...state, token: action.payload };
    // Both sides are converted because `+` would join text: '120' and 5 would give '1205' instead
    // of 125. A total still null counts as 0, so adding 5 gives 5.
    if (addCoins.match(action)) return { ...state, coinsTotal: Number(state.coinsTotal) + Number(action.payload) };
    if (ratePopupIncDepositCount.match(action))
      return { ...state, ratePopupDepositsCount: state.ratePopupDepositsCount + 1 };
    if (ratePopupIncShownCount.match(action)) return { ...state, ratePopupShownCount: state.ratePopupShownCount + 1 };
    if (setPeriodSteps.match(action)) {
      const { weeklySteps, monthlySteps } = action.payload;
      // `||` treats 0 like a missing count. With 9000 monthly steps held, a payload of 0 monthly
      // and 5000 weekly leaves 9000 and stores 5000.
      return {
        ...state,
        weeklySteps: weeklySteps || state.weeklySteps,
        monthlySteps: monthlySteps || state.monthlySteps,
      };
    }
    // Resets the whole slice, the language, popup times and rate counters included, not just the
    // token.
    if (clearAuthState.match(action)) return initialState;
    // `createFieldReducer` takes `undefined` as "not mine" and keeps the current state object.
    return undefined;
  },
);
