/*
 * Keeps the typed number and the outcome of asking about it. A run of submit goes through login,
 * which checks the number locally, asks the edition's IdentityCheck and ends in an error text, the
 * not-eligible modal or a navigation. Errors thrown on the way become errorText through the
 * callback given to OneAtATime.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { tidyDigits } from '@/core/validation/tidyText';
import { validateIdNum } from '@/core/validation/validateIdNum';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { IdentityCheck } from './identityChecks';

/** Sorts an identity number into a member who logs in, a member who signs up, and someone who is not eligible. */
export class IdentityLoginStore {
  userIdNum = '';
  errorText: string | undefined = undefined;
  isLimitedUser = false;
  isModalNotEligibleUserVisible = false;

  /** With `allowLimited`, a member with limited rights is let through. */
  readonly submit: OneAtATime<void, [allowLimited?: boolean]>;

  constructor(readonly check: IdentityCheck) {
    this.submit = new OneAtATime(
      check.tag,
      (allowLimited = false) => this.login(allowLimited),
      (error) => (this.errorText = getFailureText(error, check.failureText)),
    );
    // Binding lets screens pass closeModal or continueAsLimitedUser as bare callbacks.
    makeAutoObservable(this, { check: false }, { autoBind: true });
  }

  setUserIdNum(text: string, maxLength?: number) {
    // Tidied before it is cut: ' 100000000' with a maxLength of 9 keeps all nine digits. Without
    // maxLength nothing is cut.
    this.userIdNum = tidyDigits(text).slice(0, maxLength);
    this.errorText = undefined;
  }

  closeModal() {
    this.isModalNotEligibleUserVisible = false;
  }

  continueAsLimitedUser() {
    this.closeModal();
    // Asks the server again, now with allowLimited; a person who is no member still gets the
    // modal.
    return this.submit.run(true);
  }

  private async login(allowLimited: boolean) {
    const idNum = this.userIdNum;
    this.errorText = undefined;
    // Taken before the await, so that a late answer cannot navigate from another screen.
    const isStillHere = rememberScreen();
    const standing = validateIdNum(idNum) ? await this.check.ask(idNum) : this.check.invalidNumberText;
    // A number that was corrected meanwhile is for its user to send, once it is whole.
    if (!isStillHere() || idNum !== this.userIdNum) return;
    if (typeof standing === 'string') {
      this.errorText = t(standing);
      return;
    }

    const { isMember, isLimitedUser = false, isAlreadyRegistered, orgLoginInfo } = standing;
    this.isLimitedUser = isLimitedUser;
    if (!isMember || (isLimitedUser && !allowLimited)) {
      this.check.onNotEligible?.();
      this.isModalNotEligibleUserVisible = true;
    } else if (isAlreadyRegistered) {
      navigate(routes.LOGIN, { idNum });
    } else {
      if (!orgLoginInfo) throw new Error('A new member came without the record for the sign-up');
      // idNum comes last, so the number that was asked about replaces one in the record.
      navigate(routes.REGISTER, { orgLoginInfo: { ...orgLoginInfo, idNum } });
    }
  }
}

export const [IdentityLoginStoreProvider, useIdentityLoginStore] = createStoreContext(
  (_rootStore, { check }: { check: IdentityCheck }) => new IdentityLoginStore(check),
);
