/*
 * Holds what is typed into the sign-up form and takes it through one attempt. `submit` runs
 * `check`, which tidies the inputs, tests them locally, asks the server and then either sets an
 * error or opens the next screen with a merged record. An answer is used only if the user is still
 * on the screen and has not corrected what was sent. A thrown failure ends in the error callback
 * of `submit`.
 */
import { makeAutoObservable } from 'mobx';
import { appTypes, getAppType } from '@/core/appTypes';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
import { tidyCase, tidyPassword, tidyText } from '@/core/validation/tidyText';
import { jsVersion } from '@/core/versions/jsVersion';
import { SignInStore } from '@/features/login/session/SignInStore';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { errorTypes, type RegistrationWizardInfo } from '../contract';
import { enterOwnAccount } from '../finish/finishRegistration';
import { checkEmailPassword, UNKNOWN_ERROR } from './checkEmailPassword';
import { validateInputs } from './registerForm';

/**
 * Only the last branch also hands over the store itself, as `form`.
 */
function openNextScreen(registrationWizardInfo: RegistrationWizardInfo, form: StoreRegister) {
  if (getAppType() === appTypes.MEROVA) navigate(routes.SAVE_MEROVA_USER_PHONE_NUMBER, { registrationWizardInfo });
  else if (getAppType() === appTypes.TUSLAN) navigate(routes.SELECT_TUSLAN_COMMUNITIES, { registrationWizardInfo });
  else navigate(routes.REGISTER_STEP_2, { registrationWizardInfo, form });
}

/** The first step of a sign-up by e-mail. */
export class StoreRegister {
  name = '';
  email = '';
  confirmEmail = '';
  password = '';
  confirmPassword = '';
  /** A code of `errorTypes`. */
  error: number | undefined = undefined;
  /** Why the last attempt brought no verdict, where that is known. */
  failureText: string | undefined = undefined;

  readonly signIn: SignInStore;
  readonly submit = new OneAtATime(
    'checkEmailPassword',
    () => this.check(),
    (error) => this.setError(UNKNOWN_ERROR, findFailureText(error)),
  );

  constructor(readonly params: ScreenProps<'REGISTER'>['params']) {
    // The sheet's name goes before the organisation's; `||` passes over a blank one as well as a
    // missing one.
    this.name = params.orgLoginInfo?.nameFromExternalSheetData || params.orgLoginInfo?.name || '';
    this.signIn = new SignInStore(params);
    // `autoBind` lets methods be handed over as bare callbacks. `params` and `signIn` are left out
    // of observation.
    makeAutoObservable(this, { params: false, signIn: false }, { autoBind: true });
  }

  get isEmailNotMatch(): boolean {
    return this.error === errorTypes.ERROR_EMAIL_WASNT_CONFIRM;
  }

  setText(field: 'name' | 'email' | 'confirmEmail' | 'password' | 'confirmPassword', text: string) {
    this[field] = text;
    // `failureText` may stay behind: the alert draws nothing without a code, and `setError`
    // replaces both together.
    this.error = undefined;
  }

  /**
   * An action of its own, because code after an `await` no longer runs inside the action that
   * began it.
   */
  private setError(code: number | undefined, failureText?: string) {
    this.error = code;
    this.failureText = failureText;
  }

  private async check() {
    const { orgLoginInfo } = this.params;
    // Tidied copies are tested and sent, while the fields keep what was typed.
    const [password, confirmPassword] = [tidyPassword(this.password), tidyPassword(this.confirmPassword)];
    const [email, confirmEmail] = [tidyCase(this.email), tidyCase(this.confirmEmail)];
    // Used before and after the request, so that like is compared with like. A blank field falls
    // back on the organisation's name.
    const readName = () => tidyText(this.name) || orgLoginInfo?.name || '';
    const name = readName();
    // Also clears the code and text of the last attempt when nothing is wrong.
    this.setError(validateInputs({ name, email, confirmEmail, password, confirmPassword }));
    if (this.error) return;

    // Must be taken before the `await`, while the screen that asks is still the open one.
    const isStillHere = rememberScreen();
    const answer = await checkEmailPassword({
      email,
      confirmEmail,
      password,
      isOnlyOnePasswordField: false,
      appType: getAppType(),
      uniqueId: device.getUniqueId(),
      jsVersion,
      name,
    });
    // What was corrected meanwhile is for its user to send, once it is whole.
    const isCorrected =
      tidyCase(this.email) !== email || tidyPassword(this.password) !== password || readName() !== name;
    if (!isStillHere() || isCorrected) return;
    if (!answer.isSuccess) {
      const isTaken = answer.errorCode === errorTypes.ERROR_EXIST_EMAIL;
      // A taken address may be the user's own account, so the typed details are first tried as a
      // login. The code shows only if that fails; other codes skip the attempt.
      if (!isTaken || !(await enterOwnAccount(email, password))) this.setError(answer.errorCode);
      return;
    }
    const { extra } = answer;
    // Without the e-mail and the password the finishing call would make an account that nobody can enter.
    const credentials = { email: extra?.email || email, password: extra?.password || password };
    // Later spreads win: the server's `extra` over the organisation's data, then the credentials,
    // and the typed name over all.
    const record = { ...orgLoginInfo, ...extra, ...credentials, name };
    // A blank `idNum` in `extra` would hide the organisation's: with `7` there and a blank from
    // the server, this restores `7`.
    openNextScreen({ ...record, idNum: record.idNum || orgLoginInfo?.idNum }, this);
  }
}

export const [RegisterStoreProvider, useRegisterStore] = createStoreContext(
  (_rootStore, { params }: ScreenProps<'REGISTER'>) => new StoreRegister(params),
);
