import { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import type { DataPoint, HomeSteps } from '@/features/steps/sync/contract';
import { WATCH_TIMESTAMPS, type WatchTimestamps } from '@/features/steps/sync/watchTimestamps';
import { type Call, defineFeature } from '../../api/feature';
import { hasDemoPast } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { slice, TIME_ZONE, type World } from '../../world';
import { bookWeights, sleepSyncDatesOf } from '../health/uploads';
import { syncTaggedWatches } from '../watches/taggedWatches';
import { ledgerOf, stepsInWeek, stepsOnDay } from './ledger';
import { bookDataPoints, unpackDataPoints } from './upload';

function watchTimestampsOf({ member }: Call): WatchTimestamps {
  return Object.fromEntries(WATCH_TIMESTAMPS.map(([name, field]) => [name, member.info[field] ?? undefined]));
}

function homeStepsOf({ world, member }: Call): HomeSteps {
  return {
    availableStepsForDeposit: ledgerOf(member, world).availableSteps,
    userTodaySteps: stepsOnDay(world, member),
  };
}

/** What each iPhone has counted in a bucket for each of its users. */
const countedOf = slice((_world: World) => new Map<string, Map<number, number>>());

/** An iPhone also gives the steps that it counted for whoever used it before. Android forgets them at the log-out. */
function withoutStepsOfOthers(dataPoints: DataPoint[], { world, edition, member, headers }: Call): DataPoint[] {
  return dataPoints.map((point) => {
    if (headers['os'] !== 'ios' || !point.steps) return point;
    const bucket = `${edition}/${headers['device-id']}/${point.start}`;
    const counted = countedOf(world).get(bucket) ?? new Map<number, number>();
    const others = [...counted].filter(([userId]) => userId !== member.userId);
    const steps = Math.max(0, point.steps - sumOf(others, ([, ofOther]) => ofOther));
    countedOf(world).set(bucket, counted.set(member.userId, steps));
    return { ...point, steps };
  });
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
          timestampToGetStepsFrom: from.toMillis(),
          bucketDurationMin: 15,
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
      const dataPoints = withoutStepsOfOthers(unpackDataPoints(dataPointsJsonString), call);
      const achieved = bookDataPoints(world, member, dataPoints);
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

    'screens/home/completeSmartWatchFitnessData': ({ datapointsFromLastSync }, call) => ({
      isSuccess: true,
      ...bookDataPoints(call.world, call.member, withoutStepsOfOthers(unpackDataPoints(datapointsFromLastSync), call)),
    }),
  },
});
