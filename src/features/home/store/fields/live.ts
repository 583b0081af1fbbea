import { optional } from '@/core/user/fields/optional';
import type { HomeActiveCoupon } from '../../contract';

/** What a sync, a deposit or a purchase also writes. A load changes only those it carries, and none is stored. */
export const liveFields = {
  /** Today's steps. */
  dailySteps: optional<number>(),
  /** How much of today's goal they are, from 0 to 100. */
  stepsPercentage: optional<number>(),
  /** The steps that the server holds for the next deposit. */
  availableStepsForDeposit: optional<number>(),
  /** Send it also when it is empty: without it, coupons that have been used stay on the home. */
  activeCouponsArray: optional<HomeActiveCoupon[]>(),
};
