import { Pedometer } from 'expo-sensors';
import { SENSOR_SOURCE, type StepSensor } from './types';

async function readBucket(start: number, end: number) {
  const { steps } = await Pedometer.getStepCountAsync(new Date(start), new Date(end));
  return { start, end, steps, source: SENSOR_SOURCE };
}

export const stepSensor: StepSensor = {
  async requestPermission() {
    return (await Pedometer.isAvailableAsync()) && (await Pedometer.requestPermissionsAsync()).granted;
  },
  async readBuckets(from, to, bucketMinutes) {
    const [first, last, length] = [Number(from), Number(to), bucketMinutes * 60_000];
    const starts = Array.from({ length: Math.ceil((last - first) / length) }, (_, index) => first + index * length);
    const buckets = await Promise.all(starts.map((start) => readBucket(start, Math.min(start + length, last))));
    return buckets.filter(({ steps }) => steps > 0);
  },
};
