/*
 * Prepares step charts and goal counts from the ledger's daily totals. A period is built day by
 * day, then summed up, and the statistics screen does this twice to compare a period with the one
 * before it. Nothing is stored, so every call counts afresh.
 */
import { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import type { DayEntry } from '@/features/steps/chart/dayEntry';
import type { StepData, TimePeriodType } from '@/features/steps/myActivity/contract';
import { type Call, defineFeature, succeed } from '../../api/feature';
import { TIME_ZONE } from '../../world';
import { goalDaysInMonth, ledgerOf, stepsOnDay } from './ledger';

/** The app leaves out the oldest. */
const HISTORY_MONTHS = 7;

/** The days of the week or month that begins at `start`, with the member's steps. */
export function dayEntriesOf({ world, member, language }: Call, start: DateTime, type: TimePeriodType): DayEntry[] {
  // An invalid date has no `daysInMonth`, which gives an empty month instead of an error.
  return Array.from({ length: type === 'week' ? 7 : (start.daysInMonth ?? 0) }, (_, index) => {
    const day = start.plus({ days: index }).setLocale(language);
    // English gets short weekday names such as 'Mon', other languages the narrow form.
    const dayText = day.toFormat(language === 'en' ? 'ccc' : 'ccccc');
    return {
      steps: stepsOnDay(world, member, day),
      isToday: day.hasSame(world.now(), 'day'),
      dayOfWeek: day.weekday % 7,
      ...(type === 'week' ? { dayText } : { dayOfMonth: day.day }),
    };
  });
}

function stepDataOf(call: Call, start: DateTime, type: TimePeriodType): StepData {
  const stepsDataArr = dayEntriesOf(call, start, type);
  const totalSteps = sumOf(stepsDataArr, ({ steps }) => Number(steps));
  // Days up to and including today, so days still to come don't lower the average: 21,000 steps by
  // the third day average 7000. Without today in the period, `findIndex` gives -1, the sum is 0
  // and the full length is used.
  const daysSoFar = stepsDataArr.findIndex(({ isToday }) => isToday) + 1 || stepsDataArr.length;
  return {
    stepsDataArr,
    totalSteps,
    averageSteps: totalSteps / daysSoFar,
    stepsGoal: ledgerOf(call.member, call.world).dailyGoal,
    startOfPeriod: start.toFormat('yyyy-MM-dd'),
    endOfPeriod: start.plus({ days: stepsDataArr.length - 1 }).toFormat('yyyy-MM-dd'),
    isFirstTimePeriodInApp: Date.parse(call.member.createdAt) >= start.toMillis(),
  };
}

export const stepsHistory = defineFeature({
  signedIn: {
    'screens/myStatistics'({ timePeriod: { timePeriodType: type, startOfTimePeriod, periodsBack = 0 } }, call) {
      // `type` serves as the unit, so `periodsBack` counts weeks or months as the request asks.
      const start = DateTime.fromISO(startOfTimePeriod, { zone: TIME_ZONE }).minus({ [type]: periodsBack });
      const currentStepData = stepDataOf(call, start, type);
      const { averageSteps } = stepDataOf(call, start.minus({ [type]: 1 }), type);
      // True when the member joined at or after the start of the current period, so that the
      // previous one lies before their account.
      const noWeeklyGoalsInTimePeriod = currentStepData.isFirstTimePeriodInApp;
      return succeed({ currentStepData, prevStepData: { averageSteps, noWeeklyGoalsInTimePeriod } });
    },

    'screens/historyHalvren/getSixMonthsStepsHistory': (_params, { world, member, language }) => ({
      extra: Array.from({ length: HISTORY_MONTHS }, (_, months) => {
        // 0 is the current month, so the list runs from newest to oldest.
        const month = world.now().minus({ months }).setLocale(language);
        return { monthName: month.monthShort, numDaysMetStepsGoal: goalDaysInMonth(world, member, month) };
      }),
    }),
  },
});
