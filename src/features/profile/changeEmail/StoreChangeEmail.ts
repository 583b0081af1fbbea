import { makeAutoObservable } from 'mobx';
import { Keyboard } from 'react-native';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/ui/toast/showToast';
import { getErrorCodeEmail } from '../checks';
import { changeEmail, isNewEmail } from './changeEmail';

export class StoreChangeEmail {
  error: string | undefined = undefined;
  isShowModalVerify = false;

  readonly changeEmail = new OneAtATime(
    'StoreChangeEmail-changeEmail',
    () => this.send(),
    () => showToast(t('logger:sagas.oops'), 'error'),
  );

  constructor(public email = '') {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isEmailChanged(): boolean {
    return this.email.trim() !== '' && isNewEmail(this.email);
  }

  setEmail(email: string) {
    this.error = getErrorCodeEmail(email);
    this.email = email;
  }

  closeModal() {
    this.isShowModalVerify = false;
  }

  private async send() {
    Keyboard.dismiss();
    this.error = await changeEmail(this.email);
    this.isShowModalVerify = !this.error;
  }
}

export const [ChangeEmailStoreProvider, useChangeEmailStore] = createStoreContext(
  ({ userInfoStore }) => new StoreChangeEmail(userInfoStore.email),
);
