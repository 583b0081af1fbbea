import { DateTime } from 'luxon';
import { DATE_FORMAT, toLuxonPattern } from '@/core/format/datePatterns';
import type { Counters, StatisticsRequest } from '@/features/steps/statistics/contract';
import { type Call, defineFeature, HttpFailure } from '../../api/feature';
import { colleaguesOf, type Member, membersOf } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { TIME_ZONE } from '../../world';
import { ownGroup, peopleIn } from '../groups/groups';
import { stepsPerCoinOf } from './depositHandlers';
import { stepsBetween } from './ledger';

const KM_PER_STEP = 0.00075;

/** By the period's number. */
const CHARTS = [
  { unit: 'days', bars: 7 },
  { unit: 'weeks', bars: 5 },
  { unit: 'months', bars: 5 },
] as const;

function walkersOf({ groupId, segmentId, isFilterByUserId }: StatisticsRequest, call: Call): Member[] {
  const { world, member } = call;
  if (isFilterByUserId) return [member];
  if (groupId === null) return segmentId === null ? membersOf(world) : colleaguesOf(world, member);
  return peopleIn(world, member, ownGroup(world, member, groupId));
}

/** What the steps earned, and what driving the same distance would have cost. */
function countersOf(steps: number, stepsPerCoin: number): Counters {
  const km = steps * KM_PER_STEP;
  const round = (value: number) => Number(value.toFixed(value < 100 ? 1 : 0));
  return {
    coins: Math.floor(steps / stepsPerCoin),
    km: round(km),
    calories: Math.round(steps * 0.04),
    time: Math.round(km * 3),
    pollution: round(km * 0.17),
    fuel: round(km * 0.08),
  };
}

export const stepsStatistics = defineFeature({
  signedIn: {
    getStatistics(request, call) {
      const { world, member } = call;
      const pattern = toLuxonPattern(userInfoOf(world, member).dateFormat ?? DATE_FORMAT);
      const start = DateTime.fromFormat(request.startOfPeriod, pattern, { zone: TIME_ZONE });
      if (!start.isValid) throw new HttpFailure(400, 'The start of the period cannot be read.');

      const { unit, bars } = CHARTS[request.period];
      const walkers = walkersOf(request, call);
      const stepsOf = (people: Member[], from: DateTime) => {
        const to = from.plus({ [unit]: 1 });
        return people.map((person) => stepsBetween(world, person, from, to));
      };
      const stepBars = Array.from({ length: bars }, (_, index) => {
        const from = start.minus({ [unit]: bars - 1 - index });
        return { date: from.toISODate(), steps: stepsOf(walkers, from).reduce((total, steps) => total + steps, 0) };
      });

      const [steps = 0] = stepsOf([member], start);
      const number = stepsOf(walkers, start).filter((other) => other > steps).length + 1;
      const stepsPerCoin = stepsPerCoinOf(world, member);
      return {
        stepBars,
        stepsPerCoin,
        counters: countersOf(stepBars.at(-1)?.steps ?? 0, stepsPerCoin),
        currUserPosition: request.isFilterByUserId ? undefined : { number, steps },
      };
    },
  },
});
