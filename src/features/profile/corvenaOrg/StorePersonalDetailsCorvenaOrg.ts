import { makeAutoObservable, when } from 'mobx';
import { t } from '@/core/i18n/t';
import { namesOf } from '@/core/state/fields';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { newsOf } from '@/core/toast/newsOf';
import { showToast } from '@/core/toast/showToast';
import type { Gender } from '@/core/user/gender';
import { tidyText } from '@/core/validation/tidyText';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { RootStore } from '@/shell/RootStore';
import { changeEmail, isNewEmail } from '../changeEmail/changeEmail';
import { getErrorCodeEmail, getErrorCodeName } from '../checks';
import { getSavedDetails, saveDetails } from '../details/saveDetails';
import { markPersonalDetailsSeen, showSaveFailure } from '../saving';
import { EmailVerification } from '../verifyEmail/EmailVerification';

/** The personal details of the organisation edition: edited in place, and sent by the save button. */
export class StorePersonalDetailsCorvenaOrg {
  userName = '';
  /** The address that was typed. One that is left alone is the record's, whatever that becomes. */
  private typedEmail: string | undefined = undefined;
  userPhone = '';
  userGender: Gender | undefined = undefined;
  /** An ISO date. */
  birthDate: string | undefined = undefined;
  inputErrorName: string | undefined = undefined;
  inputErrorEmail: string | undefined = undefined;
  inputErrorPhoneNumber: string | null = null;
  /** Whether the user is asked about the changes that leaving would drop. */
  isAskingToLeave = false;
  /** The details that the record had. One that a save without an answer may have changed is left out. */
  private saved: Partial<typeof this.details> = {};

