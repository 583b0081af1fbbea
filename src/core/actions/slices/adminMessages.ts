import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

interface AdminMessagesState {
  isSending: boolean;
  adminMsg: string | null;
}

const initialState: AdminMessagesState = { isSending: false, adminMsg: null };

export const setIsSending = createAction<boolean>('SET_IS_SENDING');
export const setAdminMsg = createAction<string | null>('SET_ADMIN_MSG');
/** Sends the message that the form holds. */
export const sendAdminMsg = createAction('SEND_ADMIN_MESSAGE_REQUESTED');

/** The form for a message to the administrators. */
export const adminMessages = createFieldReducer(initialState, { isSending: setIsSending, adminMsg: setAdminMsg });
