/*
 * Holds the login form's values and errors, sends them for an identity check and acts on the
 * verdict. A submit clears the last verdict, validates locally, asks the server, and drops the
 * answer if the user has left the screen or corrected a field meanwhile. Success leads to the
 * one-time code, registration or a parent's approval; a refusal becomes a popup or a text under
 * the identity number or phone. Errors thrown on the way go to submit's own handler.
 */
import { makeAutoObservable } from 'mobx';
import { getLanguage } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { getPhoneLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureKey } from '@/core/toast/showFailureToast';
import { tidyDigits, tidyPhone, tidyText } from '@/core/validation/tidyText';
import { validateIdNum } from '@/core/validation/validateIdNum';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { PendingApprovalStore } from './approval/PendingApprovalStore';
import { type Applicant, errorCodesMerovaLogin, type MerovaStanding } from './contract';
import { getLoginInfo } from './getLoginInfo';
import { GENERAL_PROBLEM, getIdNumError, type Help, type IdNumError } from './refusals';
import { getContactUsModal } from './requests';

export type Field = 'userIdNum' | 'firstName' | 'lastName' | 'phoneNumber';

/**
 * Names have no entry: they are kept as typed and pass through tidyText when checked or sent.
 */
const TIDY: Partial<Record<Field, (text: string) => string>> = { userIdNum: tidyDigits, phoneNumber: tidyPhone };

/** Merova's identity check, and where it leads. */
export class LoginMerovaStore {
  values: Record<Field, string> = { userIdNum: '', firstName: '', lastName: '', phoneNumber: '' };
  /** As keys, because the language can be changed under a refused form. */
  private errorKeys: Partial<Record<Field, TextKey>> = {};
  /** Whom the error under the identity number refers to. */
  help: Help | undefined = undefined;
  /** Why no verdict came, where that is no fault of any field. */
  private failureKey: TextKey | undefined = undefined;
  /** The code of the last refusal. */
  errorCode: number | undefined = undefined;
  /**
   * Raised by a single refusal code, which then puts no text under a field.
   */
  isNotEntitledPopupVisible = false;

  readonly supportPhoneNumber = settings.MEROVA_SUPPORT_PHONE;
  readonly pendingApproval = new PendingApprovalStore();

  readonly submit = new OneAtATime(
    'loginMerova',
    () => this.loginMerova(),
    (error) => {
      // The general problem is the fallback for errors without a text of their own. A dropped
      // connection has one, so it goes to failureKey and offers no help.
      const text = getFailureKey(error, GENERAL_PROBLEM.text);
      // Nobody at the service centre can mend a lost connection.
      if (text === GENERAL_PROBLEM.text) this.showIdNumError(GENERAL_PROBLEM);
      else this.failureKey = text;
    },
  );

  /** Dials the number at which the organisation updates a member's phone. */
  readonly callSupportContact = new OneAtATime('getContactUsModal', async () => {
    // The number is fetched on each press, so it comes from the server and not from the app's
    // settings.
    const { phone } = await getContactUsModal({ segmentId: MEROVA_SEGMENT_ID });
    await openLink(getPhoneLink(phone));
  });

  constructor() {
    // autoBind lets methods be passed on as bare callbacks without losing this.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isFilled(): boolean {
    // A single space already counts as filled, so this serves the button's look; validate makes
    // the real decision.
    return Object.values(this.values).every(Boolean);
  }

  get errors(): Partial<Record<Field, string>> {
    return Object.fromEntries(Object.entries(this.errorKeys).map(([field, key]) => [field, t(key)]));
  }

  get failureText(): string | undefined {
    return this.failureKey && t(this.failureKey);
  }

  get isPhoneRefused(): boolean {
    // Stays true while the phone is being corrected, since setValue removes the text but not the
    // code. The next submit resets it.
    return this.errorCode === errorCodesMerovaLogin.ERROR_PHONE_CHECK_ID_FAILED;
  }

  dispose() {
    this.pendingApproval.close();
  }

  setValue(field: Field, text: string) {
    // A tidied empty string is kept, because ?? falls back to the raw text for undefined alone,
    // that is, for fields without a tidier.
    this.values[field] = TIDY[field]?.(text) ?? text;
    delete this.errorKeys[field];
  }

