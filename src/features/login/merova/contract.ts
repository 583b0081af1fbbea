import type { AppType } from '@/core/appTypes';
import type { Language } from '@/core/i18n/languages';
import type { Acknowledgement, ServerResult } from '@/core/server/functions';
import type { OrganizationContact } from '@/core/user/segmentFeatures';
import type { RealtimeToken } from '@/platform/realtime/types';

export const errorCodesMerovaLogin = {
  ERROR_ID_NUM_IS_NOT_EXIST: 1,
  ERROR_NO_MATCH_BETWEEN_FIRST_OR_LAST_NAME_TO_ID_NUM: 2,
  ERROR_INPUT_PARAMETERS_INVALID: 3,
  ERROR_PROBLEM_AT_MEROVA_API: 4,
  ERROR_PROBLEN_WITH_OUR_SUPPLIER_ACCOUNT_IN_MEROVA: 5,
  ERROR_CLAIM_IS_IN_TREATMENT: 6,
  ERROR_GENERAL: 7,
  NOT_IN_PRE_RELEASE_LIST: 8,
  ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED: 9,
  ERROR_INSURED_AGE_IS_NOT_VALID: 10,
  ERROR_DEBT_TO_MEROVA: 11,
  ERROR_PROGRAM_DOESNT_EXIST: 12,
  ERROR_OTHERS: 13,
  ERROR_INVALID_ID_STRUCTURE: 14,
  ERROR_PHONE_CHECK_ID_FAILED: 15,
} as const;

/** @provisional */
export const errorCodesMerovaParentsApproval = {
  DETAILS_ARE_NOT_VALID: 1,
  PARENTS_DETAILS_ARE_NOT_VALID: 2,
  SEND_SMS_WITH_FORM_FAILD: 3,
  RATE_LIMITER_IS_EXCEEDED: 4,
  INVALID_PARENT_ID_STRUCTURE: 5,
} as const;

/** Carries a login from the identity check through the one-time code to the login request. */
export interface LoginInfo {
  uniqueId: string;
  appType: AppType;
  jsVersion: number;
  isOtpWithCode: true;
  name: string;
  userIdForLogin: number;
  phoneNumber: string;
  version: string;
  idNum: string;
  languageCode: Language;
  appHash: string;
  userId?: number;
  email?: string;
  password?: string;
}

export interface Applicant {
  idNum: string;
  firstName: string;
  lastName: string;
  language: Language;
}

/**
 * Who passed the identity check. A registered member has been sent a one-time code; a minor still needs a parent's
 * approval, which with `isClaimExist` has been asked for.
 * @provisional
 */
export type MerovaStanding =
  | { status: 'registered'; name: string; userIdForLogin: number }
  | { status: 'new'; name: string; isUnderage?: boolean }
  | { status: 'minor'; isClaimExist: boolean };

/** With `isClaimExist` the form goes again to the parent whom the server knows, and else to the one named here. */
export interface ParentsApprovalRequest extends Applicant {
  parentIdNum?: string;
  parentPhone?: string;
  isClaimExist?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * With the answer `registered` goes a text message to the phone number, with the one-time code that the app asks for next.
     * A refusal's code is one of `errorCodesMerovaLogin`.
     */
    'screens/loginMerova/loginMerova': {
      params: Applicant & { version: string; isWithIdValidation: true; phoneNumber: string };
      answer: ServerResult<MerovaStanding>;
    };
    /** @provisional The answer's layout. */
    'screens/loginMerova/getMerovaConfirmationInfoNewRegistration': {
      params: { appType: AppType };
      answer: ServerResult<{ confirmationText: string }>;
    };
    'screens/login/getContactSupportModal': {
      params: { segmentId: number; isFromOtp?: boolean };
      answer: OrganizationContact;
    };
    /** A refusal's code is one of `errorCodesMerovaParentsApproval`. */
    'screens/loginMerova/parentsApprovalForUnderage': {
      params: ParentsApprovalRequest & { isWithIdValidation: true };
      answer: ServerResult;
    };
    createTokenRequest: { params: void; answer: RealtimeToken };
    /** Names the realtime channel on which the app waits: publish there once the parent has answered. */
    'screens/loginMerova/updateParentsApprovalChannelName': {
      params: { idNum: string; channelName: string };
      answer: Acknowledgement;
    };
    /** @provisional The answer's layout. */
    'screens/loginMerova/getParentsApprovalStatus': { params: { idNum: string }; answer: { isApproved: boolean } };
  }
}
