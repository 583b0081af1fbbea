import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export const setIsConnected = createAction<boolean>('SET_IS_CONNECTED');

/** Whether the server can be reached. */
export const network = createFieldReducer({ isConnected: true }, { isConnected: setIsConnected });
