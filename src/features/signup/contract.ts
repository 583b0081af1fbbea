import type { AppType } from '@/core/appTypes';
import type { ServerResult } from '@/core/server/functions';
import type { UserInfo } from '@/core/user/userInfo';
import type { OrgLoginInfo } from '@/features/login/organization/contract';
import type { Answers } from './questionnaire/contract';

/** What is wrong with a new e-mail address and password, as the phone or the server finds it. */
export const errorTypes = {
  ERROR_NO_PASSWORD: 1,
  ERROR_NO_EMAIL: 2,
  ERROR_INCORRENT_EMAIL: 3,
  ERROR_EXIST_EMAIL: 4,
  ERROR_NO_FIVE_DIGIT_PASSWORD: 5,
  ERROR_NO_NAME: 6,
  ERROR_UNIQUE_ID_ALREADY_EXISTS: 7,
  ERROR_PASSWORD_DONT_MATCH: 8,
  ERROR_NO_NAME_FOUND: 9,
  ERROR_NO_CONFIRMATION_PASSWORD_FOUND: 10,
  ERROR_EMAIL_WASNT_CONFIRM: 11,
  ERROR_NO_EIGHT_DIGIT_PASSWORD: 12,
  ERROR_UNSECURE_PASSWORD: 13,
} as const;

export const finishRegistrationErrors = {
  NO_NAME: 1,
  NO_TERMS_AND_CONDITIONS_CONFORMED: 2,
  NO_PASS_INFO_CONFORMED: 3,
  NO_PASS_INFO_CONFORMED_KESTRANE_LISTING: 4,
  NO_PASS_PHONE_NUMBER: 5,
  WRONG_PHONE_NUMBER: 6,
  NO_CONFIRM_MAILING_LIST_OPT_IN: 7,
  MEROVA_USER_NO_CONFIRM_IS_HEALTHY_FOR_APP: 8,
  MEROVA_USER_NO_EMAIL: 10,
  MEROVA_USER_INVALID_EMAIL: 11,
  MEROVA_USER_EXIST_EMAIL: 12,
  MEROVA_ERROR_EMAIL_WASNT_CONFIRM: 13,
  NO_PASS_COMPANY_NAME: 14,
  GENERAL: 100,
} as const;

export const sendResetPasswordErrorTypes = { ERROR_EMAIL_EMPTY: 1, ERROR_EMAIL_NOT_EXISTS: 2 } as const;

/** @provisional */
export interface Consents {
  isTermsAndConditionsConfirmed: boolean;
  isMailingListOptIn: boolean;
  isConfirmedPassInfo: boolean;
  isConfirmedHealthyForApp: boolean;
}

/**
 * Everything that a sign-up has collected so far. Each screen hands the next one a copy with its own fields added.
 * It holds a password, a one-time code or a social token: never log it, store it or put it in a link.
 */
export interface RegistrationWizardInfo extends Partial<Omit<OrgLoginInfo, 'segmentId'>>, Partial<Consents>, Answers {
  segmentId?: OrgLoginInfo['segmentId'] | null;
  orgLoginInfo?: OrgLoginInfo;
  isReferrer?: boolean;

  email?: string;
  password?: string;
  otpCode?: string;
  facebookToken?: string;
  appleIdentityToken?: string;
  appleNonce?: string;
  /** The Apple account's given name. */
  fullName?: string;

  phoneNumber?: string;
  /** @provisional An ISO date. */
  birthDate?: string;
  /** Base64. */
  userImage?: string;
  /** @provisional This and the fields down to `isRecieveUpdates`. */
  isUnderage?: boolean;
  confirmEmail?: string;
  companyName?: string;
  roleTitle?: string;
  /** Tuslan only: one of the numbers that `Community` tells of. */
  communityId?: number;
  isConfirmTermsOfUseAndPrivacyPolicy?: boolean;
  isRecieveUpdates?: boolean;

  appType?: AppType;
  languageCode?: string;
  nativeVersion?: string;
}

/** @provisional The fields of `extra`. */
export type CredentialsCheck = ServerResult<Omit<RegistrationWizardInfo, keyof Answers>>;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * The finishing call gets what this answers in `extra`, over the e-mail and the password that were typed. It may
     * also answer with Base64 text of its JSON. A refusal's code is one of `errorTypes`.
     */
    'screens/register/checkemailpassword': {
      params: {
        email: string;
        confirmEmail?: string;
        password: string;
        isOnlyOnePasswordField?: false;
        appType: AppType;
        uniqueId: string;
        jsVersion?: number;
        name?: string;
      };
      answer: CredentialsCheck | string;
    };
    /** A refusal's code is one of `finishRegistrationErrors`. */
    'screens/register/finishRegistration/V3': {
      params: { registrationWizardInfo: RegistrationWizardInfo };
      answer: ServerResult<UserInfo>;
    };
    /** A refusal's code is one of `sendResetPasswordErrorTypes`. */
    'screens/resetPassword/sendResetPassword': { params: { email: string; appType: AppType }; answer: ServerResult };
  }
}
