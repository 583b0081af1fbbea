/*
 * Sends the login form to the server and turns the answer into a stored session. The order
 * matters: the token is checked, the user's properties go into the root store, that store is
 * persisted, and only then does the app restart. A failure before the restart is logged.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import { setIsSending } from '@/core/actions/slices/adminMessages';
import type { requestLogin } from '@/core/actions/slices/login';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getRootStore } from '@/core/rootStore';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { persist } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import { device } from '@/platform/device';
import { restartApp } from '@/platform/restart';

/** Logs in, stores the session and restarts: the next start puts the token into the request headers. */
export function* loginSaga({ payload }: ReturnType<typeof requestLogin>): SagaIterator {
  try {
    // In the request the form's e-mail and password come after the payload and win over it; the
    // payload adds the rest, such as a facebookToken. A null field is passed on as it is, since &&
    // skips the trimming.
    const form: ActionState['login'] = yield select((state: ActionState) => state.login);
    const request = {
      ...payload,
      email: form.email && form.email.trim().toLowerCase(),
      password: form.password && form.password.trim(),
      uniqueId: device.getUniqueId(),
    };
    yield put(setIsSending(true));
    const user: AnswerOf<'login'> = yield call(() => httpCall('login', request));
    // Checked before setProps, so an answer without a token changes no user data and causes no
    // restart.
    if (!user.token) throw new Error('The login answer has no token');
    sendAnalyticsEvent(analyticsEvents.EVENT_TYPE_LOGIN);

    const rootStore = getRootStore();
    setProps(user, rootStore);
    // Awaited, because a restart during the write could lose the session the next start needs.
    yield call(persist, rootStore.userInfoStore);
    yield put(setIsSending(false));
    restartApp();
  } catch (error) {
    yield put(setIsSending(false));
    yield put(logError(error, 'loginSaga'));
  }
}
