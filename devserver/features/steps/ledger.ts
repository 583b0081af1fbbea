import type { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import type { RaceTimes } from '@/features/steps/deposit/contract';
import { hasDemoPast, type Member } from '../../people/members';
import { slice, type World } from '../../world';
import { demoStepsBetween } from './demoWalk';

const DEMO_STEPS_WAITING = 3420;

interface Bucket {
  start: number;
  end: number;
  steps: number;
}

export interface Ledger {
  /** What the member's phone has sent, oldest first. */
  buckets: Bucket[];
  /** Steps that are not deposited yet. */
  availableSteps: number;
  /** When the member's phone first called. The made-up history ends there. */
  phoneSince?: number;
  dailyGoal: number;
  weeklyGoal: number;
  coinsPerDay: number;
  coinsPerWeek: number;
  deposits: { at: number; steps: number; coins: number }[];
  /** The latest start and stop of the organisation race. */
  raceTimes: RaceTimes;
}

/** A member's steps, goals and deposits. Someone who has just signed up starts with nothing. */
export const ledgerOf = slice((member: Member, world: World): Ledger => ({
  buckets: [],
  availableSteps: hasDemoPast(member, world) ? DEMO_STEPS_WAITING : 0,
  dailyGoal: 7500,
  weeklyGoal: 45_000,
  coinsPerDay: member.edition === 'MEROVA' ? 30 : 5,
  coinsPerWeek: 25,
  deposits: [],
  raceTimes: {},
}));

const stepsIn = (buckets: Bucket[]) => sumOf(buckets, ({ steps }) => steps);

const startingIn = (buckets: Bucket[], from: number, to: number) =>
  buckets.filter(({ start }) => start >= from && start < to);

/** A member's steps from `from` up to `to`: their made-up history and what their phone has sent. */
export function stepsBetween(world: World, member: Member, from: DateTime | number, to: DateTime | number): number {
  const { buckets, phoneSince = world.now().toMillis() } = ledgerOf(member, world);
  const [start, end] = [Number(from), Number(to)];
  const madeUp = demoStepsBetween(
    member.userId,
    Math.max(start, Date.parse(member.createdAt)),
    Math.min(end, phoneSince),
  );
  return madeUp + stepsIn(startingIn(buckets, start, end));
}

export function stepsOnDay(world: World, member: Member, day: DateTime = world.now()): number {
  const start = day.startOf('day');
  return stepsBetween(world, member, start, start.plus({ days: 1 }));
}

/** The Sunday that opens a day's week. */
export const weekStartOf = (day: DateTime) => day.startOf('day').minus({ days: day.weekday % 7 });

export function stepsInWeek(world: World, member: Member, day: DateTime = world.now()): number {
  const start = weekStartOf(day);
  return stepsBetween(world, member, start, start.plus({ weeks: 1 }));
}

/** On how many days of a month the member met the daily goal. */
export function goalDaysInMonth(world: World, member: Member, month: DateTime = world.now()): number {
  const { dailyGoal } = ledgerOf(member, world);
  const days = Array.from({ length: month.daysInMonth ?? 0 }, (_, index) => month.set({ day: index + 1 }));
  return days.filter((day) => stepsOnDay(world, member, day) >= dailyGoal).length;
}

/** Books a bucket in place of those it covers, so that steps sent twice count once. Returns the steps that are new. */
export function bookBucket(ledger: Ledger, bucket: Bucket): number {
  const covered = startingIn(ledger.buckets, bucket.start, bucket.end);
  const added = bucket.steps - stepsIn(covered);
  if (added <= 0) return 0;
  ledger.buckets = [...ledger.buckets.filter((held) => !covered.includes(held)), bucket].sort(
    (a, b) => a.start - b.start,
  );
  ledger.availableSteps += added;
  return added;
}
