/*
 * Turns the server's refusal codes into the text under the identity number and, for some, the kind
 * of help to offer. `getIdNumError` reads a table for codes with a fixed text, and picks the age
 * refusal's text by app version.
 */
import type { TextKey } from '@/core/i18n/t';
import { compareVer } from '@/core/versions/compareVer';
import { errorCodesMerovaLogin as codes } from './contract';

/** Whom a refusal refers the user to. */
export type Help = 'serviceCenter' | 'callCenter';

export interface IdNumError {
  text: TextKey;
  help?: Help;
}

/** The first version that admits members from the age of 16. */
const AGE_16_VERSION = '2.0.0';

const CANT_CONTINUE: IdNumError = { text: 'loginMerova:errorTexts.cantContinue', help: 'serviceCenter' };

/**
 * A code without an entry here, such as 7 (`ERROR_GENERAL`), gets `GENERAL_PROBLEM`.
 */
const ID_NUM_ERRORS: Record<number, IdNumError> = {
  [codes.ERROR_ID_NUM_IS_NOT_EXIST]: CANT_CONTINUE,
  [codes.ERROR_NO_MATCH_BETWEEN_FIRST_OR_LAST_NAME_TO_ID_NUM]: { text: 'loginMerova:errorTexts.namesDontMatchIdNum' },
  [codes.ERROR_CLAIM_IS_IN_TREATMENT]: { text: 'loginMerova:errorTexts.claimInTreatment' },
  [codes.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED]: { text: 'loginMerova:errorTexts.rateLimiterExceeded' },
  [codes.ERROR_DEBT_TO_MEROVA]: CANT_CONTINUE,
  [codes.ERROR_INVALID_ID_STRUCTURE]: { text: 'loginMerova:idInput.errorInvalid' },
};

export const GENERAL_PROBLEM: IdNumError = {
  text: 'loginMerova:errorTexts.cantContinue.generalProblem',
  help: 'callCenter',
};

/** What stands under the identity number after a refusal with this code. */
export function getIdNumError(errorCode: number, appVersion: string): IdNumError {
  if (errorCode !== codes.ERROR_INSURED_AGE_IS_NOT_VALID) return ID_NUM_ERRORS[errorCode] ?? GENERAL_PROBLEM;
  // Version 2.0.0 itself counts: it gives `invalidAge16`, while 1.9.0 gives `invalidAge`.
  const isFromAge16 = compareVer(appVersion, AGE_16_VERSION) >= 0;
  return { text: isFromAge16 ? 'loginMerova:errorTexts.invalidAge16' : 'loginMerova:errorTexts.invalidAge' };
}
