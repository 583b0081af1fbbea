/*
 * Chooses the text for a refused gift code. A table maps the server's codes to text keys; a code
 * outside it falls back to the text that the server sent, and then to a general one.
 */
import { t, type TextKey } from '@/core/i18n/t';
import type { SegmentId } from '@/core/segmentIds';
import { giftCodeErrorCodes as codes, type GiftCodeRefusal } from './contract';

/**
 * ERROR_CODE_DEFAULT_ERROR (11) has no entry, which lets the server's own text through. Adding one
 * would hide that text.
 */
const errorTexts: Partial<Record<number, TextKey>> = {
  [codes.ERROR_EMPTY_CODE]: 'giftCode:giftCodeError.emptyCode',
  [codes.ERROR_CODE_DOESNT_EXIST]: 'giftCode:giftCodeError.codeDoesntExists',
  [codes.ERROR_CODE_IS_EXPIRED]: 'giftCode:giftCodeError.codeExpired',
  [codes.ERROR_CODE_JOIN_APP_HAS_BEEN_USED_BEFORE]: 'giftCode:giftCodeError.codeJoinAppHasBeenUsed',
  [codes.ERROR_CODE_HAS_BEEN_USED_BEFORE]: 'giftCode:giftCodeError.codeHasBeenUsed',
  [codes.ERROR_CODE_GIFT_HAS_BEEN_USED_BEFORE]: 'giftCode:giftCodeError.codeGiftHasBeenUsed',
  [codes.ERROR_CODE_NO_REFERRAL_USER]: 'giftCode:giftCodeError.noReferralUser',
  [codes.ERROR_CODE_REFERRAL_SELF]: 'giftCode:giftCodeError.referralSelf',
  [codes.ERROR_CODE_REFERRAL_MORE_THAN_ONE_ACTIVIATED_FOR_UNIQUE_ID]:
    'giftCode:giftCodeError.referralMoreThanOneActivatedForUniqueId',
  [codes.ERROR_CODE_REGISTRATION_ALREADY_USED]: 'giftCode:giftCodeError.registrationAlreadyUsed',
  [codes.ERROR_CODE_USER_MORE_THAN_24_HOURS]: 'giftCode:giftCodeError.userMoreThan24Hours',
  [codes.ERROR_CODE_REFERRAL_BY_NEW_USER]: 'giftCode:giftCodeError.referralByNewUser',
  [codes.ERROR_CODE_REFERRAL_CREATED_FROM_SAME_DEVICE]: 'giftCode:giftCodeError.referraCreadtedFromSameDevice',
};

interface Failure {
  errorCode: number;
  extra?: GiftCodeRefusal;
  segmentId?: SegmentId;
}

/** Why a code was not activated: our text for the server's code, else the server's own, else a general one. */
export function convertErrorCodeToMessage({ errorCode, extra, segmentId }: Failure): string {
  const key = errorTexts[errorCode];
  // The || matters: an empty server text also gives way to the general one, where ?? would return
  // a blank message.
  if (!key) return extra?.fallbackErrorFromServer || t('giftCode:giftCodeError.default');
  // Only code 12 passes the segment on, since its text can name the edition, as in "new Tuslan
  // members". The other codes get undefined and read the same in every segment.
  return t(key, null, errorCode === codes.ERROR_CODE_USER_MORE_THAN_24_HOURS ? segmentId : undefined);
}
