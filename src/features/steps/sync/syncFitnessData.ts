import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { device } from '@/platform/device';
import type { ClientInfo, DataPoint } from './contract';
import { readFitnessData } from './readFitnessData';
import { sendDataPointsToServer } from './sendDataPointsToServer';

interface Sync {
  userId: number | undefined;
  isGarmin: boolean;
  /** Fetched when the caller has none. */
  syncStepsBucketParams?: SyncStepsBucketParams;
}

export async function getSyncStepsBucketParams(): Promise<SyncStepsBucketParams> {
  const { syncStepsBucketParams } = await httpCall('screens/home/getSyncStepsBucketParams');
  if (!syncStepsBucketParams) throw new Error('The server sent no sync parameters.');
  return syncStepsBucketParams;
}

function getParametersForSync({ timestampToGetStepsFrom, ...params }: SyncStepsBucketParams) {
  if (timestampToGetStepsFrom == null) throw new Error('The sync parameters name no start.');
  return { ...params, from: String(timestampToGetStepsFrom), to: String(Date.now()) };
}

function addClientSideInfo(dataPoints: DataPoint[], run: Omit<ClientInfo, 'syncId'>): DataPoint[] {
  const clientInfo = { ...run, syncId: device.randomUuid() };
  return dataPoints.map((point) => ({ ...point, clientInfo }));
}

/** Uploads the steps recorded since the server's last known point. It changes no store, and catches nothing. */
export async function syncFitnessData({ userId, isGarmin, syncStepsBucketParams }: Sync): Promise<void> {
  sendLog({ message: 'in syncFitnessData', extra: { isGarmin, syncStepsBucketParams } });
  // Garmin sends its steps straight to the server.
  if (isGarmin) return;

  const { from, to, bucketDurationMin, sendToServerChunkSize, isLogDataPoints, lastDataPointStart } =
    getParametersForSync(syncStepsBucketParams ?? (await getSyncStepsBucketParams()));
  const buckets = await readFitnessData({ from, to, bucketDurationMin });
  const dataPoints = addClientSideInfo(buckets, { from, to, lastDataPointStart });
  if (isLogDataPoints) sendLog('fitDataPoints', userId, { from, to, count: dataPoints.length, bucketDurationMin });
  await sendDataPointsToServer({ dataPoints, sendToServerChunkSize, isLogDataPoints });
}
