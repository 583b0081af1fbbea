/*
 * Sends and checks phone codes, changes a member's phone number and looks a member up by id.
 * Sending a code records the phone in `sentCodesOf`, which registration reads later, both to
 * accept the phone and to pick up the name.
 */
import { otpCodeErrorCodes as codes } from '@/features/signup/phone/contract';
import { defineFeature, HttpFailure, refuse, succeed } from '../../api/feature';
import { organizationOf } from '../../people/segments';
import { slice, type World } from '../../world';
import { attemptsAt } from '../login/attempts';
import { DEMO_OTP_CODE, findMember, isMobileNumber } from '../login/credentials';

const WRONG_LOGIN = 100;

/** The phones that a code was sent to, with the name in its SMS. */
export const sentCodesOf = slice((_world: World) => new Map<string, { name?: string }>());

export const phoneVerification = defineFeature({
  open: {
    'screens/saveMerovaUserPhoneNumber/changePhoneNumber'({ userId, phone, email, password }, call) {
      if (!isMobileNumber(phone)) return refuse(codes.INVALID_PHONE_NUMBER);
      const member = findMember(call, (other) => other.userId === userId);
      // An empty password is turned away before the comparison, since an account made without one
      // holds '' and would match it. An unknown id, a wrong address and a wrong password all give
      // the same code.
      if (!member || !password || member.email !== email || member.password !== password) return refuse(WRONG_LOGIN);
      member.phone = phone;
      return succeed();
    },

    'screens/otpCode/sendOtpCode'({ phone = '', name }, call) {
      if (!isMobileNumber(phone)) return refuse(codes.INVALID_PHONE_NUMBER);
      const attempts = attemptsAt('sms', call);
      if (attempts.isExceeded) return refuse(codes.RATE_LIMITER_EXCEEDED);
      // Sending again to the same phone replaces the name, even with undefined if none is given.
      sentCodesOf(call.world).set(phone, { name });
      // Every SMS counts toward the limit.
      return attempts.fail(succeed());
    },

    'screens/otpCode/validateOtpCode'({ code }, call) {
      const attempts = attemptsAt('code', call);
      if (attempts.isExceeded) return refuse(codes.RATE_LIMITER_EXCEEDED);
      // Only wrong codes count as attempts. The phone isn't looked at here; registration checks
      // that a code was sent to it.
      return code === DEMO_OTP_CODE ? succeed() : attempts.fail(refuse(codes.INVALID_CODE));
    },

    'screens/otpCode/getUser'({ userId }, call) {
      const member = findMember(call, (other) => other.userId === userId);
      if (!member) throw new HttpFailure(404, `No member has the id ${userId}`);
      return {
        segment_id: String(member.segmentId),
        external_user_id: `member-${userId}`,
        segmentFeatures: organizationOf(call.world, member.segmentId).segmentFeatures,
      };
    },
  },
});
