import { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import type { DaySummary } from '@/features/health/records';
import type { Call } from '../../api/feature';
import { TIME_ZONE } from '../../world';
import { ledgerOf as stepsLedgerOf, stepsBetween, stepsOnDay, weekStartOf } from '../steps/ledger';
import {
  bmiOf,
  bodyOf,
  COINS,
  countMeals,
  GOALS,
  HISTORY_DAYS,
  measurementsOn,
  weekTotal,
  weighingsUntil,
} from './ledger';

/** The caller's calendar day at a time, by default now. */
export function dayOf({ world, headers }: Call, time: string | number = world.now().toMillis()): DateTime {
  return DateTime.fromJSDate(new Date(time), { zone: headers['time-zone'] ?? TIME_ZONE }).startOf('day');
}

/** A day's records. Its score is the mean of how far each goal has come. */
export function summaryOf(call: Call, day = dayOf(call)) {
  const { world, member } = call;
  const entry = measurementsOn(world, member, day);
  const daysAgo = Math.round(dayOf(call).diff(day, 'days').days);
  const weekStart = weekStartOf(day);
  const { dailyGoal, weeklyGoal, coinsPerWeek } = stepsLedgerOf(member, world);

  const steps = stepsOnDay(world, member, day);
  const meals = countMeals(entry.nutrition);
  const minutes = weekTotal(world, member, day, 'activityMinutes');
  const articles = weekTotal(world, member, day, 'articlesRead');
  const weighings = weighingsUntil(world, member, day);
  const { weight = weighings.at(-1)?.weight } = daysAgo === 0 ? bodyOf(member) : {};
  const weekWeighings = weighings.filter(({ date }) => date >= weekStart.toFormat('yyyy-MM-dd')).length;
  const shares = [
    steps / dailyGoal,
    (entry.sleepHours ?? 0) / GOALS.sleepHours,
    entry.cups / GOALS.cups,
    meals / GOALS.meals,
    minutes / GOALS.weeklyActivityMinutes,
    articles / GOALS.weeklyArticles,
    weekWeighings / GOALS.weeklyWeighings,
  ];

  return {
    timePaginator: {
      isShowingTodayData: daysAgo === 0,
      isShowingYesterdayData: daysAgo === 1,
      isPressBackwardsDisabled: daysAgo >= HISTORY_DAYS || day <= dayOf(call, member.createdAt),
    },
    calculatedPercentage: Math.round((100 * sumOf(shares, (share) => Math.min(share, 1))) / shares.length),
    sleep: { todayResult: entry.sleepHours ?? null, dailyGoal: GOALS.sleepHours, goalBonus: COINS.sleep },
    water: {
      todayResult: { cups: entry.cups, isGoalReached: entry.cups >= GOALS.cups },
      dailyGoal: GOALS.cups,
      goalBonus: COINS.water,
    },
    bmi: {
      todayResult: weight === undefined ? null : bmiOf(member, weight),
      weight,
      weeklyResult: weekWeighings,
      weeklyGoal: GOALS.weeklyWeighings,
    },
    steps: {
      todayResult: steps,
      dailyGoal,
      weeklyGoal,
      weeklySteps: stepsBetween(world, member, weekStart, day.plus({ days: 1 })),
      weeklyGoalCoins: coinsPerWeek,
    },
    intenseActivity: { todayResult: minutes, weeklyGoal: GOALS.weeklyActivityMinutes },
    articles: { todayResult: articles, weeklyGoal: GOALS.weeklyArticles },
    nutrition: {
      todayResult: meals,
      dailyGoal: GOALS.meals,
      nutritionGoalCoins: COINS.nutrition,
      isAllowedToUpdateYesterdayMeal: true,
      dailyNutritionData: entry.nutrition,
    },
  } satisfies DaySummary;
}
