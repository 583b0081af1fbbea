/*
 * Takes a newcomer from the first check of e-mail and password to a logged-in account, and also
 * answers password resets and later questionnaire answers. The checks only return codes and store
 * nothing; the account comes into being in the final registration call.
 */
import { validateEmail } from '@/core/validation/validateEmail';
import { type CredentialsCheck, errorTypes, sendResetPasswordErrorTypes } from '@/features/signup/contract';
import { getPasswordError } from '@/features/signup/register/password';
import { defineFeature, type OpenCall, refuse, succeed } from '../../api/feature';
import { logIn } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { findByEmail } from '../login/credentials';
import { createMember, getRefusal, saveAnswers } from './registration';

/**
 * The first failing check decides the code, so an address is looked up only once it is present and
 * well formed, and the password is judged last.
 */
function checkCredentials(email: string, password: string, call: OpenCall): CredentialsCheck {
  if (!email) return refuse(errorTypes.ERROR_NO_EMAIL);
  if (!validateEmail(email)) return refuse(errorTypes.ERROR_INCORRENT_EMAIL);
  if (findByEmail(call, email)) return refuse(errorTypes.ERROR_EXIST_EMAIL);
  const passwordError = getPasswordError(password);
  return passwordError ? refuse(passwordError) : succeed({});
}

export const signup = defineFeature({
  open: {
    'screens/register/checkemailpassword'({ email, password }, call) {
      const answer = checkCredentials(email, password, call);
      // For this edition the answer is the JSON text in base64, not an object, for refusals and
      // successes alike.
      return call.edition === 'HALVREN' ? Buffer.from(JSON.stringify(answer)).toString('base64') : answer;
    },

    'screens/register/finishRegistration/V3'({ registrationWizardInfo: record }, call) {
      // `getRefusal` has to come first, because `createMember` stores the record without checking
      // it.
      const errorCode = getRefusal(record, call);
      return errorCode ? refuse(errorCode) : succeed(userInfoOf(call.world, logIn(createMember(record, call))));
    },

    'screens/resetPassword/sendResetPassword'({ email }, call) {
      if (!email) return refuse(sendResetPasswordErrorTypes.ERROR_EMAIL_EMPTY);
      return findByEmail(call, email) ? succeed() : refuse(sendResetPasswordErrorTypes.ERROR_EMAIL_NOT_EXISTS);
    },
  },

  signedIn: {
    'screens/turningEighteenMerova'({ turningEighteenInfo }, { member }) {
      saveAnswers(member, turningEighteenInfo);
      return succeed();
    },
  },
});
