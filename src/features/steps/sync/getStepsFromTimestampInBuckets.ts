/*
 * Chooses where step and heart-rate buckets are read from and returns them as two separate lists.
 * Mock data and the switched-off cases answer first, without touching the phone's health data.
 * Otherwise steps come from HealthKit or from the Android reader, and heart rate is read beside
 * them over its own window. A failed step reading rejects the whole call, while a failed
 * heart-rate reading only leaves its list undefined.
 */
import { getEnvironmentParameter } from '@/core/environment';
import { getClosestCeilQuarterHour } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { isIos } from '@/platform/device';
import type { BucketUnit } from '@/platform/nativeService/types';
import type { DataPoint } from './contract';
import { getDataPointsHeartRate } from './heartRate';
import { getMockDataPoints } from './mockDataPoints';
import { getStepsBetweenTimestampsWithBucketsNative } from './readAndroidBuckets';
import { getFitnessDataFromHealthKit } from './readFitnessData';

const MINUTES_IN = { minutes: 1, days: 24 * 60 } satisfies Record<BucketUnit, number>;

/** Times are epoch milliseconds. */
interface BucketsRequest {
  lastStepsSyncDate: number;
  lastHeartRateSyncDate?: number;
  identifier: string;
  bucketParameters: { unit: BucketUnit; amount: number };
  isSendStepsBucketsLogs?: boolean;
  userId?: number;
  isHeartRate?: boolean;
  isFitbit?: boolean;
  /** A minor's heart rate is not asked of HealthKit. */
  isUnderageMerova?: boolean;
}

/**
 * Both readers take the bucket's length in minutes: 15 minutes stay 15, and 1 day becomes 1 * 1440
 * = 1440.
 */
const getBucketInMinutes = (unit: BucketUnit, amount: number) => amount * MINUTES_IN[unit];

const getStepsToRounded = () => getClosestCeilQuarterHour(Date.now()).getTime();

/** The steps go up without it when it cannot be read. */
async function readHeartRate(...request: Parameters<typeof getDataPointsHeartRate>): Promise<DataPoint[] | undefined> {
  try {
    // The await is needed here: returning the bare promise would let a rejection pass by the catch
    // and fail the steps too.
    return await getDataPointsHeartRate(...request);
  } catch (error) {
    logException(error, 'getDataPointsHeartRate');
    return undefined;
  }
}

/** The steps since the last sync, up to the end of the running quarter hour, and the heart rate when asked for. */
export async function getStepsFromTimestampInBuckets(
  request: BucketsRequest,
): Promise<{ dataPoints: DataPoint[]; dataPointsHeartRate?: DataPoint[] }> {
  // Tested before the switch below, so mock points are returned even where Google Fit is disabled.
  if (getEnvironmentParameter('IS_MOCK_DATA_POINTS')) return { dataPoints: getMockDataPoints() };
  if (request.isFitbit || getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT')) {
    return { dataPoints: [], dataPointsHeartRate: [] };
  }

  const { lastStepsSyncDate: from, lastHeartRateSyncDate, bucketParameters, identifier } = request;
  const bucketInMinutes = getBucketInMinutes(bucketParameters.unit, bucketParameters.amount);
  const to = getStepsToRounded();
  // The age limit counts on iOS only; on Android the request's isHeartRate decides alone.
  const isHeartRate = request.isHeartRate && !(isIos() && request.isUnderageMerova);

  // The two readings do not depend on each other, so they run side by side. Without a heart-rate
  // date of its own, that reading starts where the steps start.
  const [dataPoints, dataPointsHeartRate] = await Promise.all([
    isIos()
      ? getFitnessDataFromHealthKit({ from: String(from), to: String(to), bucketDurationMin: bucketInMinutes })
      : getStepsBetweenTimestampsWithBucketsNative({ ...request, from, to, bucketInMinutes }),
    isHeartRate ? readHeartRate(lastHeartRateSyncDate ?? from, bucketInMinutes, identifier) : undefined,
  ]);
  return { dataPoints, dataPointsHeartRate };
}
