import { DateTime } from 'luxon';
import { MINUTE_MS } from '@/core/time';
import type { HomeSteps } from '@/features/steps/sync/contract';
import { WATCH_TIMESTAMPS, type WatchTimestamps } from '@/features/steps/sync/watchTimestamps';
import { type Call, defineFeature } from '../../api/feature';
import { hasDemoPast } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { slice, TIME_ZONE, type World } from '../../world';
import { bookWeights, sleepSyncDatesOf } from '../health/uploads';
import { syncTaggedWatches } from '../watches/taggedWatches';
import { ledgerOf, stepsInWeek, stepsOnDay } from './ledger';
import { bookDataPoints, unpackDataPoints } from './upload';

const BUCKET_MS = 15 * MINUTE_MS;

function watchTimestampsOf({ member }: Call): WatchTimestamps {
  return Object.fromEntries(WATCH_TIMESTAMPS.map(([name, field]) => [name, member.info[field] ?? undefined]));
}

function homeStepsOf({ world, member }: Call): HomeSteps {
  return {
    availableStepsForDeposit: ledgerOf(member, world).availableSteps,
    userTodaySteps: stepsOnDay(world, member),
  };
}

/** Who used each phone last, by edition: someone may have an account in two. */
const holdersOf = slice((_world: World) => new Map<string, { userId: number; since: number }>());

/** From when the caller has this phone's steps. Those before were paid to whoever used it before them. */
function holdsPhoneSince({ world, edition, member: { userId }, headers }: Call): number {
  const phone = `${edition}/${headers['device-id']}`;
  const last = holdersOf(world).get(phone);
  if (last?.userId === userId) return last.since;
  const since = last ? Math.ceil(world.now().toMillis() / BUCKET_MS) * BUCKET_MS : 0;
  holdersOf(world).set(phone, { userId, since });
  return since;
}

export const stepsSync = defineFeature({
  signedIn: {
    'screens/home/getSyncStepsBucketParams'(_params, call) {
      const { world, member } = call;
      const ledger = ledgerOf(member, world);
      // Whoever signed up on this phone has walked with it from the start.
      ledger.phoneSince ??= hasDemoPast(member, world) ? world.now().toMillis() : Date.parse(member.createdAt);
      const lastDataPointStart = ledger.buckets.at(-1)?.start ?? null;
      // The whole of the last day is asked for again: health stores fill in steps late.
      const from = DateTime.fromMillis(lastDataPointStart ?? ledger.phoneSince, { zone: TIME_ZONE }).startOf('day');
      syncTaggedWatches(world, member);
      const { isSmartWatch, isSmartWatchFeatureFlag } = {
        ...organizationOf(world, member.segmentId).info,
        ...member.info,
      };
      return {
        syncStepsBucketParams: {
          ...watchTimestampsOf(call),
          featureFlags: [],
          timestampToGetStepsFrom: Math.max(from.toMillis(), holdsPhoneSince(call)),
          bucketDurationMin: BUCKET_MS / MINUTE_MS,
          sendToServerChunkSize: 100,
          lastDataPointStart,
          isSmartWatch: isSmartWatch ?? undefined,
          isSmartWatchFeatureFlag: Boolean(isSmartWatchFeatureFlag),
          userCreatedAt: member.createdAt,
          sleepSyncDates: sleepSyncDatesOf(member),
        },
      };
    },

    'screens/home/syncStepsBuckets'({ dataPointsJsonString, weightDataPoints }, call) {
      const { world, member } = call;
      const achieved = bookDataPoints(world, member, unpackDataPoints(dataPointsJsonString));
      const { dailyGoal, weeklyGoal } = ledgerOf(member, world);
      return {
        isSuccess: true,
        ...achieved,
        ...(weightDataPoints && bookWeights(weightDataPoints, call)),
        ...homeStepsOf(call),
        ...watchTimestampsOf(call),
        todaySteps: stepsOnDay(world, member),
        weeklySteps: stepsInWeek(world, member),
        dailyGoal,
        weeklyGoal,
      };
    },

    'screens/home/syncStepsBucketsForGarmin': (_params, call) => ({
      ...homeStepsOf(call),
      lastSyncWithGarminTimestamp: watchTimestampsOf(call).lastSyncWithGarminTimestamp,
    }),

    'screens/home/completeSmartWatchFitnessData': ({ datapointsFromLastSync }, { world, member }) => ({
      isSuccess: true,
      ...bookDataPoints(world, member, unpackDataPoints(datapointsFromLastSync)),
    }),
  },
});
