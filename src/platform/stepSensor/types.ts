import type { StepsPoint } from '../nativeService/types';

/** An iPhone's motion sensor, which unlike HealthKit can be read while the phone is locked. */
export interface StepSensor {
  /** Asks for Motion & Fitness, unless the user has answered. Resolves to whether steps can be read. */
  requestPermission(): Promise<boolean>;
  /**
   * `from` and `to` are epoch milliseconds as decimal texts. Buckets without steps are left out. Rejects without
   * permission.
   */
  readBuckets(from: string, to: string, bucketMinutes: number): Promise<StepsPoint[]>;
}

export const SENSOR_SOURCE = 'IosSensor';
