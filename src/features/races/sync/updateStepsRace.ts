import { httpCall } from '@/core/server/httpCall';
import { packDataPoints } from '@/features/steps/sync/packDataPoints';
import { isIos } from '@/platform/device';
import type { PositionFix } from '@/platform/positionWatch/types';
import type { RaceSyncAnswer } from '../contract';
import { getRaceService, showStepsInNotification } from './raceServices';
import { readRaceSteps } from './readRaceSteps';

interface RaceSync extends RaceSyncAnswer {
  /** When the last steps that were sent end. The phone may yet learn of later ones, such as a watch's. */
  until?: number;
}

/** Uploads the whole run each time, so that steps walked offline or in the background are never missed. */
async function syncStepsBucketsForRace(location?: PositionFix): Promise<RaceSync> {
  const params = await httpCall('race/getRaceSyncParams', { location });
  if (!params.startOfRaceForUser) return { shouldFinishRace: true };
  const readAt = Date.now();
  const dataPoints = await readRaceSteps(params);
  const answer = await httpCall('race/syncStepsBuckets', { dataPointsJsonString: packDataPoints(dataPoints) });
  // A phone may name the end of a bucket that is not over.
  return { ...answer, until: Math.min(readAt, dataPoints.at(-1)?.end ?? params.startOfRaceForUser) };
}

/** Whether the server knows of no run in progress. */
export const isRunOver = async () => !(await httpCall('race/getRaceSyncParams', {})).startOfRaceForUser;

/** One sync, and its effect on the phone's service. Ending the run is up to the caller. Rejects when a step fails. */
export async function updateStepsRace(location?: PositionFix): Promise<RaceSync> {
  const answer = await syncStepsBucketsForRace(location);
  if (!isIos() && answer.stepsFromStartOfRace) await showStepsInNotification(answer.stepsFromStartOfRace);
  if (answer.shouldFinishRace) await getRaceService().stopService();
  return answer;
}
