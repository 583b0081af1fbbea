import { t } from '@/core/i18n/t';
import { MIN_CHALLENGE_COLUMNS, type GraphItem } from '../../graphs/graphItems';
import { goalTypes, timePeriodTypes } from '../goalTypes';
import type { ChallengeGraphAnswer, ChallengeWindow } from './contract';

/** How many days or weeks the history graph shows at once. */
export const WINDOW_SIZE = MIN_CHALLENGE_COLUMNS;
const MEALS_IN_DAY = 3;
/** A bar moves in steps of 5, and only near its end in steps of 1. */
const STEP = 5;
const LAST_STEP = 95;

export const roundToTenths = (value: number | null | undefined) =>
  value == null ? undefined : Number(value.toFixed(1));

/** The full window that ends nearest to `end` within a challenge of `period` units. */
export function windowEndingAt(end: number, period: number): ChallengeWindow {
  const viewEnd = Math.min(period, Math.max(end, WINDOW_SIZE));
  return { viewStart: Math.max(1, viewEnd - WINDOW_SIZE + 1), viewEnd };
}

export function getDurationTarget(currentPeriod = 0, period = 0): number {
  const share = period > 0 ? Math.min((100 * currentPeriod) / period, 100) : 0;
  return share > LAST_STEP ? Math.round(share) : Math.round(share / STEP) * STEP;
}

export const getPerformanceTarget = (percentage = 0) =>
  percentage > LAST_STEP ? Math.round(percentage) : Math.ceil(percentage / STEP) * STEP;

/** How the user compares with the average. Nothing while either is unknown. */
export function getPercentageDifference(user: number | undefined, average: number | undefined): string | undefined {
  if (user === undefined || average === undefined) return undefined;
  if (user === average) return t('MerovaChallenge:challengePercentageGraph.equalToAverage');
  return t(`MerovaChallenge:challengePercentageGraph.${user > average ? 'moreThanAverage' : 'lessThanAverage'}`, {
    percentageDifference: roundToTenths(Math.abs(user - average)),
  });
}

/** The window's columns, oldest first. */
export function formatGraphData(answer: ChallengeGraphAnswer, goalType: number | undefined): GraphItem[] {
  return answer.dataForPeriod
    .map(({ isGoalReached, completedAmount }, index) => {
      const unit = Number(answer.viewEnd) - index;
      return {
        isGoalReached,
        value: completedAmount,
        label: goalType === goalTypes.FOOD ? `${completedAmount}/${MEALS_IN_DAY}` : String(completedAmount),
        xAxis:
          answer.unitOfTime === timePeriodTypes.DAYS
            ? t('MerovaChallenge:historyGraph.period.day', { dayNumber: unit })
            : t('MerovaChallenge:historyGraph.period.week', { weekNumber: unit }),
      };
    })
    .reverse();
}
