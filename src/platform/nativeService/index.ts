import { locationService } from '../location';
import { settings } from '../settings';
import { connectClient, disconnectClient, isClientConnected, untilStepsAnswered } from './client';
import { nativeEvents } from './events';
import { healthStore } from './healthStore';
import { mergeOverlaps } from './mergeOverlaps';
import { stepRecording } from './stepRecording';
import {
  areStepsPermitted,
  areStepsRecorded,
  getStepsAccess,
  readRecording,
  readStepBuckets,
  reportOldPlayServices,
  requestRecording,
  requestStepsPermission,
  startRecordingSteps,
  stopRecordingSteps,
} from './steps';
import type { BucketUnit, HealthKind, NativeServiceApi } from './types';

const MINUTES_IN = { minutes: 1, days: 24 * 60 } satisfies Record<BucketUnit, number>;

const LOCATION_STATUSES = {
  undetermined: 'notDetermined',
  granted: 'authorizedWhenInUse',
  denied: 'denied',
  blocked: 'denied',
} as const;

async function readHeartRate(from: number, to: number, bucketMinutes: number) {
  return (await healthStore.isPermitted('heartRate'))
    ? healthStore.readBuckets('heartRate', from, to, bucketMinutes)
    : [];
}

/** Names whoever reads the steps of a run, which only the phone's own count gives in a pocket. */
const RACE_READER = 'syncStepsBucketsForRace';

/** Rejects without the permission: a run without steps would be taken for an answer. */
async function readRun(from: number, to: number, bucketMinutes: number) {
  const buckets = await readRecording(from, to, bucketMinutes);
  if (!buckets) throw new Error('The recording is not permitted.');
  return buckets;
}

const READERS = { steps: readStepBuckets, run: readRun, heartRate: readHeartRate };

async function readBuckets(kind: keyof typeof READERS, from: number, to: number, bucketMinutes: number) {
  await untilStepsAnswered();
  if (from >= to) return [];
  const buckets = await READERS[kind](from, to, bucketMinutes);
  nativeEvents.emit('nativeLog', { event: 'readBuckets', kind, from, to, count: buckets.length });
  return buckets.filter(({ value }) => value > 0);
}

async function readSteps(from: number, to: number, bucketMinutes: number, kind: 'steps' | 'run' = 'steps') {
  const buckets = await readBuckets(kind, from, to, bucketMinutes);
  return { dataPoints: buckets.map(({ value, ...span }) => ({ ...span, steps: Math.round(value) })) };
}

async function readSamples(kind: 'weight' | 'sleep', from: number, to: number) {
  return from < to && (await healthStore.isPermitted(kind)) ? healthStore.readSamples(kind, from, to) : [];
}

async function countStepsOfLast(minutes: number): Promise<number> {
  const now = Date.now();
  const { dataPoints } = await readSteps(now - minutes * 60_000, now, minutes);
  return dataPoints.reduce((total, { steps }) => total + steps, 0);
}

async function authorize(kinds: HealthKind[]) {
  try {
    await healthStore.requestPermission(kinds);
    return { isSuccess: true } as const;
  } catch (error) {
    return { isSuccess: false, error } as const;
  }
}

export const NativeService: NativeServiceApi = {
  addListener: nativeEvents.on,

  async getFitnessRelatedPermissionStatus() {
    await reportOldPlayServices();
    const isHasStepsPermission = await areStepsPermitted();
    return {
      isHasStepsPermission,
      isSubscribedToRecordingApi: isHasStepsPermission && (await areStepsRecorded()),
    };
  },
  subscribeToRecordingApi: startRecordingSteps,
  GoogleApiClientConnect: connectClient,
  IsGoogleApiClientConnected: async () => isClientConnected(),
  requestStepsPermission,
  getStepsAccess,
  requestRecording,
  requestHealthDataAuthorizationSteps: () => authorize(['steps']),
  requestHealthDataAuthorization(isUnderage) {
    // Nothing else is read in the other editions.
    if (settings.APP_EDITION !== 'MEROVA') return authorize(['steps']);
    return authorize(isUnderage === 'true' ? ['steps', 'sleep'] : ['steps', 'sleep', 'heartRate', 'weight']);
  },
  heartRateRequestPermission: () => healthStore.requestPermission(['heartRate', 'weight', 'sleep']),
  heartRateIsHasPermission: async () => ({ isHasPermission: await healthStore.isPermitted('heartRate') }),
  watchStepsRequestPermission: () => healthStore.requestPermission(['steps']),
  watchStepsIsHasPermission: async () => ({ isHasPermission: await healthStore.isPermitted('steps') }),
  getLocationPermissionStatus: async () => LOCATION_STATUSES[await locationService.getPermission()],

  getStepsBetweenTwoTimestampsIdentifier: (from, to, amount, unit, identifier) =>
    readSteps(Number(from), Number(to), amount * MINUTES_IN[unit], identifier === RACE_READER ? 'run' : 'steps'),
  getStepsBetweenDatesHealthKitWithBucketsFromServer: (from, to, bucketMinutes) =>
    readSteps(Number(from), Number(to), bucketMinutes),
  async getDataPointsHeartRate(from, to, amount, unit) {
    const buckets = await readBuckets('heartRate', Number(from), Number(to), amount * MINUTES_IN[unit]);
    return { dataPoints: buckets.map(({ value, ...span }) => ({ ...span, heartRate: Math.round(value) })) };
  },
  async getUserWeight(from, to) {
    const samples = await readSamples('weight', Number(from), Number(to));
    return samples.map(({ value, ...span }) => ({ ...span, weight: value }));
  },
  async getSleepData(from) {
    const samples = await readSamples('sleep', Number(from), Date.now());
    return mergeOverlaps(samples.map(({ start, end, source }) => ({ start, end, source })));
  },

  isHealthStoreInstalled: () => healthStore.connect(),
  openHealthStoreSettings: () => healthStore.openSettings(),

  isHardwareStepsSensorAvailable: () => stepRecording.hasSensor(),
  isSensorAvailable: () => stepRecording.hasSensor(),
  getUnaryCounterJson: async () =>
    JSON.stringify({
      stepsPHistoryInterval: await countStepsOfLast(15),
      stepsPDay: await countStepsOfLast(MINUTES_IN.days),
      stepsPWeek: await countStepsOfLast(7 * MINUTES_IN.days),
      stepsPMonth: await countStepsOfLast(30 * MINUTES_IN.days),
    }),
  async unregisterSensorWhenUserLogout() {
    disconnectClient();
    await stopRecordingSteps();
  },
};
