/*
 * Holds the address being typed and sends it on request. It starts from the user's present
 * address, so nothing counts as changed until an edit. The outcome of a send goes to the form or
 * the popup while the user is still on the screen, and to a toast after that.
 */
import { makeAutoObservable } from 'mobx';
import { Keyboard } from 'react-native';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyText } from '@/core/validation/tidyText';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import { getErrorCodeEmail } from '../checks';
import { changeEmail, isNewEmail } from './changeEmail';

export class StoreChangeEmail {
  error: string | undefined = undefined;
  isShowModalVerify = false;

  readonly changeEmail = new OneAtATime(
    'StoreChangeEmail-changeEmail',
    () => nameOnceLeft(tidyText(this.email), this.send, 'logger:sagas.oops'),
    (error) => showFailureToast(error, 'logger:sagas.oops', 'Common:failed.noAnswer'),
  );

  constructor(public email = '') {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /**
   * An emptied field differs from the saved address but is no change to send.
   */
  get isEmailChanged(): boolean {
    return tidyText(this.email) !== '' && isNewEmail(this.email);
  }

  setEmail(email: string) {
    // Every edit replaces the error, including one the server gave for the earlier text.
    this.error = getErrorCodeEmail(email);
    this.email = email;
  }

  closeModal() {
    this.isShowModalVerify = false;
  }

  private async send(isStillHere: () => boolean) {
    Keyboard.dismiss();
    // Taken before the wait, so a late toast names the address that was sent.
    const name = tidyText(this.email);
    this.error = await changeEmail(name);
    if (isStillHere()) this.isShowModalVerify = !this.error;
    // Another address may be on its way by now.
    else if (this.error) showToast(newsOf(name, this.error), 'error', true);
    else showToast(t('MerovaChangeEmail:verificationSent'), 'success', true);
  }
}

export const [ChangeEmailStoreProvider, useChangeEmailStore] = createStoreContext(
  ({ userInfoStore }) => new StoreChangeEmail(userInfoStore.email),
);