  private validate(): boolean {
    const { userIdNum, firstName, lastName, phoneNumber } = this.values;
    // The whole object is replaced, so texts from an earlier refusal go too. A check that passes
    // spreads false, which adds no key.
    this.errorKeys = {
      ...(!validateIdNum(userIdNum) && { userIdNum: 'loginMerova:idInput.errorInvalid' }),
      ...(!tidyText(firstName) && { firstName: 'loginMerova:firstName.errorEmpty' }),
      ...(!tidyText(lastName) && { lastName: 'loginMerova:lastName.errorEmpty' }),
      ...(!validatePhoneNumber(phoneNumber) && { phoneNumber: 'loginMerova:phoneInput.errorInvalid' }),
    };
    return Object.keys(this.errorKeys).length === 0;
  }

  private async loginMerova() {
    // Cleared before validation, so a form that fails locally does not keep the help or failure of
    // an earlier attempt.
    this.errorCode = undefined;
    this.help = undefined;
    this.failureKey = undefined;
    if (!this.validate()) return;

    const { userIdNum: idNum, phoneNumber } = this.values;
    const [firstName, lastName] = [tidyText(this.values.firstName), tidyText(this.values.lastName)];
    const applicant = { idNum, firstName, lastName, language: getLanguage() };
    // Must be taken before the request, as it remembers the screen from which the form was sent.
    const isStillHere = rememberScreen();
    const answer = await httpCall('screens/loginMerova/loginMerova', {
      ...applicant,
      version: device.nativeVersion,
      isWithIdValidation: true,
      phoneNumber,
    });
    // What was corrected meanwhile is for its user to send, once it is whole.
    const { values } = this;
    // this.values is read again and compared with what was sent. A dropped answer shows nothing,
    // and the user submits anew.
    const isNumberCorrected = idNum !== values.userIdNum || phoneNumber !== values.phoneNumber;
    // Both sides are tidied, so a change that tidyText evens out does not discard the answer.
    const isNameCorrected = firstName !== tidyText(values.firstName) || lastName !== tidyText(values.lastName);
    if (!isStillHere() || isNumberCorrected || isNameCorrected) return;
    // Awaited, so submit keeps running while the login record is fetched, and a failure there
    // reaches its error handler.
    if (answer.isSuccess) await this.leadOn(answer.extra, applicant, phoneNumber);
    else this.handleErrorCode(answer.errorCode);
  }

  /**
   * The last two branches are for a status neither registered nor new: with a claim already made
   * the user waits in a popup, otherwise the parent's details are asked for.
   */
  private async leadOn(standing: MerovaStanding, applicant: Applicant, phoneNumber: string) {
    const { idNum, language: languageCode } = applicant;
    if (standing.status === 'registered') {
      const { name, userIdForLogin } = standing;
      const version = device.nativeVersion;
      const loginInfo = await getLoginInfo({ name, userIdForLogin, phoneNumber, version, idNum, languageCode });
      navigate(routes.OTP_CODE, { loginInfo, isFromLogin: true, isLoginVersion9: true });
    } else if (standing.status === 'new') {
      const { name, isUnderage } = standing;
      const registrationWizardInfo = { name, idNum, phoneNumber, segmentId: MEROVA_SEGMENT_ID, isUnderage };
      navigate(routes.SAVE_MEROVA_USER_PHONE_NUMBER, { registrationWizardInfo });
    } else if (standing.isClaimExist) {
      // Not awaited, so the form's button stops loading while the popup stands.
      void this.pendingApproval.wait(applicant);
    } else {
      navigate(routes.PARENTS_APPROVAL, applicant);
    }
  }

  private handleErrorCode(errorCode: number) {
    // Must come first, because isPhoneRefused below is computed from it.
    this.errorCode = errorCode;
    if (errorCode === errorCodesMerovaLogin.ERROR_PROGRAM_DOESNT_EXIST) this.isNotEntitledPopupVisible = true;
    else if (this.isPhoneRefused) this.errorKeys.phoneNumber = 'loginMerova:serverError.phoneIdCheckFailed.text';
    else this.showIdNumError(getIdNumError(errorCode, device.nativeVersion));
  }

  /**
   * Text and help change together: a refusal without help, such as code 14, also removes the links
   * of an earlier one.
   */
  private showIdNumError({ text, help }: IdNumError) {
    this.errorKeys.userIdNum = text;
    this.help = help;
  }
}

export const [LoginMerovaStoreProvider, useLoginMerovaStore] = createStoreContext(() => new LoginMerovaStore());
