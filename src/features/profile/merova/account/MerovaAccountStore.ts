import { makeAutoObservable } from 'mobx';
import { Keyboard } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { isAnswerLost } from '@/core/server/httpErrors';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import type { OrganizationContact } from '@/core/user/segmentFeatures';
import { unlessMade } from '@/core/user/unlessMade';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { tidyPhone, tidyText } from '@/core/validation/tidyText';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { getContactUsModal } from '@/features/login/merova/requests';
import { goBack } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { changeEmail, isNewEmail } from '../../changeEmail/changeEmail';
import { getErrorCodeEmail, getErrorCodeName } from '../../checks';
import { errorCodesPhone } from '../../contract';
import { showSaveFailure, updateUser } from '../../saving';

/** In the order in which they are sent. */
const ROWS = ['name', 'email', 'phoneNumber'] as const;

export type Row = (typeof ROWS)[number];

const CHECKS: Record<Row, (value: string) => string | undefined> = {
  name: getErrorCodeName,
  email: getErrorCodeEmail,
  phoneNumber: (phone) => (validatePhoneNumber(phone) ? undefined : t('MerovaChangeEmail:phoneNumberInput.error')),
};

const PHONE_REFUSALS: Record<number, TextKey> = {
  [errorCodesPhone.ERROR_PHONE_CHECK_ID_FAILED]: 'MerovaChangeEmail:phoneInput.error.text',
  [errorCodesPhone.ERROR_PHONE_LIMIT_REACHED]: 'MerovaChangeEmail:phoneInput.error.limiter',
};

/** A Merova member's name, e-mail and phone, each of which the server takes or refuses by itself. */
export class MerovaAccountStore {
  /** The other rows stay the user's own, which may be changed on another phone meanwhile. */
  private readonly changes: Partial<Record<Row, string>> = {};
  errors: Partial<Record<Row, string>> = {};
  errorCodePhoneNumber: number | undefined = undefined;
  /** Set while the contact modal is open. */
  contactOrganizationModal: OrganizationContact | undefined = undefined;

  readonly save = new OneAtATime('MerovaAccountStore-save', () => this.sendChanges(), showSaveFailure);

  readonly openContact = new OneAtATime('getContactUsModal', async () => {
    this.contactOrganizationModal = await getContactUsModal({ segmentId: MEROVA_SEGMENT_ID });
  });

  constructor(readonly user: UserInfoStore) {
    makeAutoObservable(this, { user: false }, { autoBind: true });
  }

  get values(): Record<Row, string> {
    const { name, email, userPhone } = this.user;
    return { name, email: email ?? '', phoneNumber: userPhone ?? '', ...this.changes };
  }

  setValue(row: Row, value: string) {
    this.changes[row] = row === 'phoneNumber' ? tidyPhone(value) : value;
    this.errors[row] = CHECKS[row](value);
    if (row === 'phoneNumber') this.errorCodePhoneNumber = undefined;
  }

  closeContact() {
    this.contactOrganizationModal = undefined;
  }

  private isChanged(row: Row): boolean {
    const value = tidyText(this.values[row]);
    if (row === 'email') return isNewEmail(value);
    return value !== (row === 'name' ? this.user.name : (this.user.userPhone ?? ''));
  }

  /** The user may leave meanwhile, and even come back. */
  private async sendChanges(isStillHere = rememberScreen()): Promise<void> {
    const changes = ROWS.filter(this.isChanged).map((row) => [row, tidyText(this.values[row])] as const);
    if (changes.some(([row, value]) => CHECKS[row](value))) return;

    Keyboard.dismiss();
    this.errors = {};
    this.errorCodePhoneNumber = undefined;
    const senders = { name: this.changeName, email: this.changeEmail, phoneNumber: this.changePhoneNumber };
    for (const [row, value] of changes) {
      const refusal = await senders[row](value).catch((error: unknown) => {
        // The connection is no fault of the row's.
        if (isAnswerLost(error)) throw error;
        logException(error, `MerovaAccountStore-${row}`);
        return getFailureText(error, 'profile:saveFailed');
      });
      this.errors[row] = refusal ?? CHECKS[row](this.values[row]);
    }
    const errors = new Set(ROWS.flatMap((row) => this.errors[row] ?? []));
    if (errors.size > 0) {
      // Whoever has left does not see them under the fields.
      if (!isStillHere()) showToast([...errors].join('\n'), 'error', true);
      return;
    }
    // What was changed meanwhile has still to be sent.
    if (ROWS.some(this.isChanged)) await this.sendChanges(isStillHere);
    else if (isStillHere()) goBack();
  }

  // Each change resolves to the text of its refusal, if it has one.

  private async changeName(name: string): Promise<undefined> {
    const change = httpCall('screens/personalDetails/changeName', { name }).then(extraOf);
    await unlessMade(change, () => this.user.name === name);
    await updateUser({ name });
  }

  private async changeEmail(email: string) {
    const refusal = await changeEmail(email);
    if (!refusal) showToast(t('MerovaChangeEmail:verificationSent'), 'success', true);
    return refusal;
  }

  private async changePhoneNumber(phoneNumber: string) {
    const change = httpCall('screens/personalDetails/changePhoneNumber', { phoneNumber });
    const answer = await unlessMade(change, () => this.user.userPhone === phoneNumber);
    if (!answer || answer.isSuccess) {
      await updateUser({ userPhone: phoneNumber });
      return undefined;
    }
    this.errorCodePhoneNumber = Number(answer.errorCode);
    return t(PHONE_REFUSALS[this.errorCodePhoneNumber] ?? 'profile:saveFailed');
  }
}

export const [MerovaAccountStoreProvider, useMerovaAccountStore] = createStoreContext(
  ({ userInfoStore }) => new MerovaAccountStore(userInfoStore),
);
