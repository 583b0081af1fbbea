import { getDiff, getNow, toDateTime } from '@/core/format/dates';
import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { packDataPoints } from '@/features/steps/sync/packDataPoints';
import { NativeService } from '@/platform/nativeService';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';

const MOST_DAYS_BACK = 60;
/** A watch may hand its nights to the phone days late. */
const OVERLAP_DAYS = 7;
/** A read that starts at noon cuts no night in two. */
const NOON = { hour: 12 };

const log = (message: string, extra: object) =>
  sendLog({ message: `syncSleep - ${message}`, extra, level: LOG_LEVEL_INFO, tags: 'syncSleep' });

/** Where the read starts, in epoch milliseconds; null when the last entry leaves nothing to read. */
export function getDateToGetSleepFrom(lastUpdateSleepDate: number | undefined): number | null {
  const now = getNow();
  if (!lastUpdateSleepDate) return now.minus({ days: 1 }).set(NOON).toMillis();
  const last = toDateTime(lastUpdateSleepDate);
  if (last >= now) return null;
  const isLongAgo = getDiff(now, last, 'days') > MOST_DAYS_BACK;
  const from = isLongAgo ? now.minus({ days: MOST_DAYS_BACK }) : last.minus({ days: OVERLAP_DAYS });
  return from.set(NOON).toMillis();
}

async function getSleepData(lastUpdateSleepDate: number | undefined) {
  log('getting sleep data', { lastUpdateSleepDate });
  const dateToGetSleepFrom = getDateToGetSleepFrom(lastUpdateSleepDate);
  log('dateToGetSleepFrom', { dateToGetSleepFrom });
  if (dateToGetSleepFrom === null) return [];
  const sleepData = await NativeService.getSleepData(dateToGetSleepFrom);
  log('got datapoints for sleep', { count: sleepData.length });
  return sleepData;
}

/** Uploads the nights that a watch wrote to the phone's health store. Garmin's reach the server by themselves. */
export async function syncSleep({ sleepSyncDates, rootStore }: HomeMerovaStore): Promise<void> {
  log('starting 1', { sleepSyncDates });
  const { featureFlags, isGarmin } = rootStore.userInfoStore;
  if (!featureFlags?.isV16Tester || isGarmin || !isCurrentVersionBiggerThan(nativeVersionGates.sleepSync)) {
    return log('no version', { featureFlags, isGarmin });
  }
  const sleepData = await getSleepData(sleepSyncDates?.lastUpdateSleepSync ?? sleepSyncDates?.lastUpdateSleepManual);
  if (sleepData.length === 0) return;
  await httpCall('screens/homeMerova/syncSleep', { encodedSleepData: packDataPoints(sleepData) });
}
