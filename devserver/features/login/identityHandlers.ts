/*
 * Answers the identity-number step of login for the Halvren and Tuslan editions from the demo
 * members and two fixed numbers. Both handlers use the attempts kept under 'identity', look the
 * number up among the members first, and fall back on the fixed numbers for people without an
 * account. An unknown number goes through attempts.fail, while a newcomer also gets the login
 * details of the organisation to join.
 */
import { HALVREN_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { type HalvrenAnswer, tuslanLoginErrors } from '@/features/login/identity/contract';
import type { OrgLoginInfo } from '@/features/login/organization/contract';
import { defineFeature, type OpenCall, refuse, succeed } from '../../api/feature';
import { demoMember } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { attemptsAt } from './attempts';
import { findByIdNum, idNumOf } from './credentials';
import { entrySegmentOf } from './rosters';

const NEWCOMER = '200000001';
const LIMITED_MEMBER = '200000002';

function orgLoginInfoOf(segmentId: number, { world, language }: OpenCall): OrgLoginInfo {
  const organization = organizationOf(world, segmentId);
  return {
    segmentId,
    organizationCode: organization.organizationCode,
    segment: entrySegmentOf(organization, language),
  };
}

/**
 * Length is checked before the rate limit, so a malformed number is told so even when the limit is
 * reached, and it does not go through attempts.fail.
 */
function checkHalvren(idNum: string, call: OpenCall): HalvrenAnswer {
  const attempts = attemptsAt('identity', call);
  if (idNum.length !== NEWCOMER.length) return { invalidIdStructure: true };
  if (attempts.isExceeded) return { loginRateLimiterIsExceeded: true };

  const isAlreadyRegistered = findByIdNum(call, idNum) !== undefined;
  // With '200000002' and no such member, the check passes and the answer has isLimitedUser true
  // and isAlreadyRegistered false.
  if (!isAlreadyRegistered && ![NEWCOMER, LIMITED_MEMBER].includes(idNum))
    return attempts.fail({ isBraddelMember: false });
  return {
    isBraddelMember: true,
    isLimitedUser: idNum === LIMITED_MEMBER,
    isAlreadyRegistered,
    orgLoginInfo: orgLoginInfoOf(HALVREN_SEGMENT_ID, call),
  };
}

export const loginIdentity = defineFeature({
  open: {
    'screens/loginBraddel/loginHalvren': ({ idNum }, call) =>
      Buffer.from(JSON.stringify(checkHalvren(idNum, call))).toString('base64'),

    'screens/loginTuslan/loginTuslan'({ idNum }, call) {
      const attempts = attemptsAt('identity', call);
      if (attempts.isExceeded) return refuse(tuslanLoginErrors.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED);
      if (findByIdNum(call, idNum)) return succeed({ isEligible: true, isAlreadyRegistered: true });
      // Not being eligible is a successful answer here, not a refusal, yet it still goes through
      // attempts.fail.
      if (idNum !== NEWCOMER) return attempts.fail(succeed({ isEligible: false }));
      return succeed({ isEligible: true, orgLoginInfo: orgLoginInfoOf(TUSLAN_APP_SEGMENT_ID, call) });
    },
  },

  settings: () => ({
    HALVREN_SERVICE_MAIL: 'service@halvren.example',
    HALVREN_SIGNUP_URL: 'https://halvren.example/join',
    TUSLAN_SUPPORT_PHONE: '03-5550136',
  }),

  // Spreading false adds nothing, so other editions get no hints and demoMember is not called for
  // them.
  hints: (world, edition) => ({
    ...((edition === 'HALVREN' || edition === 'TUSLAN') && {
      'ID number': idNumOf(demoMember(world, edition)),
      'ID number of a new member': NEWCOMER,
    }),
    ...(edition === 'HALVREN' && { 'ID number of a limited member': LIMITED_MEMBER }),
  }),
});
