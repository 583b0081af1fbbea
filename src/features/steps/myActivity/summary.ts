import { toDateTime } from '@/core/format/dates';
import { formatWithCommas } from '@/core/format/numbers';
import { hasMetGoal } from '../chart/dayEntry';
import type { StepData, TimePeriodType } from './contract';

interface Shown {
  timePeriodType: TimePeriodType;
  timePeriodsBack: number;
  coinsPerDay: number;
}

function countDays({ stepsDataArr, startOfPeriod }: StepData, { timePeriodType, timePeriodsBack }: Shown) {
  if (timePeriodsBack === 0) return stepsDataArr.findIndex(({ isToday }) => isToday) + 1;
  return timePeriodType === 'week' ? 7 : toDateTime(startOfPeriod).daysInMonth;
}

/** The days at the goal and their coins, each out of what was possible so far. Nothing when the days are unknown. */
export function getSummaryData(stepData: StepData, shown: Shown) {
  const days = countDays(stepData, shown);
  if (!days) return undefined;
  const metDays = stepData.stepsDataArr.filter((entry) => hasMetGoal(entry, stepData.stepsGoal)).length;
  const coinsOf = (count: number) => formatWithCommas(count * shown.coinsPerDay);
  return { days: `${metDays}/${days}`, coins: `+${coinsOf(metDays)}/${coinsOf(days)}` };
}
