/*
 * Holds the state of the one-time code screen: the typed code, its error, the resend count and the
 * contact modal. Typing goes through setCode, and validateCode sends the code to the server; a
 * valid one continues into login or to the notifications screen, depending on which kind of params
 * the store was given. Checking, resending and opening the contact modal each have their own
 * OneAtATime, so they are busy independently. A refusal by the server and a call that throws take
 * different paths to errorText, and only a check that throws marks the answer as lost.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { getAppType } from '@/core/appTypes';
import { getLanguage } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { convertAppTypeToSegment } from '@/editions/segments';
import type { ContactHolder } from '@/features/help/contact/contactWays';
import { getContactUsModal } from '@/features/login/merova/requests';
import { loginErrors } from '@/features/login/session/contract';
import { describeLoginError } from '@/features/login/session/errorTexts';
import { login } from '@/features/login/session/login';
import { navigate } from '@/navigation/actions';
import { rememberScreen, whileHere } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { CODE_LENGTH, otpCodeErrorCodes as codes } from './contract';
import { type PhoneParams, recordOf } from './road';

/**
 * Codes without an entry here, including the default 0 of handleErrorCode, fall back to the
 * general text.
 */
const ERROR_TEXTS: Record<number, TextKey> = {
  [codes.MAIL_SEND_FAILED]: 'Registration:Alert.incorrectEmail.text',
  [codes.RATE_LIMITER_EXCEEDED]: 'OtpCode:errorText.rateLimiterExceeded',
  [codes.INVALID_CODE]: 'OtpCode:errorText.invalidCode',
  [codes.INVALID_PHONE_NUMBER]: 'SaveMerovaUserPhoneNumber:errortext.invalidPhoneNumber',
};

/** Checks the code that the SMS brought, and then logs in or goes on with the sign-up. */
export class OtpCodeStore {
  code = '';
  errorText = '';
  /** The typed code was not judged, and may be sent again as it stands. */
  isAnswerLost = false;
  /** How many new codes were sent from here. */
  resentCount = 0;
  /** Whom the contact modal shows, and who is writing. */
  contact: ContactHolder;
  isModalOrganizationContactInfoVisible = false;

  readonly user = new Load(
    'otp screen - getScreenData',
    (userId: number) => httpCall('screens/otpCode/getUser', { userId }),
    (user) => this.setUser(user),
  );
  readonly contactUs = new OneAtATime('getContactUsModal', () => whileHere(this.openContactModal()));

  /**
   * The code is read when the run starts and passed on as an argument, so that refuse can later
   * tell the checked code from what the row holds by then.
   */
  private readonly validation = new OneAtATime(
    'otpCode',
    () => this.validate(this.code),
    (error) => {
      // Reached when the check or the login after it throws. The code is still in the row then,
      // because validate clears it only after login returns, so the retry link can send it
      // unchanged.
      this.isAnswerLost = true;
      this.showFailure(error);
    },
  );
  /**
   * A failed resend does not raise isAnswerLost: retrying would check the typed code, and
   * requestCode has already emptied the row.
   */
  private readonly resend = new OneAtATime(
    'sendOtpCodeAgain',
    () => this.requestCode(),
    (error) => this.showFailure(error),
  );

  constructor(private readonly params: PhoneParams) {
    this.contact = { idNum: recordOf(params).idNum };
    // With autoBind the screen can pass methods such as setCode directly as props. The contact is
    // tracked by reference, so a change must replace the whole object, as setUser and
    // openContactModal do.
    makeAutoObservable<this, 'params'>(this, { params: false, contact: observableRef }, { autoBind: true });
  }

  get isValidating(): boolean {
    return this.validation.isRunning;
  }

  get isReSending(): boolean {
    return this.resend.isRunning;
  }

  async onMount() {
    const { params } = this;
    // Only a login of this kind has a user to load; a sign-up carries no login info to take the id
    // from.
    if (params.isFromLogin && params.isLoginVersion9) await this.user.run(params.loginInfo.userIdForLogin);
  }

  setCode(code: string) {
    this.code = code;
    this.isAnswerLost = false;
  }

  /** Waits for nothing but an earlier check: a code that comes while the screen loads, or sends, must not be lost. */
  async validateCode() {
    await this.validation.run();
  }

  /**
   * A resend empties the row, so it is skipped while a check, including the login after it, is
   * still running.
   */
  async sendOtpCodeAgain() {
    if (!this.isValidating) await this.resend.run();
  }

