/*
 * Gathers what an upload needs: it asks for access to the steps, settles the sync parameters,
 * reads steps and heart rate from the server's start, and joins both into one list. The parameters
 * are returned beside the upload, because the callers also copy watch times from them. Nothing is
 * sent here.
 */
import { appTypes, getAppType } from '@/core/appTypes';
import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { logException } from '@/core/logging/log';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { askIphoneForSteps } from '../access/askIphoneForSteps';
import { connectToGoogleFit } from './connectToGoogleFit';
import { getStepsFromTimestampInBuckets } from './getStepsFromTimestampInBuckets';
import { combineRegularDataPointsWithHeartRateDataPoints, getLastHeartRateSyncDate } from './heartRate';
import { getSyncStepsBucketParams } from './syncFitnessData';

/** Asks the server where it stands, unless the caller knows, and reads what the phone has recorded since. */
export async function readStepsBuckets(user: UserInfoStore, identifier: string, knownParams?: SyncStepsBucketParams) {
  // Not awaited: on a phone without a health store it never ends.
  connectToGoogleFit().catch((error: unknown) => logException(error, 'GOOGLE_FIT_CONNECT'));
  // Awaited, so that no reading starts while this call is pending; if it rejects, the parameters
  // are not fetched either.
  await askIphoneForSteps(user);

  const syncStepsBucketParams = knownParams ?? (await getSyncStepsBucketParams());
  const { timestampToGetStepsFrom, bucketDurationMin, sendToServerChunkSize, isLogDataPoints } = syncStepsBucketParams;
  const isMerova = getAppType() === appTypes.MEROVA;
  const reading = await getStepsFromTimestampInBuckets({
    identifier,
    lastStepsSyncDate: timestampToGetStepsFrom,
    lastHeartRateSyncDate: getLastHeartRateSyncDate(syncStepsBucketParams),
    bucketParameters: { unit: 'minutes', amount: bucketDurationMin },
    isSendStepsBucketsLogs: isLogDataPoints,
    userId: user.userId,
    isFitbit: user.isFitbit,
    isHeartRate: isMerova,
    isUnderageMerova: isMerova && user.isUnderage,
  });

  // The debugParams travel in the body of each request, while sendDataPointsToServer takes the
  // chunk size out and does not send it.
  return {
    syncStepsBucketParams,
    upload: {
      dataPoints: combineRegularDataPointsWithHeartRateDataPoints(reading),
      sendToServerChunkSize,
      debugParams: { identifier, timestampToGetStepsFrom },
    },
  };
}
