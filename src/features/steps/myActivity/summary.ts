/*
 * Turns the step data of one period into the number of days at the goal and the coins for them,
 * out of the days that counted.
 */
import { toDateTime } from '@/core/format/dates';
import { formatCoins } from '@/core/format/numbers';
import { hasMetGoal } from '../chart/dayEntry';
import type { StepData, TimePeriodType } from './contract';

const DEFAULT_COINS_PER_DAY = 5;

interface Shown {
  timePeriodType: TimePeriodType;
  timePeriodsBack: number;
  coinsPerDay: number;
}

/**
 * In the current period the days run up to today: index 4 gives 5. Without a today, findIndex
 * gives -1 and the sum is 0, which getSummaryData treats as unknown. Past periods count in full.
 */
function countDays({ stepsDataArr = [], startOfPeriod }: StepData, { timePeriodType, timePeriodsBack }: Shown) {
  if (timePeriodsBack === 0) return stepsDataArr.findIndex(({ isToday }) => isToday) + 1;
  if (timePeriodType === 'week') return 7;
  return startOfPeriod ? toDateTime(startOfPeriod).daysInMonth : undefined;
}

/** The days at the goal and their coins, each out of what was possible so far. Nothing when the days are unknown. */
export function getSummaryData(stepData: StepData, shown: Shown) {
  const days = countDays(stepData, shown);
  const { stepsDataArr, stepsGoal = Infinity } = stepData;
  if (!days || !stepsDataArr) return undefined;
  const metDays = stepsDataArr.filter((entry) => hasMetGoal(entry, stepsGoal)).length;
  const coinsOf = (count: number) => formatCoins(count * (shown.coinsPerDay || DEFAULT_COINS_PER_DAY));
  return { metDays, days, coins: `+${coinsOf(metDays)}/${coinsOf(days)}` };
}
