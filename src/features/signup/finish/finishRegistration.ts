import { getAppType } from '@/core/appTypes';
import { getCurrentLanguageCode } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { isOnNetwork } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { hasRepeatedSince } from '@/core/server/httpClient';
import { isAnswerLost } from '@/core/server/httpErrors';
import { makeSureJwtIsSet } from '@/core/server/makeSureJwtIsSet';
import { convertAppTypeToSegment } from '@/editions/segments';
import type { LoginRequest } from '@/features/login/session/contract';
import { storeSession } from '@/features/login/session/login';
import { SignInStore } from '@/features/login/session/SignInStore';
import { stayHere } from '@/navigation/stayHere';
import { device } from '@/platform/device';
import { finishRegistrationErrors as codes, type RegistrationWizardInfo } from '../contract';

const ERROR_TEXTS: Record<number, TextKey> = {
  [codes.NO_NAME]: 'registerStep2:Alert.emptyName.text',
  [codes.NO_TERMS_AND_CONDITIONS_CONFORMED]: 'registerStep2:Alert.termsAndConditions.text',
  [codes.NO_PASS_INFO_CONFORMED]: 'registerStep2:Alert.confirmPassInfo.text',
  [codes.NO_PASS_INFO_CONFORMED_KESTRANE_LISTING]: 'registerStep2:Alert.ReceiveUpdatesCheckBoxKestraneError.text',
  [codes.NO_PASS_PHONE_NUMBER]: 'registerStep2:Alert.noPhoneNumberPassed.text',
  [codes.WRONG_PHONE_NUMBER]: 'registerStep2:Alert.wrongPhoneNumberPassed.text',
  [codes.NO_CONFIRM_MAILING_LIST_OPT_IN]: 'registerStep2:Alert.listNotOptIn.text',
  [codes.MEROVA_USER_NO_CONFIRM_IS_HEALTHY_FOR_APP]: 'registerStep2:Alert.noConfirmIsHealthyForApp.text',
  [codes.MEROVA_USER_NO_EMAIL]: 'Registration:Alert.emptyEmail.text',
  [codes.MEROVA_USER_INVALID_EMAIL]: 'Registration:Alert.incorrectEmail.text',
  [codes.MEROVA_USER_EXIST_EMAIL]: 'Registration:Alert.existEmail.text',
  [codes.MEROVA_ERROR_EMAIL_WASNT_CONFIRM]: 'registerStep2:Alert.email.verification',
  [codes.NO_PASS_COMPANY_NAME]: 'registerStep2:Alert.noCompanyNamePassed.text',
};

export function getErrorTextByErrorCode(errorCode: number): string {
  const isPerClient = errorCode === codes.NO_NAME || errorCode === codes.NO_TERMS_AND_CONDITIONS_CONFORMED;
  const key = ERROR_TEXTS[errorCode] ?? 'registerStep2:Alert.general.text';
  return t(key, null, isPerClient ? convertAppTypeToSegment() : undefined);
}

/**
 * The end of every sign-up: creates the account and signs its user in. Resolves to the code of a refusal, or to nothing
 * once the user is stored; rejects when the call fails.
 */
export const finishRegistration = (record: RegistrationWizardInfo): Promise<number | undefined> =>
  stayHere(() => createAccount(record));

/** The record of an account that may have been created: its answer was lost, or came to its second sending. */
let unanswered: RegistrationWizardInfo | undefined;

const WAYS_IN = ['email', 'idNum', 'facebookToken', 'appleIdentityToken'] as const;

const mayBeOwnAccount = (record: RegistrationWizardInfo): boolean =>
  WAYS_IN.some((way) => record[way] && record[way] === unanswered?.[way]);

/** Whether a sign-up may be refused for the account that it made itself. Once only, or its user could go in circles. */
export function meetsOwnAccount(record: RegistrationWizardInfo): boolean {
  const isOwn = mayBeOwnAccount(record);
  if (isOwn) unanswered = undefined;
  return isOwn;
}

/**
 * An address that is taken may be taken by this very sign-up. Then its user is logged in with what they have typed.
 * Resolves to whether that went well.
 */
export async function enterOwnAccount(email: string, password: string): Promise<boolean> {
  if (!mayBeOwnAccount({ email })) return false;
  const signIn = new SignInStore();
  await signIn.withEmail(email, password);
  return signIn.error === undefined && signIn.errorText === undefined;
}

/** Nothing for a record that holds no way in: Merova's members log in with a new code. */
function getLoginRequest(record: RegistrationWizardInfo): LoginRequest | undefined {
  const { email, password, facebookToken, appleIdentityToken, appleNonce, idNum = null } = record;
  const phone = { idNum, uniqueId: device.getUniqueId(), appType: getAppType() };
  if (appleIdentityToken && appleNonce) return { appleIdentityToken, appleNonce, idNum };
  if (facebookToken) return { facebookToken, ...phone };
  return email && password ? { email, password, ...phone } : undefined;
}

async function logInAfterAll(record: RegistrationWizardInfo) {
  const request = getLoginRequest(record);
  const answer = request && (await httpCall('screens/login/performLogin/V2', request));
  return answer?.isSuccess ? answer : undefined;
}

// Only an e-mail address has a code of its own.
const isTaken = (errorCode: number) =>
  !errorCode || errorCode === codes.MEROVA_USER_EXIST_EMAIL || errorCode === codes.GENERAL;

async function createAccount(record: RegistrationWizardInfo): Promise<number | undefined> {
  const { userInfoStore } = getRootStore();
  const sentAt = Date.now();
  const creation = httpCall('screens/register/finishRegistration/V3', {
    registrationWizardInfo: {
      ...record,
      appType: getAppType(),
      languageCode: userInfoStore.language || getCurrentLanguageCode(),
      nativeVersion: device.nativeVersion,
    },
  });
  const wasOnNetwork = isOnNetwork();
  let answer = await creation.catch((error: unknown) => {
    if (wasOnNetwork && isAnswerLost(error)) unanswered = record;
    throw error;
  });
  if (!answer.isSuccess && hasRepeatedSince(sentAt)) unanswered = record;
  if (!answer.isSuccess && isTaken(answer.errorCode) && mayBeOwnAccount(record))
    answer = (await logInAfterAll(record)) ?? answer;
  if (!answer.isSuccess) return answer.errorCode || codes.GENERAL;

  await storeSession({ ...answer.extra, localeInfo: answer.extra.localeInfo ?? userInfoStore.localeInfo });
  await makeSureJwtIsSet();
  return undefined;
}
