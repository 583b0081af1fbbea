import { type CriterionInfo, criterionTypes } from '@/features/coupons/purchase/criterion/contract';
import type { Call } from '../../../api/feature';
import { slice, type World } from '../../../world';
import { stepsOnDay } from '../../steps/ledger';

type Criterion = (call: Call) => CriterionInfo;

/** A challenge of walking so many steps on each of so many days in a row, up to yesterday or today. */
const stepsInARow =
  (criterionSteps: number, daysSuccession: number): Criterion =>
  ({ world, member }) => {
    const dayAt = (daysAgo: number) => world.now().minus({ days: daysAgo });
    const isReached = (daysAgo: number) => stepsOnDay(world, member, dayAt(daysAgo)) >= criterionSteps;
    const last = isReached(0) ? 0 : 1;
    let count = 0;
    while (count < daysSuccession && isReached(last + count)) count += 1;
    return {
      criterionType: criterionTypes.AMOUNT_STEPS,
      isMeetsCriterion: count === daysSuccession,
      criterionSteps,
      daysSuccession,
      daysSuccessionCount: count,
      successionFirstDay: count > 0 ? dayAt(last + count - 1).toISODate() : undefined,
    };
  };

/** The demo members have done the first of these challenges, and not the second. */
export const DEMO_CHALLENGE_IDS = { done: 901, open: 902 };

/** What each challenge asks before its coupon is sold, by the challenge's id as text. */
export const criteriaOf = slice(
  (_world: World) =>
    new Map<string, Criterion>([
      [String(DEMO_CHALLENGE_IDS.done), stepsInARow(2000, 3)],
      [String(DEMO_CHALLENGE_IDS.open), stepsInARow(20_000, 5)],
    ]),
);
