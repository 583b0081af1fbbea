import { makeAutoObservable } from 'mobx';
import { getAppType } from '@/core/appTypes';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
import { tidyCase, tidyPassword } from '@/core/validation/tidyText';
import { validateEmail } from '@/core/validation/validateEmail';
import { navigate } from '@/navigation/actions';
import { whileHere } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { errorTypes } from '../../contract';
import { enterOwnAccount } from '../../finish/finishRegistration';
import { checkEmailPassword, UNKNOWN_ERROR } from '../../register/checkEmailPassword';
import { findPasswordError } from '../../register/password';
import { openStep, withFields, type WizardParams, type WizardProps } from '../wizardParams';

function findError({ email, password }: { email: string; password: string }): number | undefined {
  if (!email) return errorTypes.ERROR_NO_EMAIL;
  return validateEmail(email) ? findPasswordError(password) : errorTypes.ERROR_INCORRENT_EMAIL;
}

/** The new account's e-mail address and password. */
export class StoreRegisterCorvenaOrgStep5 {
  email = '';
  password = '';
  error: number | undefined = undefined;
  /** Why the last attempt brought no verdict, where that is known. */
  failureText: string | undefined = undefined;

  readonly submit = new OneAtATime(
    'checkEmailPassword',
    () => this.check(),
    (error) => this.showFailure(error),
  );

  constructor(readonly params: WizardParams) {
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  /** Whoever comes on again neither waits for the answer that they have left, nor reads an old refusal. */
  dispose() {
    this.submit.release();
    this.error = undefined;
  }

  setEmail(text: string) {
    this.email = text;
    this.error = undefined;
  }

  setPassword(text: string) {
    this.password = text;
    this.error = undefined;
  }

  private showFailure(error: unknown) {
    this.error = UNKNOWN_ERROR;
    this.failureText = findFailureText(error);
  }

  private async check() {
    const credentials = { email: tidyCase(this.email), password: tidyPassword(this.password) };
    this.failureText = undefined;
    this.error = findError(credentials);
    if (this.error) return;

    const request = { ...credentials, appType: getAppType(), uniqueId: device.getUniqueId() };
    const answer = await whileHere(checkEmailPassword(request));
    // What was corrected meanwhile is for its user to send, once it is whole.
    const isCorrected =
      tidyCase(this.email) !== credentials.email || tidyPassword(this.password) !== credentials.password;
    if (!answer || isCorrected) return;
    if (answer.isSuccess) return navigate(routes.REGISTER_CORVENA_ORG_STEP_6, withFields(this.params, credentials));
    const isTaken = answer.errorCode === errorTypes.ERROR_EXIST_EMAIL;
    if (!isTaken || !(await enterOwnAccount(credentials.email, credentials.password))) this.error = answer.errorCode;
  }
}

export const [RegisterCorvenaOrgStep5StoreProvider, useRegisterCorvenaOrgStep5Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => openStep(StoreRegisterCorvenaOrgStep5, params),
);
