import { HOUR_MS } from '@/core/time';
import type { SleepSyncDates, WeightUploadAnswer } from '@/features/steps/sync/contract';
import type { NativeDataPoint, WeightPoint } from '@/platform/nativeService/types';
import type { Call } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { weekStartOf } from '../steps/ledger';
import { COINS, GOALS, measurementsOn, payOnce, weigh } from './ledger';
import { dayOf, summaryOf } from './summary';

export const sleepSyncDatesOf = slice((_member: Member): SleepSyncDates => ({}));

/** Books a watch's sleep on the days on which the member woke up. */
export function bookSleep(phases: NativeDataPoint[], call: Call): void {
  const hoursByDay = new Map<number, number>();
  for (const { start, end } of phases) {
    const day = dayOf(call, end).toMillis();
    hoursByDay.set(day, (hoursByDay.get(day) ?? 0) + (end - start) / HOUR_MS);
  }
  for (const [day, hours] of hoursByDay) {
    const entry = measurementsOn(call.world, call.member, dayOf(call, day));
    entry.sleepHours = hours;
    // As by hand, only today's night earns something: a phone uploads those of the week before again.
    const isToday = day === dayOf(call).toMillis();
    if (isToday && hours >= GOALS.sleepHours) payOnce(call.member, entry, 'sleep', COINS.sleep);
  }
  sleepSyncDatesOf(call.member).lastUpdateSleepSync = Math.max(...phases.map(({ end }) => end));
}

/** Books a weight, and pays for the week's first one. Gives the coins paid. */
export function bookWeighing(call: Call, weight: number, coins: number, day = dayOf(call)): number {
  const { world, member } = call;
  weigh(world, member, day, weight);
  return payOnce(member, measurementsOn(world, member, weekStartOf(day)), 'weight', coins);
}

/** Books the weighings of a smart scale. */
export function bookWeights(points: WeightPoint[], call: Call): WeightUploadAnswer {
  if (points.length === 0) return { isNotUpdatedDocument: true };
  const { member } = call;
  const gainCoinsDelta = points.reduce(
    (coins, { weight, start }) => coins + bookWeighing(call, weight, COINS.smartScale, dayOf(call, start)),
    0,
  );
  const latest = Math.max(...points.map(({ start }) => start));
  Object.assign(member.info, { lastSyncWithSmartScale: latest, lastSyncWithMiScale: latest });
  return {
    bmi: summaryOf(call).bmi,
    coinsTotal: member.coinsTotal,
    gainCoinsDelta,
    isShowSuccessPopup: gainCoinsDelta > 0,
    lastMiScaleSync: latest,
    lastSyncWithSmartScale: latest,
  };
}
