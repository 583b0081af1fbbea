import type { Unsubscribe } from '../emitter';

/** One span of health data; `start` and `end` are epoch milliseconds. */
export interface NativeDataPoint {
  start: number;
  end: number;
  source: string;
}

export type StepsPoint = NativeDataPoint & { steps: number };
export type HeartRatePoint = NativeDataPoint & { heartRate: number };
/** In kilograms. */
export type WeightPoint = NativeDataPoint & { weight: number };

export type BucketUnit = 'minutes' | 'days';

/** Epoch milliseconds, as a number or as its decimal text. */
type Time = string | number;

/** No source of steps needs an account. */
export interface FitnessPermissionStatus {
  isHasStepsPermission: boolean;
  isSubscribedToRecordingApi: boolean;
}

/** `askable` covers a first refusal. A `blocked` permission changes in the phone's settings only. */
export type StepsPermission = 'granted' | 'askable' | 'blocked';

/** `outdated` needs newer Play services. `sensorless` has no step counter, and needs a watch. */
export type StepsAccess = StepsPermission | 'outdated' | 'sensorless';

export type Authorization = { isSuccess: true } | { isSuccess: false; error: unknown };

export interface NativeEvents {
  OldPlayServices: undefined;
  nativeLog: { event: string; level?: string; [detail: string]: unknown };
  /** The JSON text of a log record. */
  nativeLogJs: string;
}

/** The phone's step recording, health store and step sensor. Buckets without data are left out. */
export interface NativeServiceApi {
  addListener<Name extends keyof NativeEvents>(
    name: Name,
    listener: (payload: NativeEvents[Name]) => void,
  ): Unsubscribe;

  getFitnessRelatedPermissionStatus(): Promise<FitnessPermissionStatus>;
  requestStepsPermission(): Promise<void>;
  /** Android only: an iPhone does not tell. */
  getStepsAccess(): Promise<StepsAccess>;
  /** Asks for the phone's own count, the only one that goes on while the phone is in a pocket. Android only. */
  requestRecording(): Promise<StepsAccess>;
  subscribeToRecordingApi(): Promise<void>;
  IsGoogleApiClientConnected(): Promise<boolean>;
  /** Also asks for the steps, once in a run of the app, unless they may be read already. */
  GoogleApiClientConnect(): Promise<void>;
  requestHealthDataAuthorizationSteps(): Promise<Authorization>;
  /** Merova asks for sleep, heart rate and weight too, but a minor for steps and sleep only. */
  requestHealthDataAuthorization(isUnderage?: 'true' | 'false'): Promise<Authorization>;
  /** Covers weight and sleep too. */
  heartRateRequestPermission(): Promise<void>;
  heartRateIsHasPermission(): Promise<{ isHasPermission: boolean }>;
  /** The steps that a watch's app writes into the phone's health store. */
  watchStepsRequestPermission(): Promise<void>;
  watchStepsIsHasPermission(): Promise<{ isHasPermission: boolean }>;
  getLocationPermissionStatus(): Promise<
    'notDetermined' | 'authorizedWhenInUse' | 'authorizedAlways' | 'restricted' | 'denied'
  >;

  getStepsBetweenTwoTimestampsIdentifier(
    from: Time,
    to: Time,
    amount: number,
    unit: BucketUnit,
    identifier: string,
  ): Promise<{ dataPoints: StepsPoint[] }>;
  getStepsBetweenDatesHealthKitWithBucketsFromServer(
    from: Time,
    to: Time,
    bucketMinutes: number,
  ): Promise<{ dataPoints: StepsPoint[] }>;
  getDataPointsHeartRate(
    from: Time,
    to: Time,
    amount: number,
    unit: BucketUnit,
    identifier: string,
  ): Promise<{ dataPoints: HeartRatePoint[] }>;
  getUserWeight(from: Time, to: Time): Promise<WeightPoint[]>;
  getSleepData(from: Time): Promise<NativeDataPoint[]>;

  /** False where Health Connect has to be installed first. An iPhone always has its health store. */
  isHealthStoreInstalled(): Promise<boolean>;
  openHealthStoreSettings(): Promise<void>;

  isHardwareStepsSensorAvailable(): Promise<boolean>;
  isSensorAvailable(): Promise<boolean>;
  /** The JSON text of the steps counted this quarter hour, day, week and month, for the hidden diagnostics. */
  getUnaryCounterJson(): Promise<string>;
  unregisterSensorWhenUserLogout(): Promise<void>;
}

export type HealthKind = 'steps' | 'heartRate' | 'weight' | 'sleep';

export interface HealthSample {
  start: number;
  end: number;
  value: number;
  source: string;
}

/** What Health Connect, HealthKit and the simulated phone each provide; `NativeService` is built on it. */
export interface HealthStore {
  /** Resolves to whether the store can be used. */
  connect(): Promise<boolean>;
  isPermitted(kind: HealthKind): Promise<boolean>;
  requestPermission(kinds: HealthKind[]): Promise<void>;
  /** Steps summed, or heart rate averaged, over buckets that start at `from`. */
  readBuckets(kind: 'steps' | 'heartRate', from: number, to: number, bucketMinutes: number): Promise<HealthSample[]>;
  readSamples(kind: 'weight' | 'sleep', from: number, to: number): Promise<HealthSample[]>;
  /** Opens its own settings, where a refused permission can be given. */
  openSettings(): Promise<void>;
}

/** Android's count of the phone's own steps, which runs on while the app is closed. */
export interface StepRecording {
  /** Whether the phone has a step counter. On iOS too. */
  hasSensor(): Promise<boolean>;
  /** Needs recent Play services. Never on iOS. */
  isAvailable(): Promise<boolean>;
  getPermission(): Promise<StepsPermission>;
  requestPermission(): Promise<StepsPermission>;
  /** Steps are recorded from then on, and kept for ten days. */
  subscribe(): Promise<void>;
  /** Ends the recording and drops what it holds. */
  unsubscribe(): Promise<void>;
  /** The steps in buckets that start at `from`. */
  read(from: number, to: number, bucketMinutes: number): Promise<HealthSample[]>;
}
