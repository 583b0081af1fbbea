import { makeAutoObservable } from 'mobx';
import { getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { tidyCase } from '@/core/validation/tidyText';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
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
    (error) => (this.errorText = getFailureText(error, 'resetPassword:error.general')),
  );

  constructor(public email: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setEmail(email: string) {
    this.email = email;
    this.errorText = '';
  }

  closeModal() {
    this.isShowModalResetPassword = false;
    if (getIsCorvenaOrg()) goBack();
  }

  private async send() {
    this.errorText = '';
    const email = tidyCase(this.email);
    if (!email) return this.showError(codes.ERROR_EMAIL_EMPTY);
    const answer = await httpCall('screens/resetPassword/sendResetPassword', { email, appType: getAppType() });
    if (answer.isSuccess) this.isShowModalResetPassword = true;
    else this.showError(answer.errorCode);
  }

  private showError(errorCode = 0) {
    this.errorText = t(ERROR_TEXTS[errorCode] ?? 'resetPassword:error.general');
  }
}

export const [ResetPasswordStoreProvider, useResetPasswordStore] = createStoreContext(
  (_rootStore, { params }: ScreenProps<'RESET_PASSWORD'>) => new StoreResetPassword(params.email ?? ''),
);
