/*
 * Fills the BMI calculator, books a new weighing and gives the weekly history of results. An
 * update reads the previous weighing, writes the new one to the shared health ledger and then
 * decides whether coins are due, so its steps depend on their order.
 */
import { DateTime } from 'luxon';
import { validateHeight, validateWeight } from '@/core/validation/measurementLimits';
import type { BmiPeriod } from '@/features/health/bmi/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { withBirthYear } from '../../people/members';
import { weekStartOf } from '../steps/ledger';
import { bodyOf, measurementsOn, payOnce, weigh, weighingsUntil } from './ledger';
import { dayOf } from './summary';

const INVALID_STATS = 1;
const BONUS_COINS = 20;
const A_WHILE = { days: 30 };
const HEALTHY_BMI = 22;

/**
 * ALL_PERIOD is a hundred years, so that it needs no branch of its own.
 */
const MONTHS_IN: Record<BmiPeriod, number> = { LAST_THREE_MONTHS: 3, LAST_YEAR: 12, ALL_PERIOD: 1200 };

/**
 * Year first and zero-padded, so comparing these strings as text also compares the dates.
 */
const toDate = (day: DateTime) => day.toFormat('yyyy-MM-dd');

export const bmiCalculator = defineFeature({
  signedIn: {
    'screens/bmi/getData': (_params, call) =>
      succeed({
        height: bodyOf(call.member).height,
        weight: bodyOf(call.member).weight ?? weighingsUntil(call.world, call.member, dayOf(call)).at(-1)?.weight,
        gender: call.member.gender,
        birthYear: call.member.birthDate ? Number(call.member.birthDate.slice(0, 4)) : undefined,
      }),

    'screens/bmi/updateBmiStats'({ physicalStats: { weight, height, bmi }, gender, birthYear }, call) {
      if (!validateHeight(height) || !validateWeight(weight)) return refuse(INVALID_STATS);
      const { world, member } = call;
      const today = dayOf(call);
      // Read before weigh, which overwrites any weighing of today and would leave the new result
      // compared with itself.
      const last = weighingsUntil(world, member, today).at(-1);
      // Set before weigh, which works out the stored BMI from this height: 70 kg at 168 cm gives
      // 24.8.
      bodyOf(member).height = height;
      member.gender = gender;
      member.birthDate = withBirthYear(birthYear, member.birthDate);
      weigh(world, member, today, weight);

      const isFirst = !last || last.date < toDate(today.minus(A_WHILE));
      // Better means nearer to 22 from either side: 25 to 24 counts (2 < 3), and so does 20 to 21.
      const isBetter = !!last && Math.abs(bmi - HEALTHY_BMI) < Math.abs(last.bmi - HEALTHY_BMI);
      // The payment is noted on the week's first day, so a second weighing in the same week earns
      // 0 and both bonus flags stay false.
      const week = measurementsOn(world, member, weekStartOf(today));
      const coins = isFirst || isBetter ? payOnce(member, week, 'bmi', BONUS_COINS) : 0;
      return succeed({
        coins,
        coinsTotal: member.coinsTotal,
        isFirstInAwhileInsertBonus: coins > 0 && isFirst,
        isImprovmentBonus: coins > 0 && isBetter,
      });
    },

    'screens/bmiResults/getScreenData'({ period }, call) {
      const from = toDate(dayOf(call).minus({ months: MONTHS_IN[period] }));
      const weighings = weighingsUntil(call.world, call.member, dayOf(call)).filter(({ date }) => date >= from);
      // The weighings come oldest first, so a later one in the same week replaces the earlier. The
      // map keeps the weeks in that order, and reverse puts the newest first.
      const lastOfWeek = new Map(weighings.map(({ date, bmi }) => [toDate(weekStartOf(DateTime.fromISO(date))), bmi]));
      return { extra: { bmiHistory: [...lastOfWeek].map(([week, bmi]) => ({ week, bmi })).reverse() } };
    },
  },
});
