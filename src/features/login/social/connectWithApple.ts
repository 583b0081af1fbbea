/*
 * Carries a sign-in with Apple from the system's sheet to its outcome. The server says whether the
 * account is known, and that answer leads to a login, a refusal shown through the store or a
 * sign-up with the same credentials. A failure is logged and becomes the store's error text, so
 * callers need no catch of their own.
 */
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { getFailureText } from '@/core/toast/showFailureToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { apple } from '@/platform/apple';
import { loginErrors } from '../session/contract';
import { login } from '../session/login';
import { isForMembersOnly, type SignInParams, type SocialHost } from './continueToSignUp';

/** Logs a known Apple account in. An unknown one signs up, except on the login screens of two editions. */
export async function connectWithApple(store: SocialHost, params: SignInParams, isRegister: boolean): Promise<void> {
  try {
    const credential = await apple.signIn();
    // No credential means there is nothing to go on with, and the store is left without an error.
    if (!credential) return;
    // Remembered after Apple's sheet closes and checked after the server answers: whoever has left
    // the screen meanwhile is neither logged in nor moved on.
    const isStillHere = rememberScreen();
    const { identityToken, nonce, givenName, nickname } = credential;
    const { isExists } = await httpCall('screens/loginOrRegister/isUserExistsByAppleAccount', { identityToken, nonce });
    if (!isStillHere()) return;

    const account = { appleIdentityToken: identityToken, appleNonce: nonce };
    if (isExists) await login({ ...account, idNum: params.idNum ?? null }, store);
    else if (!isRegister && isForMembersOnly(params)) store.setError(loginErrors.ERROR_INCORRENT_EMAIL_OR_PASSWORD);
    else if (!isRegister && getIsCorvenaOrg()) store.setErrorText(t('CorvenaOrg:Login:apple:error:noSuchUser'));
    else store.signUpWith({ fullName: givenName || nickname || undefined, ...account });
  } catch (error) {
    logException(error, 'AppleLogin');
    store.setErrorText(getFailureText(error, 'login:failed'));
  }
}