  /** Shows the refusal of the login that follows a valid code. */
  setError(errorCode: number) {
    // The other texts of a login speak of an e-mail address and a password.
    if (errorCode === loginErrors.ERROR_UNIQUE_ID_ALREADY_EXISTS)
      this.errorText = describeLoginError(errorCode)?.text ?? '';
    else if (errorCode === loginErrors.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED)
      this.handleErrorCode(codes.RATE_LIMITER_EXCEEDED);
    else this.handleErrorCode();
  }

  closeContactModal() {
    this.isModalOrganizationContactInfoVisible = false;
  }

  private setUser(user: AnswerOf<'screens/otpCode/getUser'>) {
    // The server may send the id as a number or as a string, and both become a number here.
    const segmentId = Number(user.segment_id);
    this.contact = {
      ...this.contact,
      segmentId,
      segment: { segmentId },
      externalUserId: user.external_user_id,
      contactOrganizationModal: user.segmentFeatures?.contactOrganizationModal,
    };
  }

  private async openContactModal() {
    const segmentId = MEROVA_SEGMENT_ID;
    // The details are fetched before the modal is made visible, so it opens with its content, and
    // stays closed if the request throws.
    const contactOrganizationModal = await getContactUsModal({ segmentId, isFromOtp: true });
    this.contact = { ...this.contact, segmentId, contactOrganizationModal };
    this.isModalOrganizationContactInfoVisible = true;
  }

  private async validate(code: string): Promise<unknown> {
    this.isAnswerLost = false;
    // An incomplete code is refused without a call and stays in the row to be finished: five
    // digits are fewer than the six of CODE_LENGTH.
    if (code.length < CODE_LENGTH) {
      this.errorText = t('OtpCode:errorText.incompleteCode', { length: CODE_LENGTH });
      return;
    }
    const { params } = this;
    const { phoneNumber: phone, email, idNum } = recordOf(params);
    // Has to be taken before the request, since it remembers the screen from which the check
    // began.
    const isStillHere = rememberScreen();
    const answer = await httpCall('screens/otpCode/validateOtpCode', {
      phone,
      email,
      code,
      isFromLogin: params.isFromLogin,
      loginInfo: params.isFromLogin ? params.loginInfo : {},
      idNum,
    });
    // An answer that arrives after the user has left must neither log in nor navigate.
    if (!isStillHere()) return;
    if (!answer.isSuccess) return this.refuse(code, answer.errorCode);

    this.errorText = '';
    if (params.isFromLogin) {
      // The store passes itself along so that a refused login can be shown through setError. The
      // same code travels again with the login.
      await login({ ...params.loginInfo, isOtpValidated: true, dontSendOtpCode: true, otpCode: code }, this);
    } else {
      const registrationWizardInfo = { ...params.registrationWizardInfo, otpCode: code };
      navigate(routes.ALLOW_NOTIFICATIONS, { registrationWizardInfo, isUnderage: params.isUnderage });
    }
    // Whether the login was accepted or refused, a user who comes back finds the row empty.
    this.code = '';
  }

  /**
   * Three cases: another full code in the row is checked at once, the refused code itself is
   * cleared, and a partly typed new one is kept under the error. With 000001 refused while a
   * different six-digit code is in the row, that second code goes to validate directly, because
   * the current run of validation has not ended yet.
   */
  private refuse(code: string, errorCode: number): Promise<unknown> | void {
    // The SMS may have filled in another one during the check.
    if (this.code !== code && this.code.length === CODE_LENGTH) return this.validate(this.code);
    if (this.code === code) this.code = '';
    return this.handleErrorCode(errorCode);
  }

  private async requestCode() {
    // Emptied before the request rather than after it, so that a code arriving while the request
    // is pending is not wiped.
    this.code = '';
    this.errorText = '';
    const { phoneNumber: phone, email, name, idNum } = recordOf(this.params);
    const request = { phone, email, name, appType: getAppType(), idNum, languageCode: getLanguage() };
    const answer = await httpCall('screens/otpCode/sendOtpCode', request);
    if (!answer.isSuccess) return this.handleErrorCode(answer.errorCode);
    // Counted only on success; the screen uses the count as the key of the code row, which
    // remounts it.
    this.resentCount += 1;
    showToast(t('OtpCode:didntGetCode.sent'));
  }

  private showFailure(error: unknown) {
    this.errorText = getFailureText(error, 'OtpCode:errorText.general', convertAppTypeToSegment());
  }

  private handleErrorCode(errorCode = 0) {
    this.errorText = t(ERROR_TEXTS[errorCode] ?? 'OtpCode:errorText.general', null, convertAppTypeToSegment());
  }
}

export const [OtpCodeStoreProvider, useOtpCodeStore] = createStoreContext(
  (_rootStore, { params }: { params: PhoneParams }) => new OtpCodeStore(params),
);
