/*
 * Sends a minor's details and the parent's to the server, then waits on a channel for the parent's
 * answer. The form is validated first, and a refusal is kept as a translation key with a flag for
 * hiding the support contact. After a success the popup is shown and the channel opened, until an
 * answer, endWait or dispose closes it. If the user has left in the meantime, the outcome is told
 * by a toast instead, so onMount and dispose must keep isGone up to date.
 */
import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureKey, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyDigits, tidyPhone } from '@/core/validation/tidyText';
import { validateIdNum } from '@/core/validation/validateIdNum';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { ParentsApprovalChannel } from '@/features/login/merova/approval/ParentsApprovalChannel';
import { type Applicant, errorCodesMerovaParentsApproval as codes } from '@/features/login/merova/contract';
import { parentsApprovalForUnderage } from '@/features/login/merova/requests';

interface Refusal {
  text: TextKey;
  /** Support cannot help with it. */
  isWithoutContactPhone?: boolean;
}

/**
 * The fallback for error codes that REFUSALS does not list.
 */
const NOT_VALID: Refusal = { text: 'parentsApproval:errorDetailsAreNotValid' };

const REFUSALS: Record<number, Refusal> = {
  [codes.SEND_SMS_WITH_FORM_FAILD]: { text: 'parentsApproval:errorSendSms' },
  [codes.RATE_LIMITER_IS_EXCEEDED]: { text: 'loginMerova:errorTexts.rateLimiterExceeded', isWithoutContactPhone: true },
  [codes.INVALID_PARENT_ID_STRUCTURE]: {
    text: 'parentsApproval:parentIdNumInput.errorInvalid',
    isWithoutContactPhone: true,
  },
};

/** Sends a minor's parent the approval form, and waits for the answer. */
export class ParentsApprovalStore {
  parentIdNum = '';
  parentPhone = '';
  errorTextIdNum = '';
  errorTextPhone = '';
  refusal: Refusal | undefined = undefined;
  isSentParentsApprovalFormVisible = false;

  /**
   * The error callback handles failures of the request itself, while a refusal in the answer is
   * dealt with inside send. Both end in showRefusal.
   */
  readonly sendParentsApproval = new OneAtATime(
    'parentsApproval',
    () => this.send(),
    (error) => this.showRefusal({ text: getFailureKey(error), isWithoutContactPhone: true }),
  );
  readonly resend = new OneAtATime(
    'parentsApproval',
    () => this.sendAgain(),
    (error) => showFailureToast(error, 'parentsApproval:errorSendSms'),
  );

  private readonly channel = new ParentsApprovalChannel();
  private isGone = false;

  constructor(private readonly minor: Applicant) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isFilled(): boolean {
    return Boolean(this.parentIdNum && this.parentPhone);
  }

  onMount() {
    // Needed if the store is mounted again after dispose; otherwise isGone would stay true and
    // send would show a toast in place of the popup.
    this.isGone = false;
  }

  dispose() {
    // Set before the wait ends, so a request still under way finds it true when its answer comes.
    this.isGone = true;
    this.endWait();
  }

  setParentIdNum(text: string) {
    this.parentIdNum = tidyDigits(text);
    this.errorTextIdNum = '';
  }

  setParentPhone(text: string) {
    this.parentPhone = tidyPhone(text);
    this.errorTextPhone = '';
  }

  endWait() {
    this.isSentParentsApprovalFormVisible = false;
    this.channel.closeConnection();
  }

  private get form() {
    const { idNum, firstName, lastName, language } = this.minor;
    return { idNum, firstName, lastName, parentIdNum: this.parentIdNum, parentPhone: this.parentPhone, language };
  }

  private validateInputs(): boolean {
    // Both fields are checked before the result is worked out, so the user sees both errors at
    // once.
    this.errorTextIdNum = validateIdNum(this.parentIdNum) ? '' : t('parentsApproval:parentIdNumInput.errorInvalid');
    this.errorTextPhone = validatePhoneNumber(this.parentPhone)
      ? ''
      : t('parentsApproval:parentPhoneInput.errorInvalid');
    return !this.errorTextIdNum && !this.errorTextPhone;
  }

  private async send() {
    // Cleared before validation, so an old refusal does not stand beside new field errors.
    this.refusal = undefined;
    if (!this.validateInputs()) return;

    // Taken once, before the await. Edits made during the request then change neither the id
    // number the channel waits for nor the phone number named in the toast.
    const { form } = this;
    const answer = await parentsApprovalForUnderage(form);
    if (!answer.isSuccess) return this.showRefusal(REFUSALS[answer.errorCode] ?? NOT_VALID);
    // Whoever has gone back does not see the popup that says so.
    if (this.isGone) return showToast(newsOf(form.parentPhone, t('parentsApproval:sentPopup.title')), 'success', true);
    // Set before the channel is opened, so the popup does not wait for the connection.
    this.isSentParentsApprovalFormVisible = true;
    await this.channel.open({
      idNum: form.idNum,
      onGetResponse: this.onGetResponse,
      isFromParentsApproval: true,
    });
  }

  private showRefusal(refusal: Refusal) {
    // Stored even when the user has gone, and the toast comes on top of it.
    this.refusal = refusal;
    // Whoever has gone back does not see it in the form.
    if (this.isGone) showToast(newsOf(this.parentPhone, t(refusal.text)), 'error', true);
  }

  private async sendAgain() {
    // Sends the form as it stands now. The outcome appears only as a toast: the popup, the open
    // channel and the stored refusal stay as they are.
    const answer = await parentsApprovalForUnderage(this.form);
    if (answer.isSuccess) showToast(t('loginMerova:alreadySentPopup.sent'));
    else showToast(t((REFUSALS[answer.errorCode] ?? NOT_VALID).text), 'error');
  }

  /**
   * Passed to the channel as a bare function, so it relies on autoBind for `this`. Ending the wait
   * first hides the popup and closes the connection before the toast appears.
   */
  private onGetResponse() {
    this.endWait();
    showToast(t('loginMerova:alreadySentPopup.answered'));
  }
}

export const [ParentsApprovalStoreProvider, useParentsApprovalStore] = createStoreContext(
  (_rootStore, { minor }: { minor: Applicant }) => new ParentsApprovalStore(minor),
);
