/*
 * Builds the history of one health measurement for a chosen month and week. The category is turned
 * into a goal name, and the same goal results that decide challenges are then collected per day
 * and per week, so both views agree on what counts as reached.
 */
import type { DateTime } from 'luxon';
import type { GoalName } from '@/features/health/challenge/goalTypes';
import { categories, type Category, type HistoryEntry } from '@/features/health/history/contract';
import { defineFeature } from '../../api/feature';
import { weekStartOf } from '../steps/ledger';
import { GOALS, HISTORY_DAYS } from './ledger';
import { dayResult, daysFrom, weekResult } from './results';
import { dayOf } from './summary';

/**
 * The middle day of a week that starts on Sunday. When the 1st is a Wednesday, that week counts
 * for this month although it began three days earlier.
 */
const WEDNESDAY = 3;

const GOAL_OF_CATEGORY: Record<Category, GoalName> = {
  [categories.WATER]: 'water',
  [categories.SLEEP]: 'sleep',
  [categories.ARTICLES]: 'articles',
  [categories.STEPS]: 'steps',
  [categories.INTENSE_ACTIVITY]: 'intenseActivity',
  [categories.NUTRATION]: 'food',
  [categories.BMI]: 'bmi',
};

export const healthHistory = defineFeature({
  signedIn: {
    'screens/historyMerova/getHistoryMeasurementsMerova'(
      { chosenMeasurementType, currentDate, startOfPeriodWeekly },
      call,
    ) {
      const name = GOAL_OF_CATEGORY[chosenMeasurementType];
      const entries = (dates: DateTime[], resultOf: typeof dayResult): HistoryEntry[] =>
        dates.map((date) => {
          const { value, isGoalReached } = resultOf(call, name, date);
          // A zero becomes null, so a day with nothing measured and a day with a total of 0 look
          // the same to the screen.
          return { date: date.toFormat('yyyy-MM-dd'), value: value || null, isGoalReached };
        });

      const month = dayOf(call, currentDate).startOf('month');
      const days = daysFrom(month, month.endOf('month').day);
      // A week belongs to the month that holds most of it.
      const weeks = days.filter((day) => day.weekday === WEDNESDAY).map(weekStartOf);
      // The later of the two dates wins: an account two years old reports 200 days ago, one of ten
      // days its own creation date.
      const firstData = dayOf(call).minus({ days: HISTORY_DAYS }).toMillis();
      const byWeeks = {
        userCreatedAt: new Date(Math.max(Date.parse(call.member.createdAt), firstData)).toISOString(),
        monthlyHistoryByWeeks: entries(weeks, weekResult),
      };
      // Weighing has a weekly goal, so this answer leaves out the daily lists.
      if (name === 'bmi') return { extra: byWeeks };
      return {
        extra: {
          ...byWeeks,
          weeklyDaysHistoryArray: entries(daysFrom(dayOf(call, startOfPeriodWeekly), 7), dayResult),
          monthlyHistoryByDays: entries(days, dayResult),
          intenseActivityWeeklyGoal: GOALS.weeklyActivityMinutes,
        },
      };
    },
  },
});
