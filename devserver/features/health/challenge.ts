/*
 * Runs a member's challenge through its life: it counts the days or weeks in which the goal was
 * met, ends the challenge as won or lost, and later puts the next one in its place. The state is
 * one object per member, changed in place, so other modules that call challengeOf see the same
 * challenge. Loading the home dates, settles and renews the challenge in that order before
 * describing it. A win also opens the purchase of the reward coupon, through a criterion
 * registered under the challenge's id.
 */
import { getGoalTypeNameById, timePeriodTypes } from '@/features/health/challenge/goalTypes';
import { challengeStatuses } from '@/features/health/challenge/records';
import type { MeasurementRewards, MerovaHomeData } from '@/features/health/contract';
import type { Call } from '../../api/feature';
import { slice } from '../../world';
import { couponTypeRecord } from '../coupons/catalogue/couponTypes';
import { findOffer } from '../coupons/catalogue/offers';
import { purchasesOf } from '../coupons/myCoupons/purchases';
import { criteriaOf } from '../coupons/purchase/criteria';
import { challengeAfter, demoChallenge } from './demoChallenges';
import { dayResult, weekResult } from './results';
import { dayOf } from './summary';

export const NO_SUCH_CHALLENGE = 1;
const DAYS_TO_PURCHASE = 14;
const DAYS_TO_NEXT = 2;

/** The member's current challenge. */
export const challengeOf = slice(demoChallenge);

/** The day or week of the challenge that today lies in, from 1. */
export function currentPeriodOf(call: Call): number {
  const { joinedOn, unitOfTime } = challengeOf(call.member);
  // The joining day is in period 1. Joined 16 days ago, a challenge in weeks gives floor(2.28) + 1
  // = 3; one not joined gives 0.
  return joinedOn ? Math.floor(dayOf(call).diff(joinedOn, unitOfTime).get(unitOfTime)) + 1 : 0;
}

/** What the member did in a day or week of the challenge. */
export function resultInUnit(call: Call, unit: number) {
  const { joinedOn, unitOfTime, goalType } = challengeOf(call.member);
  const name = getGoalTypeNameById(goalType);
  if (!joinedOn || !name) return { value: 0, isGoalReached: false };
  const resultOf = unitOfTime === timePeriodTypes.DAYS ? dayResult : weekResult;
  // Unit 1 starts on joinedOn itself, hence the minus one. The value of unitOfTime doubles as the
  // Luxon unit name.
  return resultOf(call, name, joinedOn.plus({ [unitOfTime]: unit - 1 }));
}

function unitsMet(call: Call): number {
  const results = Array.from({ length: challengeOf(call.member).period }, (_, index) => resultInUnit(call, index + 1));
  return results.filter((result) => result.isGoalReached).length;
}

export function challengeDataOf(call: Call) {
  // Until the challenge has ended, endedAt falls back to now, so the last purchase date moves
  // along with the clock. The criterion set below looks at the status when it is asked, not now,
  // so it may be registered before the win.
  const { challengeId, couponTypeId, challengeGoal, endedAt = call.world.now() } = challengeOf(call.member);
  // Whoever is told of the coupon may try to buy it.
  criteriaOf(call.world).set(String(challengeId), ({ member }) => ({
    isMeetsCriterion: member === call.member && challengeOf(member).status === challengeStatuses.SUCCESS,
  }));
  const offer = findOffer(call.world, couponTypeId);
  const couponType = offer && couponTypeRecord(offer, call);
  return {
    challengeId,
    couponType,
    couponName: couponType?.couponTitle,
    lastDateToPurchaseCoupon: endedAt.plus({ days: DAYS_TO_PURCHASE }).toISO() ?? undefined,
    percentage: Math.round((100 * unitsMet(call)) / challengeGoal),
  };
}

