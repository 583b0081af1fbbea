import type { ServerResult } from '@/core/server/functions';
import type { OrgLoginInfo } from '../organization/contract';

export interface HalvrenAnswer {
  invalidIdStructure?: boolean;
  loginRateLimiterIsExceeded?: boolean;
  /** No one else is let in. */
  isBraddelMember?: boolean;
  /** A member who may collect coins, but gets no offers. The app says so, and asks whether to go on. */
  isLimitedUser?: boolean;
  isAlreadyRegistered?: boolean;
  /** Whoever is not registered yet needs it to sign up. `{ organizationCode }` is enough. */
  orgLoginInfo?: OrgLoginInfo;
}

/** @provisional */
export const tuslanLoginErrors = { ERROR_GENERAL: 1, ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED: 2 } as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** The answer may be Base64 text of its JSON. */
    'screens/loginBraddel/loginHalvren': { params: { idNum: string }; answer: HalvrenAnswer | string };
    /**
     * A new member needs `orgLoginInfo` to sign up, of which `{ organizationCode }` is enough. A refusal's code is one of
     * `tuslanLoginErrors`. @provisional
     */
    'screens/loginTuslan/loginTuslan': {
      params: { idNum: string };
      answer: ServerResult<{ isEligible: boolean; isAlreadyRegistered?: boolean; orgLoginInfo?: OrgLoginInfo }>;
    };
  }
}
