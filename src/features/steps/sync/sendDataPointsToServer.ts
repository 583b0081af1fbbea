import { httpCall } from '@/core/server/httpCall';
import type { WeightPoint } from '@/platform/nativeService/types';
import type { DataPoint, UploadAnswer } from './contract';
import { packDataPoints } from './packDataPoints';

interface Upload {
  dataPoints?: DataPoint[];
  sendToServerChunkSize?: number;
  weightDataPoints?: WeightPoint[];
  isLogDataPoints?: boolean;
  debugParams?: object;
}

/** At least one chunk, so that an upload of nothing still fetches the server's figures. */
function toChunks(dataPoints: DataPoint[], chunkSize = 0): DataPoint[][] {
  if (chunkSize < 1 || dataPoints.length <= chunkSize) return [dataPoints];
  return Array.from({ length: Math.ceil(dataPoints.length / chunkSize) }, (_, index) =>
    dataPoints.slice(index * chunkSize, (index + 1) * chunkSize),
  );
}

/** The server reports a goal once, in its answer to the chunk that reached it. */
function keepAchievements(answer: UploadAnswer, earlier: UploadAnswer): UploadAnswer {
  if (!answer?.isSuccess || !earlier?.isSuccess) return answer;
  const days = new Set([...(earlier.daysUpdatedFromSync ?? []), ...(answer.daysUpdatedFromSync ?? [])]);
  return {
    ...answer,
    lastDayReachedGoal: answer.lastDayReachedGoal ?? earlier.lastDayReachedGoal,
    lastWeekReachedGoal: answer.lastWeekReachedGoal ?? earlier.lastWeekReachedGoal,
    isShowRatingPopup: answer.isShowRatingPopup || earlier.isShowRatingPopup,
    daysUpdatedFromSync: [...days],
  };
}

/**
 * Uploads chunk after chunk and resolves to the last answer. It stops at a chunk that fails or is refused: the server's
 * position must not move past steps that it never got.
 */
export async function sendDataPointsToServer({ dataPoints, sendToServerChunkSize, ...rest }: Upload) {
  let answer: UploadAnswer = null;
  for (const chunk of toChunks(dataPoints ?? [], sendToServerChunkSize)) {
    const dataPointsJsonString = dataPoints && packDataPoints(chunk);
    answer = keepAchievements(
      await httpCall('screens/home/syncStepsBuckets', { dataPointsJsonString, ...rest }),
      answer,
    );
    if (!answer?.isSuccess) break;
  }
  return answer;
}
