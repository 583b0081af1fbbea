import { DateTime } from 'luxon';
import { decompressFromBase64 } from 'lz-string';
import type { DataPoint, SyncAchievements } from '@/features/steps/sync/contract';
import { HttpFailure } from '../../api/feature';
import type { Member } from '../../people/members';
import { TIME_ZONE, type World } from '../../world';
import { isActivityGoalMet } from '../health/ledger';
import { bookBucket, ledgerOf, stepsInWeek, stepsOnDay } from './ledger';

export function unpackDataPoints(packed: string | undefined): DataPoint[] {
  if (!packed) return [];
  const json = decompressFromBase64(packed);
  if (!json) throw new HttpFailure(400, 'The data points cannot be unpacked.');
  return JSON.parse(json);
}

/** Books uploaded steps, and pays the bonus of each goal that they complete. */
export function bookDataPoints(world: World, member: Member, dataPoints: DataPoint[]): SyncAchievements {
  const ledger = ledgerOf(member, world);
  const achieved: SyncAchievements = {};
  const days = new Set<string>();

  for (const { start, end, steps = 0 } of dataPoints) {
    const added = bookBucket(ledger, { start, end, steps });
    if (added === 0) continue;
    const day = DateTime.fromMillis(start, { zone: TIME_ZONE });
    const dayDate = day.toFormat('yyyy-MM-dd');
    const completes = (total: number, goal: number) => total >= goal && total - added < goal;
    days.add(dayDate);

    if (completes(stepsOnDay(world, member, day), ledger.dailyGoal)) {
      member.coinsTotal += ledger.coinsPerDay;
      achieved.lastDayReachedGoal = { dayDate, gainCoinsDelta: ledger.coinsPerDay };
    }
    // Only Merova has a weekly goal. The week pays once, and its other goal may have been first.
    if (member.edition === 'MEROVA' && completes(stepsInWeek(world, member, day), ledger.weeklyGoal)) {
      const coins = isActivityGoalMet(world, member, day) ? 0 : ledger.coinsPerWeek;
      member.coinsTotal += coins;
      achieved.lastWeekReachedGoal = { coinsForGoalWeekly: coins };
      achieved.isShowRatingPopup = true;
    }
  }
  return { ...achieved, daysUpdatedFromSync: [...days] };
}
