/*
 * Sends a request for a password mail and reports how it ended. While the user is still on the
 * screen, a success opens the modal and an error stands under the field. After the user has left,
 * both become toasts that are tied to the address. Refusals by code go through `explain` and
 * thrown failures through the callback of `resetPassword`, and both end in `showError`.
 */
import { makeAutoObservable } from 'mobx';
import { getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyCase } from '@/core/validation/tidyText';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { rememberScreen } from '@/navigation/rememberScreen';
import { sendResetPasswordErrorTypes as codes } from '../contract';

const ERROR_TEXTS: Record<number, TextKey> = {
  [codes.ERROR_EMAIL_EMPTY]: 'resetPassword:error.emailEmpty',
  [codes.ERROR_EMAIL_NOT_EXISTS]: 'resetPassword:error.emailNotExists',
};

export class StoreResetPassword {
  errorText = '';
  isShowModalResetPassword = false;

  readonly resetPassword = new OneAtATime(
    'resetPassword',
    () => this.send(),
    (error) => this.showError(getFailureText(error, 'resetPassword:error.general')),
  );

  /**
   * Replaced at each `send`; until then it counts the user as present. It is kept out of
   * observation as a plain function that is swapped, not state to draw.
   */
  private isStillHere = () => true;

  constructor(
    public email: string,
    private readonly onSent?: (email: string) => void,
  ) {
    makeAutoObservable<this, 'isStillHere'>(this, { isStillHere: false }, { autoBind: true });
  }

  setEmail(email: string) {
    this.email = email;
    this.errorText = '';
  }

  closeModal() {
    this.isShowModalResetPassword = false;
    // In Corvena the screen has nothing more to offer once the mail is confirmed, so closing also
    // goes back.
    if (getIsCorvenaOrg()) goBack();
  }

  private async send() {
    this.errorText = '';
    // Set before the first possible error, since `showError` asks it where to show the text.
    this.isStillHere = rememberScreen();
    const email = tidyCase(this.email);
    if (!email) return this.explain(codes.ERROR_EMAIL_EMPTY);
    const answer = await httpCall('screens/resetPassword/sendResetPassword', { email, appType: getAppType() });
    if (!answer.isSuccess) this.explain(answer.errorCode);
    else if (this.isStillHere()) {
      this.isShowModalResetPassword = true;
      // The caller gets the tidied address, the one that was sent, and only if the user is still
      // here.
      this.onSent?.(email);
    } else showToast(newsOf(email, t('forgotPassword:resetPasswordMsg3')), 'success', true);
  }

  /**
   * The default covers a refusal without a code; a code outside `ERROR_TEXTS` gets the general
   * text.
   */
  private explain(errorCode = 0) {
    this.showError(t(ERROR_TEXTS[errorCode] ?? 'resetPassword:error.general'));
  }

  private showError(text: string) {
    this.errorText = text;
    // Whoever has gone back does not see it under the field.
    if (!this.isStillHere()) showToast(newsOf(this.email, text), 'error', true);
  }
}

export const [ResetPasswordStoreProvider, useResetPasswordStore] = createStoreContext(
  (_rootStore, { params }: ScreenProps<'RESET_PASSWORD'>) => new StoreResetPassword(params.email ?? '', params.onSent),
);
