import type { AppType } from '@/core/appTypes';
import type { Language } from '@/core/i18n/languages';
import type { ServerResult } from '@/core/server/functions';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { LoginInfo } from '@/features/login/merova/contract';

/** @provisional */
export const CODE_LENGTH = 6;

/** @provisional The refusals of the phone number and of its one-time code. */
export const otpCodeErrorCodes = {
  MAIL_SEND_FAILED: 1,
  RATE_LIMITER_EXCEEDED: 2,
  INVALID_CODE: 3,
  INVALID_PHONE_NUMBER: 4,
} as const;

interface Addressee {
  phone?: string;
  email?: string;
  idNum?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** A refusal's code is one of `otpCodeErrorCodes`. */
    'screens/saveMerovaUserPhoneNumber/changePhoneNumber': {
      params: Addressee & { phone: string; userId?: number; name: string; appType: AppType; password?: string };
      answer: ServerResult;
    };
    /** A refusal's code is one of `otpCodeErrorCodes`. */
    'screens/otpCode/sendOtpCode': {
      params: Addressee & { name?: string; appType: AppType; languageCode: Language; appHash?: string | null };
      answer: ServerResult;
    };
    /**
     * The code has six digits. It comes a second time with the log-in or the end of the sign-up, so it must outlast this
     * check. A refusal's code is one of `otpCodeErrorCodes`.
     */
    'screens/otpCode/validateOtpCode': {
      params: Addressee & { code: string; isFromLogin?: boolean; loginInfo: Partial<LoginInfo> };
      answer: ServerResult;
    };
    /** Anyone can ask for anyone here: answer with no name, contact details or identity number. */
    'screens/otpCode/getUser': {
      params: { userId: number };
      answer: {
        segment_id: number | string;
        external_user_id?: string;
        segmentFeatures?: SegmentFeatures;
      };
    };
  }
}
