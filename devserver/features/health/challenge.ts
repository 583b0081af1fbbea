import type { DateTime } from 'luxon';
import { type ChallengeStatus, challengeStatuses } from '@/features/health/challenge/records';
import type { MeasurementRewards, MerovaHomeData } from '@/features/health/contract';
import type { Call } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { couponTypeRecord } from '../catalogue/couponTypes';
import { findOffer } from '../catalogue/offers';
import { GOALS, measurementsOn } from './ledger';
import { dayOf } from './summary';

export const WATER_GOAL_TYPE = 3;
const DAYS_TO_PURCHASE = 14;

interface Challenge {
  challengeId: number;
  challengeTypeId: number;
  status: ChallengeStatus;
  /** Meet the water goal on this many of `period` days. */
  challengeGoal: number;
  period: number;
  couponTypeId: number;
  joinedOn?: DateTime;
  isEndSeen: boolean;
}

/** The member's current challenge. */
export const challengeOf = slice((member: Member): Challenge => ({
  challengeId: member.userId * 10,
  challengeTypeId: 3,
  status: challengeStatuses.PENDING,
  challengeGoal: 5,
  period: 10,
  couponTypeId: 110,
  isEndSeen: false,
}));

function daysMet({ world, member }: Call): number {
  const { joinedOn, period } = challengeOf(member);
  if (!joinedOn) return 0;
  const days = Array.from({ length: period }, (_, index) => joinedOn.plus({ days: index }));
  return days.filter((day) => measurementsOn(world, member, day).cups >= GOALS.cups).length;
}

function challengeDataOf(call: Call) {
  const { challengeId, couponTypeId, challengeGoal } = challengeOf(call.member);
  const offer = findOffer(call.world, couponTypeId);
  const couponType = offer && couponTypeRecord(offer, call);
  return {
    challengeId,
    couponType,
    couponName: couponType?.couponTitle,
    lastDateToPurchaseCoupon: call.world.now().plus({ days: DAYS_TO_PURCHASE }).toISO(),
    percentage: Math.round((100 * daysMet(call)) / challengeGoal),
  };
}

/** Ends a running challenge that is won or over. Gives what a measurement's answer says of a win. */
export function settleChallenge(call: Call): MeasurementRewards {
  const challenge = challengeOf(call.member);
  if (challenge.status !== challengeStatuses.PROGRESS || !challenge.joinedOn) return {};
  if (daysMet(call) >= challenge.challengeGoal) {
    challenge.status = challengeStatuses.SUCCESS;
    return { isShowChallengeSuccessPopup: true, challengeData: challengeDataOf(call) };
  }
  if (dayOf(call) >= challenge.joinedOn.plus({ days: challenge.period })) challenge.status = challengeStatuses.FAILED;
  return {};
}

/** The challenge's share of the home's data. */
export function homeChallengeOf(call: Call): Partial<MerovaHomeData> {
  settleChallenge(call);
  const { challengeId, challengeTypeId, status, challengeGoal, period, isEndSeen } = challengeOf(call.member);
  const challengeData = challengeDataOf(call);
  const { couponType } = challengeData;
  const isWon = status === challengeStatuses.SUCCESS;
  if (isWon || status === challengeStatuses.FAILED || !couponType) {
    return {
      challengeStatus: challengeStatuses.NO_AVAILABLE_SUGGESTION,
      challengeSuccess: isWon && !isEndSeen,
      challengeFailure: status === challengeStatuses.FAILED && !isEndSeen,
      challengeData,
      challengeCouponTypes: isWon && couponType ? [{ ...couponType, challengeId }] : undefined,
    };
  }

  const challengeDefinition = { challengeGoal, period, unitOfTime: 'days' };
  return {
    challengeId,
    challengeTypeId,
    challengeStatus: status,
    challengeDefinition,
    couponDetails: { couponName: couponType.couponTitle ?? '', coins: couponType.coins ?? 0 },
    challenge: {
      extra: {
        numberOfParticipants: 1284,
        level: 1,
        goalType: WATER_GOAL_TYPE,
        challengeDefinition,
        couponDetails: { merovaSmallImage: couponType.image ?? '' },
      },
    },
  };
}
