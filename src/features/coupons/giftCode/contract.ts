import type { ServerResult } from '@/core/server/functions';
import type { Invitation } from '../referral/contract';

export const giftCodeTypes = {
  GIFT_CODE_TYPE_REGISTRATION: 0,
  GIFT_CODE_TYPE_ONETIME: 1,
  GIFT_CODE_TYPE_ONETIME_PER_USER: 2,
  GIFT_CODE_TYPE_REFERRAL: 3,
  GIFT_CODE_TYPE_LIKE_TUSLAN: 4,
} as const;

export const giftCodeErrorCodes = {
  ERROR_EMPTY_CODE: 1,
  ERROR_CODE_DOESNT_EXIST: 2,
  ERROR_CODE_IS_EXPIRED: 3,
  ERROR_CODE_JOIN_APP_HAS_BEEN_USED_BEFORE: 4,
  ERROR_CODE_HAS_BEEN_USED_BEFORE: 5,
  ERROR_CODE_GIFT_HAS_BEEN_USED_BEFORE: 6,
  ERROR_CODE_NO_REFERRAL_USER: 7,
  ERROR_CODE_REFERRAL_SELF: 8,
  ERROR_CODE_REFERRAL_MORE_THAN_ONE_ACTIVIATED_FOR_UNIQUE_ID: 9,
  ERROR_CODE_REGISTRATION_ALREADY_USED: 10,
  ERROR_CODE_DEFAULT_ERROR: 11,
  ERROR_CODE_USER_MORE_THAN_24_HOURS: 12,
  ERROR_CODE_REFERRAL_BY_NEW_USER: 13,
  /** @provisional */
  ERROR_CODE_REFERRAL_CREATED_FROM_SAME_DEVICE: 15,
} as const;

/** @provisional What an activated code gave, as far as the server tells. */
export interface Gift {
  /** One of `giftCodeTypes`. */
  giftCodeType?: number;
  coins?: number;
  coinsTotal?: number;
  /** The user's own invitation, when the gift should be passed on. */
  invitation?: Invitation;
}

export interface GiftCodeRefusal {
  /** Shown as it stands, for a code that has no text of ours. */
  fallbackErrorFromServer?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** A refusal's code is one of `giftCodeErrorCodes`. @changing */
    'screens/giftCode/activateGiftCode': {
      params: { giftCode: string };
      answer: ServerResult<Gift | undefined, number, GiftCodeRefusal>;
    };
  }
}
