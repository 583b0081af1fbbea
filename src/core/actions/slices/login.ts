import { createAction } from '@reduxjs/toolkit';
import type { OrganizationEntry } from '../contract';
import { createFieldReducer } from '../createFieldReducer';
import { setIsSending } from './adminMessages';
import { hiddenSmallModal, type SmallModalParams, type SmallModalState, toSmallModalState } from './smallModal';

interface LoginState extends SmallModalState {
  email: string | null;
  password: string | null;
  isSending: boolean;
}

const initialState: LoginState = { ...hiddenSmallModal, email: null, password: null, isSending: false };

export const setEmail = createAction<string | null>('SET_EMAIL');
export const setPassword = createAction<string | null>('SET_PASSWORD');
export const clearLoginState = createAction('CLEAR_LOGIN_STATE');
export const setSmallModalParams = createAction<SmallModalParams>('MODAL_SMALL_SET_PARAMAS');
/** Logs in with the form's address and password, or with a Facebook token. */
export const requestLogin = createAction<OrganizationEntry & { facebookToken?: string | null }>('LOGIN_REQUESTED');
/** Logs in or signs up through Facebook. `mode` names the screen's purpose for analytics. */
export const connectWithFacebook = createAction<OrganizationEntry & { mode: string }>('CONNECT_WITH_FACEBOOK');

/** The e-mail login form. */
export const login = createFieldReducer(
  initialState,
  { email: setEmail, password: setPassword, isSending: setIsSending },
  (state, action) => {
    if (clearLoginState.match(action)) return initialState;
    if (setSmallModalParams.match(action)) return { ...state, ...toSmallModalState(action.payload) };
    return undefined;
  },
);
