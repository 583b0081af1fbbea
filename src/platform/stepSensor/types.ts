import type { StepsPoint } from '../nativeService/types';

/**
 * The steps of an iPhone's motion sensor, which unlike HealthKit can be read while the phone is locked.
 * `from` and `to` are epoch milliseconds as decimal texts. Buckets without steps are left out.
 */
export type ReadStepSensor = (from: string, to: string, bucketMinutes: number) => Promise<StepsPoint[]>;

export const SENSOR_SOURCE = 'IosSensor';
