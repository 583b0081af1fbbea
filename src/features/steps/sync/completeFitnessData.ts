import { getIsWeekPassed, getNow, toDateTime } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { packDataPoints } from './packDataPoints';
import { readFitnessData } from './readFitnessData';
import type { StepsMeasurements } from './stepsMeasurements';

const LOOK_BACK = { days: 7 };
const BUCKET_MINUTES = 15;

/** The user-info fields that hold when each of a watch's streams last synced. */
const WATCH_STREAMS = {
  steps: [
    'lastSyncWithPolar',
    'lastSyncWithMiFit',
    'lastSyncWithAmazfit',
    'lastSyncPolarStepsDate',
    'lastSyncWithMiFitSteps',
  ],
  heartRate: ['lastSyncWithPolarHeartRate', 'lastSyncWithMiFitHeartRate', 'lastSyncWithAmazfitHeartRate'],
} as const;

function getSyncsOfLastWeek(user: UserInfoStore, kind: keyof typeof WATCH_STREAMS): number[] {
  return WATCH_STREAMS[kind].flatMap((field) => user[field] ?? []).filter((time) => !getIsWeekPassed(time));
}

/** The phone's steps since the day a watch last sent its own; null when no watch synced in the last week. */
async function getDataPointsFromLastSyncDate(user: UserInfoStore) {
  const stepSyncs = getSyncsOfLastWeek(user, 'steps');
  if (stepSyncs.length === 0 && getSyncsOfLastWeek(user, 'heartRate').length === 0) return null;

  const lastSync = stepSyncs.length > 0 ? toDateTime(Math.max(...stepSyncs)) : getNow().minus(LOOK_BACK);
  const from = Math.max(lastSync.startOf('day').toMillis(), user.createdAt ?? 0);
  return readFitnessData({ from: String(from), to: String(Date.now()), bucketDurationMin: BUCKET_MINUTES });
}

async function completeSmartWatchFitnessData(store: StepsMeasurements, datapointsFromLastSync: string) {
  try {
    const answer = await httpCall('screens/home/completeSmartWatchFitnessData', { datapointsFromLastSync });
    if (!answer.isSuccess) throw new Error('The server refused the steps.');
    store.calculatedScorePercentage = answer.calculatedScorePercentage || store.calculatedScorePercentage;
    store.reachedWeekGoalFromSync ??= answer.lastWeekReachedGoal;
    store.reachedDayGoalFromSync ??= answer.lastDayReachedGoal;
    return { daysUpdatedFromSync: answer.daysUpdatedFromSync };
  } catch (error) {
    logException(error, 'completeSmartWatchFitnessData');
    return undefined;
  }
}

/** Fills the gaps of a Polar, Xiaomi or Amazfit watch with the phone's own steps. Rejects when the reading fails. */
export async function checkAndCompleteFitnessData(store: StepsMeasurements) {
  const user = store.rootStore.userInfoStore;
  if (!user.isSmartWatchFeatureFlag) return undefined;
  const dataPoints = await getDataPointsFromLastSyncDate(user);
  return dataPoints ? completeSmartWatchFitnessData(store, packDataPoints(dataPoints)) : undefined;
}
