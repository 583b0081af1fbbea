/*
 * Switches the public profile on or off, showing the new value before the server has answered. A
 * refusal counts as a failure, through throwIfRefused, and restores the old value.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import { setIsPublicProfile } from '@/core/actions/slices/privacy';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';

/** Flips the switch at once, and back again when the server does not take the change. */
export function* setIsPublicProfileSaga(): SagaIterator {
  // Read before the switch flips, as both the value to send and the way back come from it: true
  // sends false and returns to true on failure.
  const wasPublic: boolean = yield select((state: ActionState) => state.privacy.isPublicProfile);
  try {
    yield put(setIsPublicProfile(!wasPublic));
    yield call(() => httpCall('setispublicprofile', { isPublicProfile: !wasPublic }).then(throwIfRefused));
  } catch (error) {
    yield put(setIsPublicProfile(wasPublic));
    yield put(logError(error, 'setIsPublicProfileSaga'));
  }
}