/** Ends a running challenge that is won or over. Gives what a measurement's answer says of a win. */
export function settleChallenge(call: Call): MeasurementRewards {
  const challenge = challengeOf(call.member);
  if (challenge.status !== challengeStatuses.PROGRESS || !challenge.joinedOn) return {};
  // Tested before the time limit, so a goal that was met in time still wins when the first check
  // comes after the last period.
  if (unitsMet(call) >= challenge.challengeGoal) {
    Object.assign(challenge, { status: challengeStatuses.SUCCESS, endedAt: call.world.now() });
    // Only the call that turns PROGRESS into SUCCESS gets here; later calls return at the first
    // check, so the popup is announced once.
    return { isShowChallengeSuccessPopup: true, challengeData: challengeDataOf(call) };
  }
  // The last period still counts in full: with a period of 10 days, the challenge fails from day
  // 11.
  if (currentPeriodOf(call) > challenge.period) {
    Object.assign(challenge, { status: challengeStatuses.FAILED, endedAt: call.world.now() });
  }
  return {};
}

const isRewardBought = ({ member, world }: Call) =>
  purchasesOf(member, world).some(({ challengeId }) => challengeId === String(challengeOf(member).challengeId));

/** Offers the next challenge some days after the last, whose coupon is bought or no longer for sale. */
function renewChallenge(call: Call): void {
  const challenge = challengeOf(call.member);
  const { status, isEndSeen, endedAt } = challenge;
  const isRewardWaiting = status === challengeStatuses.SUCCESS && !isRewardBought(call);
  // A win with its coupon unbought holds its place for 14 days, as long as the coupon is for sale;
  // otherwise 2 days are enough.
  const days = isRewardWaiting ? DAYS_TO_PURCHASE : DAYS_TO_NEXT;
  // Nothing is renewed until the member has seen the end, however long ago it was.
  if (isEndSeen && endedAt && call.world.now() > endedAt.plus({ days }))
    Object.assign(challenge, challengeAfter(challenge));
}

/** The challenge's share of the home's data. */
export function homeChallengeOf(call: Call): Partial<MerovaHomeData> {
  const challenge = challengeOf(call.member);
  // Must come before settleChallenge, which ignores a challenge without joinedOn. Once set, the
  // date stays fixed on later loads.
  if (challenge.joinedDaysAgo) challenge.joinedOn ??= dayOf(call).minus({ days: challenge.joinedDaysAgo });
  settleChallenge(call);
  renewChallenge(call);
  // Read only now, because the two calls above may have changed the status or replaced the whole
  // challenge.
  const { challengeId, challengeTypeId, status, goalType, level, challengeGoal, period, unitOfTime, isEndSeen } =
    challenge;
  const challengeData = challengeDataOf(call);
  const { couponType } = challengeData;
  const isWon = status === challengeStatuses.SUCCESS;
  // An ended challenge is reported as no suggestion, with a success or failure flag until its end
  // is seen. A won coupon stays listed until it is bought or the challenge is renewed.
  if (isWon || status === challengeStatuses.FAILED || !couponType) {
    return {
      challengeStatus: challengeStatuses.NO_AVAILABLE_SUGGESTION,
      challengeSuccess: isWon && !isEndSeen,
      challengeFailure: status === challengeStatuses.FAILED && !isEndSeen,
      challengeData,
      challengeCouponTypes: isWon && couponType && !isRewardBought(call) ? [{ ...couponType, challengeId }] : undefined,
    };
  }

  const challengeDefinition = { challengeGoal, period, unitOfTime };
  return {
    challengeId,
    challengeTypeId,
    challengeStatus: status,
    challengeDefinition,
    couponDetails: { couponName: couponType.couponTitle ?? '', coins: couponType.coins ?? 0 },
    challenge: {
      extra: {
        numberOfParticipants: 1284,
        level,
        goalType,
        challengeDefinition: { period, unitOfTime },
        couponDetails: { merovaSmallImage: couponType.image ?? '' },
      },
    },
  };
}
