/*
 * Works out where heart-rate reading starts, reads the buckets through the native service, and
 * joins them to the step buckets for one list. The functions share no state; the caller carries
 * the start time and the points from one to the next.
 */
import { appTypes, getAppType } from '@/core/appTypes';
import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import type { DataPoint } from './contract';

/** The time from which heart rate is read; nothing when the server holds none yet. */
export function getLastHeartRateSyncDate(params: Partial<SyncStepsBucketParams>): number | undefined {
  if (getAppType() !== appTypes.MEROVA || !params.isSmartWatchFeatureFlag) {
    return isIos() ? params.lastHeartRateHealthKitSyncDate : params.lastHeartRateGoogleFitSyncDate;
  }
  // With the watch feature on, the latest date of any source wins: 100, 300 and a missing one give
  // 300.
  const dates = [
    params.lastSyncWithMiFitHeartRateTimestamp,
    params.lastSyncWithPolarHeartRateTimestamp,
    params.lastHeartRateGoogleFitSyncDate,
    params.lastHeartRateHealthKitSyncDate,
    params.lastSyncWithAmazfitHeartRateTimestamp,
  ].filter((date) => date != null);
  // Math.max of nothing is -Infinity, so an empty list has to be caught first.
  return dates.length > 0 ? Math.max(...dates) : undefined;
}

/** The heart-rate buckets from `from` to now. */
export async function getDataPointsHeartRate(from: number, bucketInMinutes: number, identifier: string) {
  const now = String(Date.now());
  const answer = await NativeService.getDataPointsHeartRate(String(from), now, bucketInMinutes, 'minutes', identifier);
  return answer.dataPoints;
}

export function combineRegularDataPointsWithHeartRateDataPoints({
  dataPoints,
  dataPointsHeartRate = [],
}: {
  dataPoints: DataPoint[];
  dataPointsHeartRate?: DataPoint[];
}): DataPoint[] {
  // The mark tells heart-rate points from steps once they share a list. It is set on copies, and
  // the points are appended, not sorted by time.
  return [...dataPoints, ...dataPointsHeartRate.map((point) => ({ ...point, isHeartRate: true }))];
}
