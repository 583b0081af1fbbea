import type { SagaIterator } from 'redux-saga';
import { takeLatest, takeLeading } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import { sendAdminMsg } from '@/core/actions/slices/adminMessages';
import { donate } from '@/core/actions/slices/donations';
import { fetchGroups } from '@/core/actions/slices/groups';
import { checkRate, confirmTerms } from '@/core/actions/slices/home';
import { connectWithFacebook, requestLogin } from '@/core/actions/slices/login';
import { checkMandatoryVersionExists } from '@/core/actions/slices/mandatoryversion';
import { requestIsPublicProfile } from '@/core/actions/slices/privacy';
import { reportFailure } from '@/core/logging/reportFailure';
import { isExists } from '@/features/login/social/connectWithFacebook';
import { donateSaga } from '@/features/payments/donations/history/donateSaga';
import { facebook } from '@/platform/facebook';
import { connectWithFacebookSaga } from './connectWithFacebookSaga';
import { fetchGroupsSaga } from './fetchGroupsSaga';
import { checkMandatoryVersionExistsSaga, checkRateSaga, confirmTermsSaga, type GetHome } from './homeSagas';
import { loginSaga } from './loginSaga';
import { sendAdminMsgSaga } from './sendAdminMsgSaga';
import { setIsPublicProfileSaga } from './setIsPublicProfileSaga';

function logErrorSaga({ payload }: ReturnType<typeof logError>): void {
  reportFailure(payload.error, payload.logger, payload.isSilent);
}

/**
 * Every worker must catch its own failures: one that escapes ends all of them.
 * New state and new work belong in a store, not here.
 */
export function* rootSaga(getHome: GetHome): SagaIterator {
  yield takeLatest(logError.match, logErrorSaga);
  // A second press must not give the coins again.
  yield takeLeading(donate.match, donateSaga);
  // A second press must not send the message to everyone again.
  yield takeLeading(sendAdminMsg.match, sendAdminMsgSaga);
  // A second press must not confirm the terms again.
  yield takeLeading(confirmTerms.match, confirmTermsSaga, getHome);

  // No screen dispatches these: docs/architecture.md names the stores that do their work.
  yield takeLatest(checkMandatoryVersionExists.match, checkMandatoryVersionExistsSaga, getHome);
  yield takeLatest(requestIsPublicProfile.match, setIsPublicProfileSaga);
  yield takeLatest(fetchGroups.match, fetchGroupsSaga);
  yield takeLatest(checkRate.match, checkRateSaga);
  yield takeLatest(requestLogin.match, loginSaga);
  yield takeLatest(connectWithFacebook.match, connectWithFacebookSaga, { signIn: facebook.signIn, isExists });
}
