import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';

/** Asks the server to mail a verification link, and opens the modal that says so. */
export class EmailVerification {
  isModalVerifyOpen = false;

  readonly send = new OneAtATime(
    'sendEmailVerification',
    async () => {
      throwIfRefused(await httpCall('sendverification'));
      this.isModalVerifyOpen = true;
    },
    (error) => showFailureToast(error, 'profile:verificationRefused'),
  );

  constructor() {
    makeAutoObservable(this);
  }

  readonly closeModal = () => {
    this.isModalVerifyOpen = false;
  };
}
