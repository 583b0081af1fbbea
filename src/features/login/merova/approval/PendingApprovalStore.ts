/*
 * Holds the state of the popup that a minor sees while a parent's answer is outstanding. `wait`
 * sets the minor and opens the realtime channel; an answer clears the minor again and shows a
 * toast. While the minor is set, `resend` can repeat the request, and `close` or `correctParent`
 * ends both popup and channel.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Applicant } from '../contract';
import { parentsApprovalForUnderage } from '../requests';
import { ParentsApprovalChannel } from './ParentsApprovalChannel';

/** A minor who comes back while the parent has not answered yet. */
export class PendingApprovalStore {
  /** Set while the popup shows. */
  minor: Applicant | undefined = undefined;

  readonly resend = new OneAtATime(
    'parentsApproval',
    () => this.sendAgain(),
    (error) => showFailureToast(error, 'loginMerova:alreadySentPopup.failed'),
  );

  private readonly channel = new ParentsApprovalChannel();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async wait(minor: Applicant) {
    this.minor = minor;
    const onGetResponse = () => {
      this.minor = undefined;
      showToast(t('loginMerova:alreadySentPopup.answered'));
    };
    // This settles once the channel is open, not once the parent has answered. A failure to open
    // is only logged, so the popup stays up and resending still works.
    await this.channel
      .open({ idNum: minor.idNum, onGetResponse })
      .catch((error: unknown) => logException(error, 'parentsApproval'));
  }

  close() {
    this.minor = undefined;
    this.channel.closeConnection();
  }

  /** Asks for the parent's details anew: the form may have gone to a mistyped number. */
  correctParent() {
    // Taken before `close`, which clears the field that the navigation needs.
    const { minor } = this;
    this.close();
    if (minor) navigate(routes.PARENTS_APPROVAL, minor);
  }

  private async sendAgain() {
    if (!this.minor) return;
    extraOf(await parentsApprovalForUnderage({ ...this.minor, isClaimExist: true }));
    showToast(t('loginMerova:alreadySentPopup.sent'));
  }
}
