import type { DateTime } from 'luxon';
import { goalTypes, timePeriodTypes } from '@/features/health/challenge/goalTypes';
import { type ChallengeStatus, challengeStatuses } from '@/features/health/challenge/records';
import type { Member } from '../../people/members';

interface Terms {
  goalType: number;
  level: number;
  /** Meet the goal in this many of `period` days or weeks. */
  challengeGoal: number;
  period: number;
  unitOfTime: (typeof timePeriodTypes)[keyof typeof timePeriodTypes];
}

interface Challenge extends Terms {
  challengeId: number;
  challengeTypeId: number;
  status: ChallengeStatus;
  couponTypeId: number;
  joinedOn?: DateTime;
  isEndSeen: boolean;
}

const WATER: Terms = { goalType: goalTypes.WATER, level: 2, challengeGoal: 5, period: 10, unitOfTime: timePeriodTypes.DAYS };

/** Everyone starts with a water challenge on offer. */
export function demoChallenge(member: Member): Challenge {
  return {
    ...WATER,
    challengeId: member.userId * 10,
    challengeTypeId: 3,
    status: challengeStatuses.PENDING,
    couponTypeId: 110,
    isEndSeen: false,
  };
}
