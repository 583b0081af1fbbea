/*
 * Answers the challenge's detail screen and its history graph from the member's current challenge.
 * Nothing here changes that challenge; joining, ending and renewing happen in the home's handlers
 * and in challenge.ts.
 */
import { challengeStatuses } from '@/features/health/challenge/records';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { challengeDataOf, challengeOf, currentPeriodOf, NO_SUCH_CHALLENGE, resultInUnit } from './challenge';
import { tipOf } from './challengeTip';

/** The others are always a little behind an even pace. */
const AVERAGE_PACE = 87.4;

export const challengeProgress = defineFeature({
  signedIn: {
    'screens/getParamsForDataDremwellChallenge'(_params, { member }) {
      const { status, challengeId, challengeTypeId } = challengeOf(member);
      return status === challengeStatuses.PROGRESS
        ? succeed({ challengeId, challengeTypeId })
        : refuse(NO_SUCH_CHALLENGE);
    },

    'screens/getDataDremwellChallenge'({ challengeId }, call) {
      const challenge = challengeOf(call.member);
      // An id from before a renewal no longer matches and is refused, as is a challenge that was
      // offered but not joined.
      if (challenge.challengeId !== challengeId || !challenge.joinedOn) return refuse(NO_SUCH_CHALLENGE);
      const { goalType, level, challengeGoal, period, unitOfTime } = challenge;
      const { couponType, couponName, percentage } = challengeDataOf(call);
      // An ended challenge stays open to this screen until it is renewed, so day 12 of 10 is shown
      // as 10.
      const currentPeriod = Math.min(currentPeriodOf(call), period);
      return {
        extra: {
          challengeDetails: {
            goalType,
            level,
            challengeGoal,
            currentPeriod,
            challengePeriod: period,
            challengeUnitOfTime: unitOfTime,
            userPercentage: percentage,
            challengePercentage: (AVERAGE_PACE * currentPeriod) / period,
          },
          couponDetails: { couponName, coins: couponType?.coins ?? 0, couponImage: couponType?.image ?? '' },
          tipParam: tipOf(call),
        },
      };
    },

    'screens/getDremwellChallengeHistoryGraphData'({ viewStart, viewEnd }, call) {
      const { unitOfTime, period } = challengeOf(call.member);
      // Goes back from viewEnd, so the newest unit comes first. Views 1 to 7 give units 7 down to
      // 1; a span longer than the period loses its oldest units.
      const dataForPeriod = Array.from({ length: Math.min(viewEnd - viewStart + 1, period) }, (_, back) => {
        const { value, isGoalReached } = resultInUnit(call, viewEnd - back);
        return { isGoalReached, completedAmount: value };
      });
      return { unitOfTime, viewEnd, dataForPeriod };
    },
  },
});
