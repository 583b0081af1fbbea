import { makeAutoObservable, observableRef } from 'mobx';
import { getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { tidyCase } from '@/core/validation/tidyText';
import { device } from '@/platform/device';
import { connectWithApple } from '../social/connectWithApple';
import { connectWithFacebook } from '../social/connectWithFacebook';
import { continueToSignUp, type SignInParams, type SocialAccount } from '../social/continueToSignUp';
import { loginErrors } from './contract';
import { login } from './login';

type Method = 'email' | 'facebook' | 'apple';

/** The ways in that one screen offers: one attempt runs at a time, and the last one's refusal is kept for showing. */
export class SignInStore {
  /** A code of `loginErrors`. */
  error: number | undefined = undefined;
  /** A ready text, for what has no code. */
  errorText: string | undefined = undefined;
  /** A social account without a user, while someone who came to log in is asked whether to open one. */
  unknownAccount: SocialAccount | undefined = undefined;

  private method: Method | undefined = undefined;

  private readonly attempt = new OneAtATime(
    'login',
    (method: Method, work: () => Promise<void>) => {
      this.method = method;
      this.clearError();
      return work();
    },
    (error) => this.setErrorText(getFailureText(error, 'login:failed')),
  );

  /** `params` are the screen's own; a sign-up that starts here carries them on. */
  constructor(readonly params: SignInParams = {}) {
    makeAutoObservable(this, { params: false, unknownAccount: observableRef }, { autoBind: true });
  }

  get isSending(): boolean {
    return this.attempt.isRunning;
  }

  /** The way in that is being tried now. */
  get sendingMethod(): Method | undefined {
    return this.isSending ? this.method : undefined;
  }

  setError(errorCode: number) {
    // Whoever came with an Apple account typed neither of the two.
    if (this.method === 'apple' && errorCode === loginErrors.ERROR_INCORRENT_EMAIL_OR_PASSWORD) {
      return this.setErrorText(t('Login:Alert.noMatchingAppleUserFoundWithIdNum.text'));
    }
    this.error = errorCode;
    if (!Object.values<number>(loginErrors).includes(errorCode)) this.setErrorText(t('login:failed'));
  }

  setErrorText(text: string) {
    this.errorText = text;
  }

  clearError() {
    this.error = undefined;
    this.errorText = undefined;
  }

  /** Whoever came to log in may have a user by another way in, and would not find their coins in a new one. */
  signUpWith(account: SocialAccount) {
    if (this.params.isNewUser === false) this.unknownAccount = account;
    else continueToSignUp(account, this);
  }

  forgetUnknownAccount() {
    this.unknownAccount = undefined;
  }

  openNewUser() {
    const account = this.unknownAccount;
    this.forgetUnknownAccount();
    if (account) continueToSignUp(account, this);
  }

  withEmail(typedEmail: string, typedPassword: string) {
    return this.attempt.run('email', async () => {
      const [email, password] = [tidyCase(typedEmail), typedPassword.trim()];
      if (!email) return this.setError(loginErrors.ERROR_NO_EMAIL);
      if (!password) return this.setError(loginErrors.ERROR_NO_PASSWORD);
      const idNum = this.params.idNum ?? null;
      await login({ email, password, idNum, uniqueId: device.getUniqueId(), appType: getAppType() }, this);
    });
  }

  withFacebook(isFromLoginScreen: boolean) {
    return this.attempt.run('facebook', () => connectWithFacebook(this, this.params, isFromLoginScreen));
  }

  withApple(isRegister: boolean) {
    return this.attempt.run('apple', () => connectWithApple(this, this.params, isRegister));
  }
}
