import type { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import type { GoalName } from '@/features/health/challenge/goalTypes';
import type { Call } from '../../api/feature';
import { ledgerOf as stepsLedgerOf, stepsOnDay } from '../steps/ledger';
import { countMeals, GOALS, measurementsOn } from './ledger';

/** A goal that is only daily counts for a week in which it was met this often. */
const DAYS_FOR_A_GOOD_WEEK = 5;

export const daysFrom = (first: DateTime, length: number) => Array.from({ length }, (_, days) => first.plus({ days }));

function measure({ world, member }: Call, name: GoalName, day: DateTime) {
  const entry = measurementsOn(world, member, day);
  const { dailyGoal, weeklyGoal } = stepsLedgerOf(member, world);
  const measures: Record<GoalName, () => { value: number; dailyGoal: number; weeklyGoal?: number }> = {
    steps: () => ({ value: stepsOnDay(world, member, day), dailyGoal, weeklyGoal }),
    intenseActivity: () => ({
      value: entry.activityMinutes,
      dailyGoal: Infinity,
      weeklyGoal: GOALS.weeklyActivityMinutes,
    }),
    water: () => ({ value: entry.cups, dailyGoal: GOALS.cups }),
    sleep: () => ({ value: entry.sleepHours ?? 0, dailyGoal: GOALS.sleepHours }),
    food: () => ({ value: countMeals(entry.nutrition), dailyGoal: GOALS.meals }),
    bmi: () => ({ value: entry.weighing?.bmi ?? 0, dailyGoal: 1 }),
    articles: () => ({ value: entry.articlesRead, dailyGoal: 1, weeklyGoal: GOALS.weeklyArticles }),
  };
  return measures[name]();
}

/** What the member did towards a goal on one day. */
export function dayResult(call: Call, name: GoalName, day: DateTime) {
  const { value, dailyGoal } = measure(call, name, day);
  return { value, isGoalReached: value >= dailyGoal };
}

/** The total of the seven days from `first`; of the BMI, the last value. */
export function weekResult(call: Call, name: GoalName, first: DateTime) {
  const days = daysFrom(first, 7).map((day) => dayResult(call, name, day));
  const goodDays = days.filter((day) => day.isGoalReached);
  if (name === 'bmi') return goodDays.at(-1) ?? { value: 0, isGoalReached: false };
  const value = sumOf(days, (day) => day.value);
  const { weeklyGoal } = measure(call, name, first);
  return { value, isGoalReached: weeklyGoal ? value >= weeklyGoal : goodDays.length >= DAYS_FOR_A_GOOD_WEEK };
}
