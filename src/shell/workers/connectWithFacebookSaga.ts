/*
 * Turns a Facebook sign-in into a login request, which rootSaga hands to loginSaga, a sign-up, or
 * an alert. The token has to come first, because the server's answer about the account behind it
 * decides between the three. A cancelled sign-in ends the worker without an error, while a failure
 * is caught and logged. Both outside calls come in through the facebook parameter, so a test can
 * pass its own.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import { type connectWithFacebook, requestLogin } from '@/core/actions/slices/login';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { navigateToRegisterStep2 } from '@/navigation/shortcuts';
import { showAlert } from '@/platform/alert';
import type { FacebookSignIn } from '@/platform/facebook/types';

interface FacebookAccount {
  exists: boolean;
  /**
   * Matters only when exists is false: without an address the sign-up is not opened and the user
   * gets an alert.
   */
  facebookEmail?: string | null;
}

/** What the worker needs of the login feature. */
export interface FacebookLogin {
  /** Opens Facebook's login, asking for the public profile and the e-mail address. */
  signIn(): Promise<FacebookSignIn>;
  /** Asks our server about the account behind a token. */
  isExists(facebookToken: string): Promise<FacebookAccount>;
}

/** Logs a known Facebook user in, and sends a new one on to the sign-up. */
export function* connectWithFacebookSaga(
  facebook: FacebookLogin,
  { payload: { mode, ...entry } }: ReturnType<typeof connectWithFacebook>,
): SagaIterator {
  // Puts mode into every event. It is taken out of entry, so neither the login request nor the
  // sign-up receives it.
  const report = (eventName: string, details?: object) => sendAnalyticsEvent(eventName, { mode, ...details });
  try {
    report(analyticsEvents.EVENT_FACEBOOK_CONNECT_REQUESTED);
    const signIn: FacebookSignIn = yield call(() => facebook.signIn());
    if (signIn.isCancelled) return report(analyticsEvents.EVENT_FACEBOOK_CANCEL_POPUP);

    const facebookToken = signIn.token;
    report(analyticsEvents.EVENT_FACEBOOK_GOT_TOKEN, { isToken: Boolean(facebookToken) });
    // Thrown inside the try, so a missing token ends like a failed call: logged, then reported as
    // EVENT_FACEBOOK_ERROR_POPUP.
    if (!facebookToken) throw new Error('Facebook gave no access token');

    const account: FacebookAccount = yield call(() => facebook.isExists(facebookToken));
    if (account.exists) {
      report(analyticsEvents.EVENT_FACEBOOK_IS_EXISTS);
      yield put(requestLogin({ ...entry, facebookToken }));
    } else if (account.facebookEmail) {
      report(analyticsEvents.EVENT_FACEBOOK_STEP_2);
      navigateToRegisterStep2({ ...entry, facebookToken });
    } else {
      report(analyticsEvents.EVENT_FACEBOOK_NO_EMAIL);
      showAlert(t('auth:facebook.sagas'), undefined, [{ text: t('Common:OK') }]);
    }
  } catch (error) {
    yield put(logError(error, 'connectWithFacebookSaga'));
    report(analyticsEvents.EVENT_FACEBOOK_ERROR_POPUP);
  }
}
