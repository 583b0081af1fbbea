/*
 * Gives each organisation's server answer one common form, so that IdentityLoginStore need not
 * know which edition it serves. A check resolves to a Standing when the person is known, or to a
 * text key when the server refuses; a thrown error means the call itself failed.
 */
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import type { TextKey } from '@/core/i18n/t';
import { decodeResponseBase64 } from '@/core/server/decodeResponseBase64';
import { httpCall } from '@/core/server/httpCall';
import type { OrgLoginInfo } from '../organization/contract';
import { type HalvrenAnswer, tuslanLoginErrors } from './contract';

interface Standing {
  /**
   * Missing counts as no: the store then shows the modal.
   */
  isMember?: boolean;
  isLimitedUser?: boolean;
  isAlreadyRegistered?: boolean;
  /**
   * Required for a member who is not registered yet; login throws without it.
   */
  orgLoginInfo?: OrgLoginInfo;
}

/** How an edition's organisation is asked about an identity number. */
export interface IdentityCheck {
  tag: string;
  /**
   * Used when the number fails the local check, in which case ask is not called.
   */
  invalidNumberText: TextKey;
  /** Shown when the call fails. */
  failureText?: TextKey;
  /** Resolves to the person's standing, or to the text of a refusal. */
  ask(idNum: string): Promise<Standing | TextKey>;
  onNotEligible?(): void;
}

export const halvrenCheck: IdentityCheck = {
  tag: 'loginHalvren',
  invalidNumberText: 'halvrenLogin:errorText.noSuchId',
  async ask(idNum) {
    const answer = decodeResponseBase64<HalvrenAnswer>(await httpCall('screens/loginBraddel/loginHalvren', { idNum }));
    if (!answer) throw new Error('The identity check gave an empty answer');
    // Comes before the rate limit, so an answer with both flags reads as a bad number.
    if (answer.invalidIdStructure) return 'halvrenLogin:errorText.noSuchId';
    if (answer.loginRateLimiterIsExceeded) return 'halvrenLogin:errorText.loginRateLimiterIsExceeded';
    return { ...answer, isMember: answer.isBraddelMember };
  },
  // Also runs for a limited member who is stopped, not just for non-members.
  onNotEligible: () => logAnalyticEvent(analyticEventNumbers.SHOW_HALVREN_NOT_ELIGIBLE_MODAL, { origin: 'LOGIN' }),
};

export const tuslanCheck: IdentityCheck = {
  tag: 'loginTuslan',
  invalidNumberText: 'tuslanLogin:errorText.noSuchId',
  failureText: 'tuslanLogin:errorText.generalError',
  async ask(idNum) {
    const answer = await httpCall('screens/loginTuslan/loginTuslan', { idNum });
    if (answer.isSuccess) return { ...answer.extra, isMember: answer.extra.isEligible };
    return answer.errorCode === tuslanLoginErrors.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED
      ? 'tuslanLogin:errorText.loginRateLimiterIsExceeded'
      : 'tuslanLogin:errorText.generalError';
  },
};
