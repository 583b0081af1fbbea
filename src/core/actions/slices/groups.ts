import { createAction } from '@reduxjs/toolkit';
import type { ListedGroup } from '../contract';
import { createFieldReducer } from '../createFieldReducer';

type GroupsById = Record<number, ListedGroup>;

interface GroupsState {
  isFetching: boolean;
  lastGroupId: number | null;
  groupsById: GroupsById;
}

const initialState: GroupsState = { isFetching: false, lastGroupId: null, groupsById: {} };

export const setIsFetching = createAction<boolean>('SET_IS_FETCHING_GROUPS');
export const setLastGroupId = createAction<number | null>('SET_LAST_GROUP_ID');
/** Adds a page to the groups already held. */
export const setGroupsById = createAction<GroupsById>('SET_GROUPS_BY_ID');
/** Fetches the next page of the groups that match a filter. */
export const fetchGroups = createAction<string>('FETCH_GROUPS');

/** The groups fetched so far, page by page. */
export const groups = createFieldReducer(
  initialState,
  { isFetching: setIsFetching, lastGroupId: setLastGroupId },
  (state, action) => {
    if (setGroupsById.match(action)) return { ...state, groupsById: { ...state.groupsById, ...action.payload } };
    return undefined;
  },
);
