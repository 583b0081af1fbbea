/*
 * Fetches one page of groups for a filter and puts it into the store. The id of the last group
 * received stays in the store between runs and goes out with the next request, which is how the
 * pages follow each other.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import { type fetchGroups, setGroupsById, setIsFetching, setLastGroupId } from '@/core/actions/slices/groups';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';

export function* fetchGroupsSaga({ payload: filter }: ReturnType<typeof fetchGroups>): SagaIterator {
  try {
    yield put(setIsFetching(true));
    const { lastGroupId }: ActionState['groups'] = yield select((state: ActionState) => state.groups);
    const { groups }: AnswerOf<'getgroups'> = yield call(() => httpCall('getgroups', { filter, lastGroupId }));
    // After a page with groups 3 and 8 the next request sends 8. An empty page stores null, so the
    // request after it carries no last id.
    yield put(setLastGroupId(groups.at(-1)?.group_id ?? null));
    yield put(setGroupsById(Object.fromEntries(groups.map((group) => [group.group_id, group]))));
    yield put(setIsFetching(false));
  } catch (error) {
    yield put(setIsFetching(false));
    yield put(logError(error, 'fetchGroupsSaga'));
  }
}
