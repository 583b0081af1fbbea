/*
 * Keeps the typed phone number, checks it, and moves on to the code screen once the server has
 * agreed to send a code. In a login the number is first saved on the server, then the code is
 * requested; a sign-up goes straight to the request. Both calls pass through isAccepted, which
 * turns a refusal or an exception into errorText and false, so the sequence stops at the first
 * call that does not succeed.
 */
import { makeAutoObservable } from 'mobx';
import { getAppType } from '@/core/appTypes';
import { getLanguage } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import type { LoginInfo } from '@/features/login/merova/contract';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { getSmsHash } from '@/platform/smsHash';
import { otpCodeErrorCodes as codes } from './contract';
import { type PhoneParams, recordOf } from './road';

export const PHONE_DIGITS = 10;
const MOBILE_PREFIX = '05';

const ERROR_TEXTS: Record<number, TextKey> = {
  [codes.INVALID_PHONE_NUMBER]: 'SaveMerovaUserPhoneNumber:errortext.invalidPhoneNumber',
  [codes.RATE_LIMITER_EXCEEDED]: 'OtpCode:errorText.rateLimiterExceeded',
};

/** Takes a mobile number and has a one-time code sent to it. */
export class StoreSaveMerovaUserPhoneNumber {
  digits: string;
  errorText = '';

  /**
   * isAccepted already handles errors of the server calls, so this handler is left with what is
   * thrown outside it, such as a rejected getSmsHash.
   */
  readonly validatePhone = new OneAtATime(
    'validatePhone',
    () => this.verify(this.digits),
    (error) => (this.errorText = getFailureText(error, 'SaveMerovaUserPhoneNumber:errorText.general')),
  );

  constructor(private readonly params: PhoneParams) {
    // An empty number counts as missing too, and the row then starts with the prefix.
    this.digits = recordOf(params).phoneNumber || MOBILE_PREFIX;
    makeAutoObservable<this, 'params'>(this, { params: false }, { autoBind: true });
  }

  get isFilled(): boolean {
    return this.digits.length === PHONE_DIGITS;
  }

  /**
   * Typing is ignored during a run, which keeps the number on show equal to the one being sent.
   */
  setDigits(digits: string) {
    if (this.validatePhone.isRunning) return;
    this.digits = digits;
    this.errorText = '';
  }

  private async verify(phoneNumber: string) {
    this.errorText = '';
    // The length alone is not enough: 0421234567 has ten digits and is still refused here, before
    // any request.
    if (phoneNumber.length < PHONE_DIGITS || !validatePhoneNumber(phoneNumber))
      return this.handleErrorCode(codes.INVALID_PHONE_NUMBER);

    const { params } = this;
    // Taken ahead of the first request, so that leaving during either call is noticed.
    const isStillHere = rememberScreen();
    // The order matters: if the server does not accept the new number, no code is sent to it.
    if (params.isFromLogin && !(await this.changePhoneInServer(phoneNumber, params.loginInfo))) return;
    if (!(await this.sendOtpCodeToPhone(phoneNumber)) || !isStillHere()) return;
    // The number is put into a copy of the record, so the next screen gets it while this screen's
    // params stay as they were.
    navigate(
      routes.OTP_CODE,
      params.isFromLogin
        ? { loginInfo: { ...params.loginInfo, phoneNumber }, isFromLogin: true }
        : { registrationWizardInfo: { ...params.registrationWizardInfo, phoneNumber } },
    );
  }

  private changePhoneInServer(phone: string, { userId, name, idNum, email, password }: LoginInfo) {
    const request = { userId, phone, name, idNum, appType: getAppType(), email, password };
    return this.isAccepted(
      'changePhoneInServer',
      httpCall('screens/saveMerovaUserPhoneNumber/changePhoneNumber', request),
    );
  }

  private async sendOtpCodeToPhone(phone: string) {
    const { name, idNum } = recordOf(this.params);
    // A missing hash is sent as an explicit null, not left out of the request.
    const appHash = (await getSmsHash()) ?? null;
    const request = { phone, name, appType: getAppType(), idNum, languageCode: getLanguage(), appHash };
    return this.isAccepted('sendOtpCodeToPhone', httpCall('screens/otpCode/sendOtpCode', request));
  }

  /** Shows the error of a call that was refused or failed. */
  private async isAccepted(tag: string, call: Promise<ServerResult>): Promise<boolean> {
    // The call has already started when it arrives here as a promise; awaiting it inside the try
    // is what lets a rejection be caught.
    try {
      const answer = await call;
      if (!answer.isSuccess) this.handleErrorCode(answer.errorCode);
      return answer.isSuccess;
    } catch (error) {
      logException(error, tag);
      this.errorText = getFailureText(error, 'SaveMerovaUserPhoneNumber:errorText.general');
      return false;
    }
  }

  private handleErrorCode(errorCode = 0) {
    this.errorText = t(ERROR_TEXTS[errorCode] ?? 'SaveMerovaUserPhoneNumber:errorText.general');
  }
}

export const [SaveMerovaUserPhoneNumberStoreProvider, useSaveMerovaUserPhoneNumberStore] = createStoreContext(
  (_rootStore, { params }: { params: PhoneParams }) => new StoreSaveMerovaUserPhoneNumber(params),
);
