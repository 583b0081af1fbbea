import type { AppType } from '@/core/appTypes';
import type { ServerResult } from '@/core/server/functions';
import type { UserInfo } from '@/core/user/userInfo';
import type { LoginInfo } from '../merova/contract';

export const loginErrors = {
  ERROR_NO_PASSWORD: 1,
  ERROR_NO_EMAIL: 2,
  ERROR_INCORRENT_EMAIL_OR_PASSWORD: 3,
  ERROR_NO_FACEBOOK_USER_FOUND_WITH_MATCHING_ID_NUM: 4,
  ERROR_UNIQUE_ID_ALREADY_EXISTS: 5,
  ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED: 6,
} as const;

interface DeviceLogin {
  /** The identity number that the user entered on the way to the login. */
  idNum: string | null;
  uniqueId: string;
  appType: AppType;
}

export type LoginRequest =
  | (DeviceLogin & { email: string; password: string })
  | (DeviceLogin & { facebookToken: string })
  | { appleIdentityToken: string; appleNonce: string; idNum: string | null }
  | (LoginInfo & { isOtpValidated: true; dontSendOtpCode: true; otpCode: string });

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * Check `otpCode` again: `isOtpValidated` is only what the app says, and anyone can say it. A refusal's code is one of
     * `loginErrors`. A wrong password may come again at once, without its spaces or an iPhone's quotes and dashes.
     * @provisional `isUserDeleted` of a refusal.
     */
    'screens/login/performLogin/V2': {
      params: LoginRequest;
      answer: ServerResult<UserInfo, number, { isUserDeleted: boolean }>;
    };
    /** @provisional On iOS, every `facebookToken` is the signed identity token of Facebook's Limited Login. */
    isExist: {
      params: { facebookToken: string; appType: AppType };
      answer: { exists: boolean; facebookEmail?: string | null };
    };
    'screens/loginOrRegister/isUserExistsByAppleAccount': {
      params: { identityToken: string; nonce: string };
      answer: { isExists: boolean };
    };
    /** @provisional The answer's layout. */
    'screens/settings/getContactEmailCorvena': { params: void; answer: ServerResult<{ email: string }> };
  }
}
