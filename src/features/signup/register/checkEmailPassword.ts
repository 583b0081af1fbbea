import type { TextKey } from '@/core/i18n/t';
import { decodeResponseBase64 } from '@/core/server/decodeResponseBase64';
import type { ParamsOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { type CredentialsCheck, errorTypes } from '../contract';
import { PASSWORD_HAS_SPACES } from './password';

const CHECK = 'screens/register/checkemailpassword';

/** Stands for a refusal that came without a code. It is in no table, so it gets the general text. */
export const UNKNOWN_ERROR = -1;

/** Asks whether a new account may have this address and password. A refusal always has a code. */
export async function checkEmailPassword(request: ParamsOf<typeof CHECK>): Promise<CredentialsCheck> {
  const answer = decodeResponseBase64<CredentialsCheck>(await httpCall(CHECK, request));
  if (!answer) return { isSuccess: false, errorCode: UNKNOWN_ERROR };
  return answer.isSuccess ? answer : { isSuccess: false, errorCode: answer.errorCode || UNKNOWN_ERROR };
}

const ERROR_TEXTS: Record<number, TextKey> = {
  [errorTypes.ERROR_NO_PASSWORD]: 'Registration:Alert.emptyPassword.text',
  [errorTypes.ERROR_NO_EMAIL]: 'Registration:Alert.emptyEmail.text',
  [errorTypes.ERROR_INCORRENT_EMAIL]: 'Registration:Alert.incorrectEmail.text',
  [errorTypes.ERROR_EXIST_EMAIL]: 'Registration:Alert.existEmail.text',
  [errorTypes.ERROR_NO_FIVE_DIGIT_PASSWORD]: 'Registration:Alert.not5DigitPassword.text',
  [errorTypes.ERROR_UNIQUE_ID_ALREADY_EXISTS]: 'Registration:Alert.existsUniqueId.text',
  [errorTypes.ERROR_PASSWORD_DONT_MATCH]: 'Registration:Alert.passwordsDontMatch.text',
  [errorTypes.ERROR_NO_NAME_FOUND]: 'Registration:Alert.noNameFound.text',
  [errorTypes.ERROR_NO_CONFIRMATION_PASSWORD_FOUND]: 'Registration:Alert.noConfirmationPassword.text',
  [errorTypes.ERROR_NO_EIGHT_DIGIT_PASSWORD]: 'Registration:Alert.not8DigitPassword.text',
  [errorTypes.ERROR_UNSECURE_PASSWORD]: 'Registration:Alert.unsecurePassword.text',
  [PASSWORD_HAS_SPACES]: 'Registration:Alert.passwordHasSpaces.text',
};

/** The text of an `errorTypes` code, and whether a mail to support is offered with it. */
export function getTextFromRegisterErrorType(code: number): { errorText: TextKey; isWithMail: boolean } {
  const errorText = ERROR_TEXTS[code];
  if (!errorText) return { errorText: 'Registration:Alert.generalError.text', isWithMail: true };
  return { errorText, isWithMail: code === errorTypes.ERROR_UNIQUE_ID_ALREADY_EXISTS };
}
