import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export const setIsPublicProfile = createAction<boolean>('SET_IS_PUBLIC_PROFILE');
/** Flips the switch and tells the server. */
export const requestIsPublicProfile = createAction('SET_IS_PUBLIC_PROFILE_REQUESTED');

/** The public-profile switch. */
export const privacy = createFieldReducer({ isPublicProfile: false }, { isPublicProfile: setIsPublicProfile });
