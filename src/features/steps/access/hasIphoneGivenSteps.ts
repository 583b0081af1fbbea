import { getNow } from '@/core/format/dates';
import { sumOf } from '@/core/math';
import { readFitnessData } from '../sync/readFitnessData';

/** iOS never tells of a refusal, but nobody carries an iPhone for a week without a step. */
export async function hasIphoneGivenSteps(): Promise<boolean> {
  const now = getNow();
  const [from, to] = [now.minus({ weeks: 1 }), now].map((time) => String(time.toMillis())) as [string, string];
  return sumOf(await readFitnessData({ from, to, bucketDurationMin: 24 * 60 }), ({ steps }) => steps ?? 0) > 0;
}
