/*
 * Holds the input of the last sign-up step and turns it into an account. The constructor fills the
 * fields from the record of the earlier steps and, for the same user, from what the previous store
 * left in a module variable on dispose. Submitting validates first, then merges record, consents
 * and input, and hands them to finishRegistration. A refusal or failure ends up in error, while
 * success leads on to onboarding. Consents are not carried over, so each new store starts with
 * none given.
 */
import { makeAutoObservable } from 'mobx';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyCase, tidyPhone, tidyText } from '@/core/validation/tidyText';
import { validateEmail } from '@/core/validation/validateEmail';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { isCurrentVersionBiggerThan } from '@/core/versions/nativeVersion';
import { getMerovaConfirmationInfoNewRegistration } from '@/features/login/merova/requests';
import { continuePermissionsScreenCommon } from '@/features/onboarding/fitness/permissionRouting';
import { navigate, reset } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { type Consents, finishRegistrationErrors as codes, type RegistrationWizardInfo } from '../contract';
import { finishRegistration, meetsOwnAccount } from './finishRegistration';

/**
 * The comparison counts this version itself: the tests expect 1.1.7 to check the address and 1.1.6
 * not to.
 */
const FIRST_VERSION_WITH_EMAIL = '1.1.7';

export type TextField = 'name' | 'email' | 'confirmEmail' | 'companyName' | 'roleTitle';

/** What was entered here before its user went back to an earlier step, to be found again when they come on. */
let entered: { record: RegistrationWizardInfo; form?: object; fields: Partial<StoreRegister2> } | undefined;

/** Others share the phone. Whoever has only looked back may have corrected one of the two, and comes from the same form. */
const isOfSameUser = (record: RegistrationWizardInfo, form?: object) =>
  (form && form === entered?.form) ||
  (['idNum', 'email'] as const).some((key) => record[key] && record[key] === entered?.record[key]);

/** The last step of a sign-up: the details that are still missing, and the consents. */
export class StoreRegister2 {
  name = '';
  email = '';
  confirmEmail = '';
  phoneNumber = '';
  companyName = '';
  roleTitle = '';
  consents: Consents = {
    isTermsAndConditionsConfirmed: false,
    isMailingListOptIn: false,
    isConfirmedPassInfo: false,
    isConfirmedHealthyForApp: false,
  };
  /** A code of `finishRegistrationErrors`. */
  error: number | undefined = undefined;
  /** Why the last attempt brought no verdict, where that is known. */
  failureText: string | undefined = undefined;

  readonly isMerova = getAppType() === appTypes.MEROVA;
  /**
   * Reads isMerova while the fields are being initialised, so it must stay declared below it.
   */
  readonly isEmailAsked = this.isMerova && isCurrentVersionBiggerThan(FIRST_VERSION_WITH_EMAIL);

  /** Merova words its own consent to the use of a member's data. */
  readonly merovaConsent = new Load('getMerovaConfirmationInfoNewRegistration', () =>
    getMerovaConfirmationInfoNewRegistration().then(extraOf),
  );
  readonly submit = new OneAtATime(
    'finishRegistration',
    () => this.finish(),
    (error) => this.showFailure(error),
  );

  /** `form` is the first step's, if it has one. */
  constructor(
    readonly record: RegistrationWizardInfo,
    private readonly form?: object,
  ) {
    // Empty strings are skipped as well as missing values: a name of '' gives way to the next
    // source.
    this.name = record.name || record.nameFromExternalSheetData || record.fullName || '';
    this.email = record.email ?? '';
    this.confirmEmail = this.email;
    if (entered && isOfSameUser(record, form)) {
      const { name, ...fields } = entered.fields;
      // An earlier step may have corrected the name since.
      Object.assign(this, fields, record.name === entered.record.name && { name });
    }
    // Comes after the assignments above, so the fields become observable with their restored
    // values. The record and the form stay plain, which keeps the form's identity for the
    // comparison in isOfSameUser. Binding lets the screen pass setPhoneNumber as a bare callback.
    makeAutoObservable<this, 'form'>(this, { record: false, form: false }, { autoBind: true });
  }

  get isPhoneRequired(): boolean {
    return Boolean(this.record.segment?.segmentFeatures?.shouldPassPhoneNumberOnRegistration);
  }

  get isCompanyAsked(): boolean {
    return Boolean(this.record.segment?.segmentFeatures?.shouldPassCompanyNameOnRegistration);
  }

  onMount() {
    if (this.isMerova) void this.merovaConsent.run();
  }

