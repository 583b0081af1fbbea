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
import { newsOf } from '@/core/toast/newsOf';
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
import { isNewEmail, sendEmail } from '../../changeEmail/changeEmail';
import { getErrorCodeEmail, getErrorCodeName } from '../../checks';
import { errorCodesPhone } from '../../contract';
import { saveInTurn, updateUser } from '../../saving';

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
  /** What a save has still to look at: every row, and again each that is typed into meanwhile. */
  private readonly waiting = new Set<Row>();
  errors: Partial<Record<Row, string>> = {};
  errorCodePhoneNumber: number | undefined = undefined;
  /** Set while the contact modal is open. */
  contactOrganizationModal: OrganizationContact | undefined = undefined;

  readonly save = new OneAtATime(
    'MerovaAccountStore-save',
    () => this.send(),
    // Saving the same again does no harm, so a lost answer asks for just that.
    (error) => this.tell(getFailureText(error, 'profile:saveFailed')),
  );

  readonly openContact = new OneAtATime('getContactUsModal', async () => {
    this.contactOrganizationModal = await getContactUsModal({ segmentId: MEROVA_SEGMENT_ID });
  });

  private isVerificationSent = false;
  private isStillHere = () => true;

  constructor(readonly user: UserInfoStore) {
    makeAutoObservable<this, 'isStillHere'>(this, { user: false, isStillHere: false }, { autoBind: true });
  }

  get values(): Record<Row, string> {
    const { name, email, userPhone } = this.user;
    return { name, email: email ?? '', phoneNumber: userPhone ?? '', ...this.changes };
  }

  setValue(row: Row, value: string) {
    this.changes[row] = row === 'phoneNumber' ? tidyPhone(value) : value;
    this.errors[row] = CHECKS[row](value);
    this.waiting.add(row);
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

  private get hasErrors(): boolean {
    return ROWS.some((row) => this.errors[row]);
  }

  private async send() {
    if (ROWS.some((row) => this.isChanged(row) && CHECKS[row](this.values[row]))) return;
    Keyboard.dismiss();
    // The user may leave meanwhile, and even come back.
    this.isStillHere = rememberScreen();
    this.isVerificationSent = false;
    await saveInTurn(this.sendRows);
    this.tell();
    if (!this.hasErrors && this.isStillHere()) goBack();
  }

  /** All in one toast: a second would take the place of the first. */
  private tell(failure?: string) {
    // Whoever has left does not see them under the fields, and may be sending other values by now.
    const left = this.isStillHere() ? [] : ROWS;
    const failures = left.flatMap((row) => {
      const news = this.errors[row];
      return news ? newsOf(this.values[row], news) : [];
    });
    if (failure) failures.push(failure);
    const news = this.isVerificationSent ? [t('MerovaChangeEmail:verificationSent'), ...failures] : failures;
    if (news.length > 0) showToast(news.join('\n'), failures.length > 0 ? 'error' : 'success', true);
  }

  /** Sends the rows that differ from the record, each as it stands at its turn. A bad one holds back only itself. */
  private async sendRows(): Promise<void> {
    const senders = { name: this.changeName, email: this.changeEmail, phoneNumber: this.changePhoneNumber };
    const findNext = () => ROWS.find((row) => this.waiting.has(row));
    for (const row of ROWS) {
      this.waiting.add(row);
      // What went bad before this turn goes on saying so, also if no answer comes.
      this.errors[row] = this.isChanged(row) ? CHECKS[row](this.values[row]) : undefined;
    }
    this.errorCodePhoneNumber = undefined;
    for (let row = findNext(); row; row = findNext()) {
      this.waiting.delete(row);
      delete this.errors[row];
      if (row === 'phoneNumber') this.errorCodePhoneNumber = undefined;
      if (!this.isChanged(row)) continue;
      const value = tidyText(this.values[row]);
      const refusal =
        CHECKS[row](value) ??
        (await senders[row](value).catch((error: unknown) => {
          // The connection is no fault of the row's.
          if (isAnswerLost(error)) throw error;
          logException(error, `MerovaAccountStore-${row}`);
          return getFailureText(error, 'profile:saveFailed');
        }));
      // What has been typed since waits for another turn.
      if (!this.waiting.has(row)) this.errors[row] = refusal;
    }
  }

  // Each change resolves to the text of its refusal, if it has one.

  private async changeName(name: string): Promise<undefined> {
    const change = httpCall('screens/personalDetails/changeName', { name }).then(extraOf);
    await unlessMade(change, () => this.user.name === name);
    await updateUser({ name });
  }

  private async changeEmail(email: string) {
    const refusal = await sendEmail(email);
    this.isVerificationSent ||= !refusal;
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
