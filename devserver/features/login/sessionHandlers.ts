/*
 * Logs a member in by one-time code, Apple token, Facebook token, or email and password. The
 * handler checks the rate limit, identifies the member, compares the identity number if one was
 * sent, and then answers with the user info. Two further handlers tell beforehand whether a social
 * account belongs to a member.
 */
import { loginErrors, type LoginRequest } from '@/features/login/session/contract';
import { defineFeature, type OpenCall, refuse, succeed } from '../../api/feature';
import { logIn, type Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { attemptsAt } from './attempts';
import { deletedEmailsOf, DEMO_OTP_CODE, findByIdNum, findBySocialToken, findMember, idNumOf } from './credentials';

/**
 * The first key present decides, even if its value then matches nobody; there is no falling
 * through to the next way.
 */
function identify(request: LoginRequest, call: OpenCall): Member | undefined {
  if ('otpCode' in request) return request.otpCode === DEMO_OTP_CODE ? findByIdNum(call, request.idNum) : undefined;
  if ('appleIdentityToken' in request) return findBySocialToken(call, request.appleIdentityToken);
  if ('facebookToken' in request) return findBySocialToken(call, request.facebookToken);
  return findMember(call, ({ email, password }) => email === request.email && password === request.password);
}

export const loginSession = defineFeature({
  open: {
    'screens/login/performLogin/V2'(request, call) {
      const { world, language } = call;
      const attempts = attemptsAt('login', call);
      if (attempts.isExceeded) return refuse(loginErrors.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED);

      const member = identify(request, call);
      // A valid token or password is not enough when the request carries another member's idNum.
      if (!member || (request.idNum && request.idNum !== idNumOf(member))) {
        // Returns without attempts.fail, unlike the other ways of logging in.
        if ('facebookToken' in request) return refuse(loginErrors.ERROR_NO_FACEBOOK_USER_FOUND_WITH_MATCHING_ID_NUM);
        // Stays false for requests without an email, such as a wrong one-time code.
        const isUserDeleted = 'email' in request && deletedEmailsOf(world).some((email) => email === request.email);
        const errorCode = loginErrors.ERROR_INCORRENT_EMAIL_OR_PASSWORD;
        return attempts.fail({ isSuccess: false, errorCode, extra: { isUserDeleted } });
      }
      return succeed(userInfoOf(world, logIn(member), language));
    },

    isExist({ facebookToken }, call) {
      const member = findBySocialToken(call, facebookToken);
      return { exists: member !== undefined, facebookEmail: member?.email ?? 'robin@example.com' };
    },

    'screens/loginOrRegister/isUserExistsByAppleAccount': ({ identityToken }, call) => ({
      isExists: findBySocialToken(call, identityToken) !== undefined,
    }),

    'screens/settings/getContactEmailCorvena': () => succeed({ email: 'accounts@corvena.example' }),
  },
});
