import { sumIntoBuckets } from '../nativeService/toBuckets';
import { requestPermission } from '../simulator/permissions';
import { readPhone } from '../simulator/state';
import { SENSOR_SOURCE, type StepSensor } from './types';

export const stepSensor: StepSensor = {
  requestPermission: () => requestPermission('motion'),
  async readBuckets(from, to, bucketMinutes) {
    // A first read asks too.
    if (!(await requestPermission('motion'))) throw new Error('Motion & Fitness is not allowed.');
    const buckets = sumIntoBuckets(readPhone().steps, Number(from), Number(to), bucketMinutes * 60_000);
    return buckets.map(({ start, end, value }) => ({ start, end, steps: value, source: SENSOR_SOURCE }));
  },
};
