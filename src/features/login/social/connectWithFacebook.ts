/*
 * Carries a Facebook sign-in from its dialog to a login, a refusal or a sign-up, depending on what
 * the server knows about the token. Refusals go to the store, but errors are not caught here, so
 * the caller has to handle a rejected promise.
 */
import { getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { rememberScreen } from '@/navigation/rememberScreen';
import { device } from '@/platform/device';
import { facebook } from '@/platform/facebook';
import { loginErrors } from '../session/contract';
import { login } from '../session/login';
import { isForMembersOnly, type SignInParams, type SocialHost } from './continueToSignUp';

/** Asks our server about the account behind a Facebook token. */
export const isExists = (facebookToken: string) => httpCall('isExist', { facebookToken, appType: getAppType() });

/** Logs a known Facebook account in. An unknown one signs up, except on the login screens of two editions. */
export async function connectWithFacebook(
  store: SocialHost,
  params: SignInParams,
  isFromLoginScreen: boolean,
): Promise<void> {
  const signIn = await facebook.signIn();
  if (signIn.isCancelled) return;
  const facebookToken = signIn.token;
  // A missing token without a cancellation counts as a failure, not as a quiet return.
  if (!facebookToken) throw new Error('Facebook gave no access token');
  const isStillHere = rememberScreen();
  const { exists, facebookEmail } = await isExists(facebookToken);
  if (!isStillHere()) return;

  // The screen's own number wins over the organisation's. The members-only check below reads
  // params alone, so a number found only in orgLoginInfo does not trigger it.
  const idNum = params.idNum ?? params.orgLoginInfo?.idNum;
  const appType = getAppType();
  // A known account logs in even without an e-mail address; the address matters only in the last
  // step before a sign-up.
  if (exists) await login({ facebookToken, idNum: idNum ?? null, uniqueId: device.getUniqueId(), appType }, store);
  else if (isFromLoginScreen && isForMembersOnly(params))
    store.setError(loginErrors.ERROR_NO_FACEBOOK_USER_FOUND_WITH_MATCHING_ID_NUM);
  else if (isFromLoginScreen && getIsCorvenaOrg()) store.setErrorText(t('login:facebook.noSuchUser'));
  else if (!facebookEmail) store.setErrorText(t('auth:facebook.sagas'));
  else store.signUpWith({ facebookToken, ...(idNum && { idNum }) });
}
