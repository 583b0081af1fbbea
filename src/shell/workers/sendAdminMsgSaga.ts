/*
 * Posts the administrator's message and tells the result in a toast. The text is read from the
 * store, not from the action, and is never cleared here, so a failed message can be sent again
 * without retyping.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import { setIsSending } from '@/core/actions/slices/adminMessages';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';

/** Sends the text of the administrator's form, which keeps it either way. */
export function* sendAdminMsgSaga(): SagaIterator {
  const adminMsg: string | null = yield select((state: ActionState) => state.adminMessages.adminMsg);
  // Trimming serves only this check: a null or blank text ends the worker before the sending flag
  // is set, and other texts go out with their spaces.
  if (!adminMsg?.trim()) return;
  try {
    yield put(setIsSending(true));
    yield call(() => httpCall('sendadminmsg', { adminMsg }).then(throwIfRefused));
    yield put(setIsSending(false));
    showToast(t('admin:adminMessages.sent'), 'success');
  } catch (error) {
    yield put(setIsSending(false));
    yield put(logError(error, 'sendAdminMsgSaga', true));
    showFailureToast(error);
  }
}
