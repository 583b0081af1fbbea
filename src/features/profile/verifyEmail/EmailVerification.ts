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
      if (await this.sendNewEmail()) return;
      throwIfRefused(await httpCall('sendverification'));
      this.isModalVerifyOpen = true;
    },
    (error) => showFailureToast(error, 'profile:verificationRefused', 'Common:failed.noAnswer'),
  );

  /**
   * `sendNewEmail` is for a form whose address may not be saved yet: the server mails the link when the address changes. It
   * resolves to whether there was a new one, and tells what became of it.
   */
  constructor(private readonly sendNewEmail = async () => false) {
    makeAutoObservable(this);
  }

  readonly closeModal = () => {
    this.isModalVerifyOpen = false;
  };
}
