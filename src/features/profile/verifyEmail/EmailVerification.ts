import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError, throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/ui/toast/showToast';

/** Asks the server to mail a verification link, and opens the modal that says so. A failed call is only logged. */
export class EmailVerification {
  isModalVerifyOpen = false;

  readonly send = new OneAtATime(
    'sendEmailVerification',
    async () => {
      throwIfRefused(await httpCall('sendverification'));
      this.isModalVerifyOpen = true;
    },
    (error) => {
      if (error instanceof RefusalError) showToast(t('profile:verificationRefused'), 'error');
    },
  );

  constructor() {
    makeAutoObservable(this);
  }

  readonly closeModal = () => {
    this.isModalVerifyOpen = false;
  };
}
