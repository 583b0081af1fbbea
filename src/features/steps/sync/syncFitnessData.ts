/*
 * Runs a sync of steps alone: it takes or fetches the server's parameters, copies the watch times
 * into the user store, then reads, labels and uploads the buckets. The parameters come first
 * because they hold both the start of the window and the watch times. A thrown error ends the run
 * before the change is noted; a refused chunk does not throw, so the note still follows.
 */
import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { device } from '@/platform/device';
import type { ClientInfo, DataPoint } from './contract';
import { readFitnessData } from './readFitnessData';
import { sendDataPointsToServer } from './sendDataPointsToServer';
import { updateStoreWithTimestamps } from './updateStoreWithTimestamps';

export async function getSyncStepsBucketParams(): Promise<SyncStepsBucketParams> {
  const { syncStepsBucketParams } = await httpCall('screens/home/getSyncStepsBucketParams');
  if (!syncStepsBucketParams) throw new Error('The server sent no sync parameters.');
  return syncStepsBucketParams;
}

/**
 * Turns the server's start into a window that ends now. Only null and undefined are turned away: a
 * start of 0 passes and becomes the text '0'.
 */
function getParametersForSync({ timestampToGetStepsFrom, ...params }: SyncStepsBucketParams) {
  if (timestampToGetStepsFrom == null) throw new Error('The sync parameters name no start.');
  return { ...params, from: String(timestampToGetStepsFrom), to: String(Date.now()) };
}

/**
 * The id is drawn once, before the points are cut into chunks, so all chunks of a run carry the
 * same one.
 */
function addClientSideInfo(dataPoints: DataPoint[], run: Omit<ClientInfo, 'syncId'>): DataPoint[] {
  const clientInfo = { ...run, syncId: device.randomUuid() };
  return dataPoints.map((point) => ({ ...point, clientInfo }));
}

async function uploadSteps(userId: number | undefined, syncStepsBucketParams: SyncStepsBucketParams): Promise<void> {
  const { from, to, bucketDurationMin, sendToServerChunkSize, isLogDataPoints, lastDataPointStart } =
    getParametersForSync(syncStepsBucketParams);
  const buckets = await readFitnessData({ from, to, bucketDurationMin });
  const dataPoints = addClientSideInfo(buckets, { from, to, lastDataPointStart });
  if (isLogDataPoints) sendLog('fitDataPoints', userId, { from, to, count: dataPoints.length, bucketDurationMin });
  // The answer is not looked at, so a refused chunk ends the upload early without an error.
  await sendDataPointsToServer({ dataPoints, sendToServerChunkSize, isLogDataPoints });
}

/**
 * Uploads the steps recorded since the server's last known point, and takes over what the server knows of the user's
 * watches. The parameters are fetched when the caller has none. Catches nothing.
 */
export async function syncFitnessData(user: UserInfoStore, knownParams?: SyncStepsBucketParams): Promise<void> {
  const { userId, isGarmin } = user;
  sendLog({ message: 'in syncFitnessData', extra: { isGarmin, syncStepsBucketParams: knownParams } });
  const syncStepsBucketParams = knownParams ?? (await getSyncStepsBucketParams());
  // Done before the upload, so the watch times are kept even when the reading or the sending
  // fails.
  updateStoreWithTimestamps(user, syncStepsBucketParams);
  // Garmin sends its steps straight to the server.
  if (!isGarmin) await uploadSteps(userId, syncStepsBucketParams);
  getRootStore().changes.note();
}
