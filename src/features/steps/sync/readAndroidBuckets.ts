/*
 * Reads Android step buckets in up to three stretches: whole days for the distant past, then finer
 * buckets up to midnight, then today. Each stretch starts where the one before it ends, so no step
 * is counted in two of them. The log lines are sent only when the request asks for them.
 */
import { startOf } from '@/core/format/dates';
import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import { NativeService } from '@/platform/nativeService';
import type { BucketUnit } from '@/platform/nativeService/types';
import type { DataPoint } from './contract';

/** Steps older than this many days are read in whole days, to keep the upload of a long absence small. */
const DAYS_GO_BACK = 21;

/** `from` and `to` are epoch milliseconds. */
interface Reading {
  from: number;
  to: number;
  bucketInMinutes: number;
  identifier: string;
  isSendStepsBucketsLogs?: boolean;
  userId?: number;
}

function log({ isSendStepsBucketsLogs, userId }: Reading, message: string, extra: object): void {
  if (isSendStepsBucketsLogs) sendLog(message, userId, extra, LOG_LEVEL_INFO);
}

async function read({ from, to, identifier }: Reading, amount: number, unit: BucketUnit): Promise<DataPoint[]> {
  const answer = await NativeService.getStepsBetweenTwoTimestampsIdentifier(
    String(from),
    String(to),
    amount,
    unit,
    identifier,
  );
  return answer.dataPoints;
}

async function getOldStepsInDays(reading: Reading) {
  const { from, to, identifier } = reading;
  const toBack = startOf('day').minus({ days: DAYS_GO_BACK }).toMillis();
  log(reading, 'getOldStepsInDays start', { from, to, identifier, toBack });
  // A window that starts within the last 21 days has no old part, and its own start is handed on
  // unchanged. One that starts 30 days back is read in days up to the cutoff, and the cutoff
  // becomes the start of the next stretch.
  if (from > toBack || to <= toBack) return { endTimestampForOldSteps: from, dataPoints: [] };

  const dataPoints = await read({ ...reading, to: toBack }, 1, 'days');
  log(reading, 'getOldStepsInDays end', { dataPointsLength: dataPoints.length });
  return { endTimestampForOldSteps: toBack, dataPoints };
}

async function getStepsBetweenTimestampUntilToday(reading: Reading, startOfTodayTimestamp: number) {
  const { from, identifier, bucketInMinutes } = reading;
  log(reading, 'getStepsBetweenTimestampUntilToday start', { from, startOfTodayTimestamp, identifier });
  // When the last sync was today there is nothing before midnight to read, and the window would
  // end before it begins.
  if (from > startOfTodayTimestamp) return [];

  const dataPoints = await read({ ...reading, to: startOfTodayTimestamp }, bucketInMinutes, 'minutes');
  log(reading, 'getStepsBetweenTimestampUntilToday end', { dataPointsLength: dataPoints.length });
  return dataPoints;
}

function getStepsFromTimestampOfToday(reading: Reading, startOfToday: number) {
  // The later of the two starts counts: after a sync at 14:00 today the reading begins at 14:00,
  // and after one last week it begins at midnight.
  return read({ ...reading, from: Math.max(reading.from, startOfToday) }, reading.bucketInMinutes, 'minutes');
}

/** The step buckets of a window on Android, oldest first. No bucket crosses the start of today. */
export async function getStepsBetweenTimestampsWithBucketsNative(reading: Reading): Promise<DataPoint[]> {
  // Taken once and given to both later stretches, so that they meet at the same instant even if
  // midnight passes during the reading.
  const startOfToday = startOf('day').toMillis();
  // Has to finish first, because its end is the start of the middle stretch. The other two can
  // then run together.
  const old = await getOldStepsInDays(reading);
  const [untilToday, today] = await Promise.all([
    getStepsBetweenTimestampUntilToday({ ...reading, from: old.endTimestampForOldSteps }, startOfToday),
    getStepsFromTimestampOfToday(reading, startOfToday),
  ]);
  // Equal starts are ordered by their end. The source is overwritten on a copy of every point,
  // whatever the phone reported.
  return [...old.dataPoints, ...untilToday, ...today]
    .sort((a, b) => a.start - b.start || a.end - b.end)
    .map((point) => ({ ...point, source: 'AndroidSensor' }));
}
