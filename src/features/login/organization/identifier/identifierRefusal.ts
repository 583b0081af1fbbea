/*
 * Turns the server's answer to an identifier check into a refusal in words, or into undefined when
 * the identifier passed. Both checks go through the same order, an exceeded limit, then not found,
 * then already registered, and the first that applies decides. The wording helper pairs each
 * message with the subject of a support mail, so the store can show one and keep the other.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { DREXMOR_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import type { AnswerOf } from '@/core/server/functions';
import type { OrganizationSegment } from '@/core/startup/contract';
import type { IdentifierCheck, IdentifierFlags } from '../contract';
import { IDENTIFIER_KINDS, kindOf } from './identifierKinds';

export interface IdentifierRefusal {
  reason: 'tooManyAttempts' | 'notFound' | 'alreadyRegistered';
  errorMsg: string;
  subjectForSupportMail: string;
}

const SUBJECTS = {
  tooManyAttempts: 'organizationLogin:errorPopup.subjectForSupportMailidentifierRateLimiterIsExceeded',
  notFound: 'organizationLogin:errorPopup.subjectForSupportMailLogInValueDoNotExists',
  alreadyRegistered: 'organizationLogin:errorPopup.subjectForSupportMailLogInValueAlreadyExist',
} as const;

const TOO_MANY_ATTEMPTS = 'organizationLogin:idNumRateLimiterIsExceeded.errorMsg';

/**
 * A missing segment gives NaN, which equals nothing, so it is never taken for Drexmor. Number also
 * lets an id held as text match.
 */
export const isDrexmor = (segment?: OrganizationSegment) => Number(segment?.segment_id) === DREXMOR_GLOBAL_SEGMENT_ID;

/**
 * Fixes the value and the organisation once, so each refusal below passes only what differs.
 * Without a kindName the subject gets no loginType.
 */
function wordingFor(loginTypeValue: string, segment?: OrganizationSegment) {
  return (
    reason: IdentifierRefusal['reason'],
    message: TextKey,
    kindName: TextKey | undefined,
    subject: TextKey = SUBJECTS[reason],
  ): IdentifierRefusal => ({
    reason,
    errorMsg: t(message),
    subjectForSupportMail: t(subject, {
      organizationName: segment?.name,
      loginType: kindName && t(kindName),
      loginTypeValue,
    }),
  });
}

/** Why "checkExternalIdentifier" refused an identifier, in words; nothing when it passed. */
export function getIdentifierRefusal(
  answer: IdentifierCheck,
  info: IdentifierFlags & { externalIdentifier: string; isFromCorvenaOrg?: boolean },
): IdentifierRefusal | undefined {
  const kind = kindOf(info);
  const refusal = wordingFor(info.externalIdentifier, answer.segment);

  // Asked first, so that an exceeded limit isn't reported as an identifier missing from the list.
  if (answer.identifierRateLimiterIsExceeded) {
    // kindOf also returns the identity number when no flag is set, so that kind is named only if
    // isIdNum is really set and the user is from a Corvena organisation. A mobile number is named
    // regardless.
    const isNamed = kind !== IDENTIFIER_KINDS.isIdNum || (info.isIdNum && info.isFromCorvenaOrg);
    return refusal('tooManyAttempts', TOO_MANY_ATTEMPTS, isNamed ? kind.name : undefined);
  }
  if (!answer.isExternalIdentifierFound) {
    // Only the message changes here; the reason and the subject stay those of any unlisted
    // identifier.
    const hasOwnText = info.isEmployeeNumber && isDrexmor(answer.segment);
    return refusal(
      'notFound',
      hasOwnText ? 'organizationLogin:uiStoreOrg.errorMsg7.drexmor' : kind.notFound,
      kind.name,
    );
  }
  if (answer.isAlreadyRegisteredInPendrix)
    return refusal('alreadyRegistered', kind.alreadyRegistered, kind.nameWhenRegistered ?? kind.name);
  return undefined;
}

/** Why "checkTuslanIdNum" refused an identity number, in words; nothing when it passed. */
export function getIdNumRefusal(answer: AnswerOf<'checkTuslanIdNum'>, idNum: string): IdentifierRefusal | undefined {
  const { name, notFound } = IDENTIFIER_KINDS.isIdNum;
  const refusal = wordingFor(idNum, answer.segment);

  if (answer.idNumRateLimiterIsExceeded) {
    const subject = 'organizationLogin:errorPopup.subjectForSupportMailidNumRateLimiterIsExceeded';
    // The identity-number check has its own subject for this reason, passed in place of the
    // default from SUBJECTS.
    return refusal('tooManyAttempts', TOO_MANY_ATTEMPTS, name, subject);
  }
  if (!answer.isIdNumFound) return refusal('notFound', notFound, name);
  if (answer.isOtherUserWithIdNumExists)
    return refusal('alreadyRegistered', 'organizationLogin:uiStoreOrg.errorMsg13', name);
  return undefined;
}
