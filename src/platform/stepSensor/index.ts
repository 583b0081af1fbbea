import { healthStore } from '../nativeService/healthStore';
import { type ReadStepSensor, SENSOR_SOURCE } from './types';

export const getStepsFromSensorWithBuckets: ReadStepSensor = async (from, to, bucketMinutes) => {
  const buckets = await healthStore.readBuckets('steps', Number(from), Number(to), bucketMinutes);
  return buckets.map(({ start, end, value }) => ({ start, end, steps: value, source: SENSOR_SOURCE }));
};