  readonly verification = new EmailVerification(() => this.sendNewEmail());
  readonly save = new OneAtATime(
    'StorePersonalDetailsCorvenaOrg-save',
    () => nameOnceLeft(t('PersonalDetails:TopBar'), this.send, 'profile:saveFailed'),
    showSaveFailure,
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get userEmail(): string {
    return this.typedEmail ?? this.rootStore.userInfoStore.email ?? '';
  }

  get isEmailChanged(): boolean {
    return isNewEmail(this.userEmail);
  }

  /** Every visit starts from the saved details, or from those that are still being saved. */
  open() {
    if (this.save.isRunning) return;
    const { name, userPhone = '', gender, birthDate } = this.rootStore.userInfoStore;
    this.userName = name;
    this.typedEmail = undefined;
    this.userPhone = userPhone;
    this.userGender = gender;
    this.birthDate = birthDate;
    this.inputErrorName = undefined;
    this.inputErrorEmail = undefined;
    this.inputErrorPhoneNumber = null;
    this.saved = this.details;
    this.isAskingToLeave = false;
    this.verification.closeModal();
    markPersonalDetailsSeen();
  }

  setUserName(name: string) {
    this.inputErrorName = getErrorCodeName(name);
    this.userName = name;
  }

  setUserEmail(email: string) {
    this.inputErrorEmail = getErrorCodeEmail(email);
    this.typedEmail = email;
  }

  setUserPhone(phone: string, errorText: string | null) {
    // The user's own number is left as it is, also a missing one.
    this.inputErrorPhoneNumber = phone === this.saved.phoneNumber ? null : errorText;
    this.userPhone = phone;
  }

  setUserGender(gender: Gender) {
    this.userGender = gender;
  }

  setBirthDate(birthDate: string | undefined) {
    this.birthDate = birthDate;
  }

  setIsAskingToLeave(isAsking: boolean) {
    this.isAskingToLeave = isAsking;
  }

  get isToBeSaved(): boolean {
    if (this.save.isRunning) return false;
    const { changes } = this;
    const record = getSavedDetails(this.rootStore.userInfoStore);
    const isChanged = namesOf(changes).some((name) => changes[name] !== record[name]);
    return isChanged || this.isEmailChanged || this.isEmailBeingSent;
  }

  /** What the link is sending may replace the old address, which has perhaps been typed again since. */
  private get isEmailBeingSent(): boolean {
    return this.typedEmail !== undefined && this.verification.send.isRunning;
  }

  private get details() {
    const { userName, userPhone: phoneNumber, userGender: gender, birthDate } = this;
    return { name: tidyText(userName), phoneNumber, gender, birthDate };
  }

  /** What is left alone may have been changed on another phone. */
  private get changes(): Partial<typeof this.details> {
    const changes: Partial<typeof this.details> = { ...this.details };
    for (const name of namesOf(changes)) if (changes[name] === this.saved[name]) delete changes[name];
    return changes;
  }

  /** What stands under the fields, with what it is about. */
  private get errors(): string[] {
    const { inputErrorName, inputErrorPhoneNumber, inputErrorEmail } = this;
    return [
      inputErrorName ?? '',
      inputErrorPhoneNumber ? newsOf(this.userPhone, inputErrorPhoneNumber) : '',
      inputErrorEmail ? newsOf(this.userEmail, inputErrorEmail) : '',
    ].filter(Boolean);
  }

  /** What the user has left alone is as the record has it by now: it may have been changed on another phone. */
  private adoptRecord() {
    const { name, userPhone = '', gender, birthDate } = this.rootStore.userInfoStore;
    if (tidyText(this.userName) === this.saved.name) this.userName = name;
    if (this.userPhone === this.saved.phoneNumber) this.userPhone = userPhone;
    if (this.userGender === this.saved.gender) this.userGender = gender;
    if (this.birthDate === this.saved.birthDate) this.birthDate = birthDate;
  }

  /** The link under a new address saves that address alone. */
  private async sendNewEmail(): Promise<boolean> {
    if (!this.isEmailChanged) return false;
    // A save under way sends it too, and tells of it.
    if (this.save.isRunning) return true;
    const isStillHere = rememberScreen();
    const email = this.userEmail;
    const refusal = await this.sendEmail(email);
    if (!this.isToBeSaved) this.isAskingToLeave = false;
    if (isStillHere()) this.verification.isModalVerifyOpen = !refusal && !this.isEmailChanged;
    else if (refusal) showToast(newsOf(email, refusal), 'error', true);
    else showToast(t('MerovaChangeEmail:verificationSent'), 'success', true);
    return true;
  }

  /** Resolves to why the server has not taken the address, if so. */
  private async sendEmail(email: string) {
    const refusal = await changeEmail(email);
    // It may have been corrected again meanwhile.
    if (this.typedEmail === email) {
      this.inputErrorEmail = refusal;
      if (!refusal) this.typedEmail = undefined;
    }
    return refusal;
  }

  private async send(isStillHere: () => boolean) {
    if (this.inputErrorName || this.inputErrorPhoneNumber) return;
    const user = this.rootStore.userInfoStore;
    await when(() => !this.isEmailBeingSent);
    this.adoptRecord();
    let isVerificationSent = false;
    await saveLatest(
      () => ({ details: this.details, userEmail: this.userEmail }),
      async () => {
        const changes = { ...this.changes };
        // What goes bad during a save holds back only itself.
        if (this.inputErrorName) delete changes.name;
        if (this.inputErrorPhoneNumber) delete changes.phoneNumber;
        await saveDetails(user, changes).catch((error: unknown) => {
          if (this.rootStore.changes.mayBeDone(error)) for (const name of namesOf(changes)) delete this.saved[name];
          throw error;
        });
        this.saved = { ...this.saved, ...changes };
        if (this.inputErrorEmail || !this.isEmailChanged || (await this.sendEmail(this.userEmail))) return;
        isVerificationSent = true;
        // Something else may be refused by the end.
        if (isStillHere()) this.verification.isModalVerifyOpen = true;
      },
    );
    const { errors } = this;
    if (errors.length > 0) {
      // Whoever has left does not see them.
      if (isStillHere()) return;
      if (isVerificationSent) errors.unshift(t('MerovaChangeEmail:verificationSent'));
      return showToast(errors.join('\n'), 'error', true);
    }
    this.typedEmail = undefined;
    this.saved = this.details;
    if (!isVerificationSent) showToast(t('profile:saved'), 'success');
    else if (!isStillHere()) showToast(t('MerovaChangeEmail:verificationSent'), 'success', true);
  }
}
