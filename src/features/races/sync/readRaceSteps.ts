import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import type { StepsAccess, StepsPoint } from '@/platform/nativeService/types';
import { stepSensor } from '@/platform/stepSensor';
import type { RaceSyncParams } from '../contract';

/** Now, or the end of the run once that has passed. */
const getMilisecondsTo = (end?: number) => Math.min(Date.now(), end || Infinity);

/** Whether a run's steps can be read, or why not. The phone asks the user, who may have said no. */
export async function requestRaceSteps(): Promise<StepsAccess> {
  if (!isIos()) return NativeService.requestRecording();
  return (await stepSensor.requestPermission()) ? 'granted' : 'blocked';
}

/** The phone's step buckets of a run so far. */
export async function readRaceSteps(params: RaceSyncParams): Promise<StepsPoint[]> {
  const { startOfRaceForUser, endOfRaceForUser, bucketInterval, unitMinutes } = params;
  const [from, to] = [String(startOfRaceForUser), String(getMilisecondsTo(endOfRaceForUser))];
  if (isIos()) return stepSensor.readBuckets(from, to, bucketInterval);

  const answer = await NativeService.getStepsBetweenTwoTimestampsIdentifier(
    from,
    to,
    bucketInterval,
    unitMinutes,
    'syncStepsBucketsForRace',
  );
  return answer.dataPoints;
}
