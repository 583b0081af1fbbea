import type { DateTime } from 'luxon';
import { goalTypes, timePeriodTypes } from '@/features/health/challenge/goalTypes';
import { type ChallengeStatus, challengeStatuses } from '@/features/health/challenge/records';
import type { Member } from '../../people/members';
import { PEOPLE } from '../../people/names';

const { DAYS, WEEKS } = timePeriodTypes;
const { PENDING, PROGRESS, SUCCESS, FAILED, SKIPPED, NO_AVAILABLE_SUGGESTION } = challengeStatuses;

interface Challenge {
  challengeId: number;
  challengeTypeId: number;
  status: ChallengeStatus;
  goalType: number;
  level: number;
  /** Meet the goal in this many of `period` days or weeks. */
  challengeGoal: number;
  period: number;
  unitOfTime: typeof DAYS | typeof WEEKS;
  couponTypeId: number;
  joinedOn?: DateTime;
  /** Dates a demo challenge from the first time that it is asked for. */
  joinedDaysAgo?: number;
  isEndSeen: boolean;
  /** When it was won or lost. */
  endedAt?: DateTime;
}

/** The demo member, then her first colleagues: one in each status. */
const STORIES: Partial<Challenge>[] = [
  { status: PENDING },
  { status: PROGRESS, goalType: goalTypes.STEPS, challengeGoal: 8, joinedDaysAgo: 6 },
  { status: PROGRESS, goalType: goalTypes.BMI, challengeGoal: 4, period: 4, unitOfTime: WEEKS, joinedDaysAgo: 16 },
  { status: SUCCESS, goalType: goalTypes.SLEEP, joinedDaysAgo: 9, isEndSeen: true },
  { status: FAILED, goalType: goalTypes.FOOD, challengeGoal: 10, joinedDaysAgo: 12, isEndSeen: true },
  { status: SKIPPED },
  { status: NO_AVAILABLE_SUGGESTION },
];

/** Five days out of ten. */
const TERMS = { challengeGoal: 5, period: 10, unitOfTime: DAYS };

/** What follows a challenge, and is followed by the first again. */
const GOALS_IN_TURN: number[] = [goalTypes.WATER, goalTypes.SLEEP, goalTypes.STEPS];

export const challengeAfter = ({ challengeId, goalType }: Challenge): Partial<Challenge> => ({
  challengeId: challengeId + 1,
  status: PENDING,
  goalType: GOALS_IN_TURN[(GOALS_IN_TURN.indexOf(goalType) + 1) % GOALS_IN_TURN.length],
  ...TERMS,
  joinedOn: undefined,
  joinedDaysAgo: undefined,
  isEndSeen: false,
  endedAt: undefined,
});

/** Whoever has no story is offered a water challenge. */
export function demoChallenge(member: Member): Challenge {
  return {
    challengeId: member.userId * 10,
    challengeTypeId: 3,
    status: PENDING,
    goalType: goalTypes.WATER,
    level: 2,
    ...TERMS,
    couponTypeId: 112,
    isEndSeen: false,
    ...STORIES[PEOPLE.findIndex(({ name }) => name === member.name)],
  };
}
