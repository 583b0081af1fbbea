import type { LocationCoord } from '@/core/user/fields/phone';

/** How the server wants steps read and sent. */
export interface SyncStepsBucketParams {
  featureFlags?: string[];
  /**
   * From when the phone's steps are wanted, in epoch milliseconds. Health stores fill in steps late, so ask again for the
   * whole day of the last bucket; of a new user, for today. On an iPhone that brings the steps of whoever used it earlier that
   * day, too: the upload tells what to do with them.
   */
  timestampToGetStepsFrom: number;
  /** The length of a bucket, in minutes. */
  bucketDurationMin: number;
  /** The most buckets in one upload; more are sent one upload after the other. */
  sendToServerChunkSize: number;
  isLogDataPoints?: boolean;
  /** The start of the last bucket that the server holds. */
  lastDataPointStart?: number | null;
}

export interface DeviceParameters {
  currentVersionName: string;
  model: string;
  osVersion: number | string;
  os: 'android' | 'ios';
  jsVersion: number;
  /** Android only. */
  stepSensor?: boolean;
}

export interface DeviceReport {
  locationCoord?: LocationCoord;
  deviceParameters: DeviceParameters;
  uniqueId: string;
  timezone: string;
  oneSignalPlayerId?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getDataOnAppResume: { params: DeviceReport; answer: object };
    'screens/home/getSyncStepsBucketParams': {
      params: void;
      answer: { syncStepsBucketParams?: SyncStepsBucketParams };
    };
  }
}
