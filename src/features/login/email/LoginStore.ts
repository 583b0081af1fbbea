/*
 * Holds what is typed in the e-mail login form and passes it to a `SignInStore`, which does the
 * sending and keeps the error. Each edit clears that error, and while a sign-in is being sent the
 * ways out of the form are shut. A visit to the password reset comes back through a callback that
 * refills the form.
 */
import { makeAutoObservable } from 'mobx';
import { createStoreContext } from '@/core/state/createStoreContext';
import { byEdition } from '@/editions/byEdition';
import { goBack, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { SignInStore } from '../session/SignInStore';
import type { SignInParams } from '../social/continueToSignUp';

const hasLetter = (text: string) => /[a-z]/i.test(text);

/** The e-mail login form of every edition. */
export class LoginStore {
  email = '';
  password = '';
  readonly signIn: SignInStore;

  constructor(params?: SignInParams) {
    this.signIn = new SignInStore(params);
    // Binding matters here: the form passes these methods as bare handlers, and `awaitNewPassword`
    // travels as a navigation parameter.
    makeAutoObservable(this, { signIn: false }, { autoBind: true });
  }

  /** Only Merova holds its button back; elsewhere an empty field gets its error text. */
  get isButtonDisabled(): boolean {
    // For `MEROVA` the address needs at least one Latin letter: "12@3" keeps the button disabled
    // even with a password, "a" with a password enables it.
    return byEdition({ default: false, MEROVA: !this.password || !hasLetter(this.email) });
  }

  setEmail(email: string) {
    this.email = email;
    this.signIn.clearError();
  }

  setPassword(password: string) {
    this.password = password;
    this.signIn.clearError();
  }

  /**
   * Does not look at `isButtonDisabled`, so the caller has to check it first.
   */
  submitLogin() {
    return this.signIn.withEmail(this.email, this.password);
  }

  forgotPassword() {
    // Does nothing during a sign-in, so its answer cannot arrive while the user is on the reset
    // screen.
    if (!this.signIn.isSending) navigate(routes.RESET_PASSWORD, { email: this.email, onSent: this.awaitNewPassword });
  }

  /** The address may have been corrected on the way. */
  awaitNewPassword(email: string) {
    this.setEmail(email);
    // The old password no longer applies after a reset, so the user has to type the new one.
    this.setPassword('');
  }

  leave() {
    if (!this.signIn.isSending) goBack();
  }
}

export const [LoginStoreProvider, useLoginStore] = createStoreContext(
  (_rootStore, { params }: { params: SignInParams }) => new LoginStore(params),
);
