import { compareStructural, makeAutoObservable, when } from 'mobx';
import { t } from '@/core/i18n/t';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { showToast } from '@/core/toast/showToast';
import type { Gender } from '@/core/user/gender';
import { tidyText } from '@/core/validation/tidyText';
import type { RootStore } from '@/shell/RootStore';
import { changeEmail, isNewEmail } from '../changeEmail/changeEmail';
import { getErrorCodeEmail, getErrorCodeName } from '../checks';
import { saveDetails } from '../details/saveDetails';
import { markPersonalDetailsSeen, showSaveFailure } from '../saving';
import { EmailVerification } from '../verifyEmail/EmailVerification';

/** The personal details of the organisation edition: edited in place, and sent by the save button. */
export class StorePersonalDetailsCorvenaOrg {
  userName = '';
  userEmail = '';
  userPhone = '';
  userGender: Gender | undefined = undefined;
  /** An ISO date. */
  birthDate: string | undefined = undefined;
  inputErrorName: string | undefined = undefined;
  inputErrorEmail: string | undefined = undefined;
  inputErrorPhoneNumber: string | null = null;
  /** Whether the user is asked about the changes that leaving would drop. */
  isAskingToLeave = false;
  private saved: typeof this.edited | undefined = undefined;

  readonly verification = new EmailVerification(() => this.sendNewEmail());
  readonly save = new OneAtATime('StorePersonalDetailsCorvenaOrg-save', () => this.send(), showSaveFailure);

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isEmailChanged(): boolean {
    return isNewEmail(this.userEmail);
  }

  /** Every visit starts from the saved details, or from those that are still being saved. */
  open() {
    if (this.save.isRunning) return;
    const { name, email = '', userPhone = '', gender, birthDate } = this.rootStore.userInfoStore;
    this.userName = name;
    this.userEmail = email;
    this.userPhone = userPhone;
    this.userGender = gender;
    this.birthDate = birthDate;
    this.inputErrorName = undefined;
    this.inputErrorEmail = undefined;
    this.inputErrorPhoneNumber = null;
    this.saved = this.edited;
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
    this.userEmail = email;
  }

  setUserPhone(phone: string, errorText: string | null) {
    this.inputErrorPhoneNumber = errorText;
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
    return !this.save.isRunning && !compareStructural(this.edited, this.saved);
  }

  private get edited() {
    const { userName, userPhone: phoneNumber, userGender: gender, birthDate, userEmail } = this;
    return { details: { name: tidyText(userName), phoneNumber, gender, birthDate }, userEmail };
  }

  private get isValid(): boolean {
    return !this.inputErrorName && !this.inputErrorEmail && !this.inputErrorPhoneNumber;
  }

  /** What the user has left alone is as the record has it by now: it may have been changed on another phone. */
  private adoptRecord() {
    if (!this.saved) return;
    const { details, userEmail } = this.saved;
    const { name, email = '', userPhone = '', gender, birthDate } = this.rootStore.userInfoStore;
    if (tidyText(this.userName) === details.name) this.userName = name;
    if (this.userEmail === userEmail) this.userEmail = email;
    if (this.userPhone === details.phoneNumber) this.userPhone = userPhone;
    if (this.userGender === details.gender) this.userGender = gender;
    if (this.birthDate === details.birthDate) this.birthDate = birthDate;
  }

  /** An address that was left alone, or has been sent, is as the record has it, and counts as saved. */
  private adoptEmail() {
    if (!this.saved) return;
    const { email = '' } = this.rootStore.userInfoStore;
    if (this.userEmail === this.saved.userEmail || !this.isEmailChanged) this.userEmail = email;
    this.saved = { ...this.saved, userEmail: email };
  }

  /** The link under a new address saves that address alone. */
  private async sendNewEmail(): Promise<boolean> {
    this.adoptEmail();
    if (!this.isEmailChanged) return false;
    // A save under way sends it too, and tells of it.
    if (this.save.isRunning) return true;
    const isSent = await this.sendEmail(this.userEmail);
    this.adoptEmail();
    if (!this.isToBeSaved) this.isAskingToLeave = false;
    this.verification.isModalVerifyOpen = isSent && !this.isEmailChanged;
    return true;
  }

  /** Resolves to whether the server has taken the address. */
  private async sendEmail(email: string): Promise<boolean> {
    const refusal = await changeEmail(email);
    // It may have been corrected again meanwhile.
    if (this.userEmail === email) this.inputErrorEmail = refusal;
    return !refusal;
  }

  private async send() {
    const user = this.rootStore.userInfoStore;
    if (this.isEmailChanged) await when(() => !this.verification.send.isRunning);
    this.adoptRecord();
    let isVerificationSent = false;
    await saveLatest(
      () => this.edited,
      async ({ details, userEmail }) => {
        if (!this.isValid) return;
        await saveDetails(user, details);
        this.adoptEmail();
        // The address may yet be refused.
        this.saved = { details, userEmail: user.email ?? '' };
        if (!this.isEmailChanged) return;
        isVerificationSent = await this.sendEmail(userEmail);
      },
    );
    if (!this.isValid) return;
    this.userEmail = user.email ?? this.userEmail;
    this.saved = this.edited;
    if (isVerificationSent) this.verification.isModalVerifyOpen = true;
    else showToast(t('profile:saved'), 'success');
  }
}
