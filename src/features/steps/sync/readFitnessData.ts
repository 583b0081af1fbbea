/*
 * Reads the step buckets of a window through the native module: from HealthKit on iOS, through the
 * Google Fit call elsewhere, or from mock points when the environment asks for them. The bounds go
 * down as text and the bucket length in minutes. Nothing here catches a failed native call, so it
 * rejects to whoever asked for the reading.
 */
import { getEnvironmentParameter, getIsMakeE2eTestCompatible } from '@/core/environment';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import type { DataPoint } from './contract';
import { getMockDataPoints } from './mockDataPoints';

/** `from` and `to` are epoch milliseconds as decimal texts. */
export interface ReadingWindow {
  from: string;
  to: string;
  bucketDurationMin: number;
  /** Names the caller to the health store. */
  identifier?: string;
}

async function getFitnessDataFromGoogleFit({ from, to, bucketDurationMin, identifier = 'syncSteps' }: ReadingWindow) {
  const answer = await NativeService.getStepsBetweenTwoTimestampsIdentifier(
    from,
    to,
    bucketDurationMin,
    'minutes',
    identifier,
  );
  return answer.dataPoints;
}

export async function getFitnessDataFromHealthKit({ from, to, bucketDurationMin }: ReadingWindow) {
  // Answers with no points before the native module is touched.
  if (getIsMakeE2eTestCompatible()) return [];
  const answer = await NativeService.getStepsBetweenDatesHealthKitWithBucketsFromServer(from, to, bucketDurationMin);
  // The source is set after the spread, so it replaces whatever source a point came with.
  return answer.dataPoints.map((point) => ({ ...point, source: 'HealthKit' }));
}

/** The step buckets of a window, from this phone's health store. */
export async function readFitnessData(window: ReadingWindow): Promise<DataPoint[]> {
  if (getEnvironmentParameter('IS_MOCK_DATA_POINTS')) return getMockDataPoints();
  return isIos() ? getFitnessDataFromHealthKit(window) : getFitnessDataFromGoogleFit(window);
}
