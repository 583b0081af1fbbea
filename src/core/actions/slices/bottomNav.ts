/*
 * Holds the selected tab's number, which starts at 1 and is replaced by each `setSelectedTab`.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export const setSelectedTab = createAction<number>('SET_SELECTED_TAB');

/** The chosen bottom tab. */
export const bottomNav = createFieldReducer({ selectedTab: 1 }, { selectedTab: setSelectedTab });