  /**
   * Keeps the input for the next store, replacing whatever was kept before. The addresses are kept
   * only where this step asks for them; elsewhere they come from the record, and an old one would
   * overwrite a correction made earlier.
   */
  dispose() {
    const { record, form, name, email, confirmEmail, phoneNumber, companyName, roleTitle } = this;
    const fields = { name, phoneNumber, companyName, roleTitle, ...(this.isEmailAsked && { email, confirmEmail }) };
    entered = { record, form, fields };
  }

  setText(field: TextField, text: string) {
    this[field] = text;
    this.error = undefined;
  }

  /**
   * Unlike the other fields, the number is judged while it is typed; emptying it removes the
   * error.
   */
  setPhoneNumber(text: string) {
    this.phoneNumber = tidyPhone(text);
    this.error = this.phoneError;
  }

  toggle(consent: keyof Consents) {
    this.consents[consent] = !this.consents[consent];
    this.error = undefined;
  }

  /** A number that is not asked for may be left out, but not be wrong. */
  private get phoneError(): number | undefined {
    return !this.phoneNumber || validatePhoneNumber(this.phoneNumber) ? undefined : codes.WRONG_PHONE_NUMBER;
  }

  /**
   * A blank field falls back on the record's name, so NO_NAME is reported only when that is
   * missing too.
   */
  private get chosenName(): string | undefined {
    return tidyText(this.name) || this.record.name;
  }

  /**
   * Returns the first rule broken, in the order of the form's fields up to the phone. The consent
   * to the use of data and the mailing list are not checked here, so a refusal over them can only
   * come from the server.
   */
  private validateInputs(): number | undefined {
    const { consents } = this;
    const [email, confirmEmail] = [this.email, this.confirmEmail].map(tidyCase);
    if (!this.chosenName) return codes.NO_NAME;
    if (this.isEmailAsked) {
      if (!email) return codes.MEROVA_USER_NO_EMAIL;
      if (!validateEmail(email)) return codes.MEROVA_USER_INVALID_EMAIL;
      if (email !== confirmEmail) return codes.MEROVA_ERROR_EMAIL_WASNT_CONFIRM;
    }
    // Precedes the general phone check, so that a required number gets this code whether it is
    // empty or malformed.
    if (this.isPhoneRequired && !validatePhoneNumber(this.phoneNumber)) return codes.NO_PASS_PHONE_NUMBER;
    if (this.phoneError) return this.phoneError;
    if (!consents.isTermsAndConditionsConfirmed) return codes.NO_TERMS_AND_CONDITIONS_CONFORMED;
    if (this.isMerova && !consents.isConfirmedHealthyForApp) return codes.MEROVA_USER_NO_CONFIRM_IS_HEALTHY_FOR_APP;
    if (this.isCompanyAsked && !tidyText(this.companyName)) return codes.NO_PASS_COMPANY_NAME;
    return undefined;
  }

  private showFailure(error: unknown) {
    this.error = codes.GENERAL;
    this.failureText = findFailureText(error);
  }

  private async finish() {
    // The button prefers this text to that of the code, so one left from an earlier attempt would
    // hide the result of validation.
    this.failureText = undefined;
    this.error = this.validateInputs();
    if (this.error) return;

    const { phoneNumber } = this;
    // Later spreads win, so the tidied input replaces the record's values. An empty phone number
    // adds no key.
    const record = {
      ...this.record,
      ...this.consents,
      name: this.chosenName,
      ...(this.isEmailAsked && { email: tidyCase(this.email), confirmEmail: tidyCase(this.confirmEmail) }),
      ...(phoneNumber && { phoneNumber }),
      ...(this.isCompanyAsked && { companyName: tidyText(this.companyName), roleTitle: tidyText(this.roleTitle) }),
    };
    const error = await finishRegistration(record);
    // meetsOwnAccount must come last, because a match makes it forget the lost answer. A repeated
    // refusal then fails this condition and is shown as an error.
    if (error === codes.MEROVA_USER_EXIST_EMAIL && this.isMerova && meetsOwnAccount(record)) {
      navigate(routes.LOGIN_MEROVA);
      showToast(t('registerStep2:accountExists'), 'success', true);
      return;
    }
    this.error = error;
    if (this.error) return;

    if (this.isMerova) reset(routes.ONBOARDING_MEROVA_STEP_1);
    else await continuePermissionsScreenCommon();
  }
}

export const [Register2StoreProvider, useRegister2Store] = createStoreContext(
  (_rootStore, { params }: ScreenProps<'REGISTER_STEP_2'>) =>
    new StoreRegister2(params.registrationWizardInfo, params.form),
);
