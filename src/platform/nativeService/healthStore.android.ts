import { Pedometer } from 'expo-sensors';
import * as HealthConnect from 'react-native-health-connect';
import { nativeEvents } from './events';
import type { HealthKind, HealthSample, HealthStore } from './types';

const RECORD_TYPES = {
  steps: 'Steps',
  heartRate: 'HeartRate',
  weight: 'Weight',
  sleep: 'SleepSession',
} as const satisfies Record<HealthKind, HealthConnect.RecordType>;

// Health Connect refuses more than 5,000 buckets. Steps are asked for in local time, which gains an hour in spring.
const MOST_BUCKETS = 5000 - 60;
const SOURCE = 'HealthConnect';

let isConnected = false;
let hasAskedForUpdate = false;

const between = (from: number, to: number) =>
  ({ operator: 'between', startTime: new Date(from).toISOString(), endTime: new Date(to).toISOString() }) as const;

function toSample(start: string, end: string, value: number, source = SOURCE): HealthSample {
  return { start: Date.parse(start), end: Date.parse(end), value, source };
}

async function connect(): Promise<boolean> {
  if (isConnected) return true;
  const status = await HealthConnect.getSdkStatus();
  const { SDK_AVAILABLE, SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED } = HealthConnect.SdkAvailabilityStatus;
  if (status === SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED && !hasAskedForUpdate) {
    hasAskedForUpdate = true;
    nativeEvents.emit('OldPlayServices', undefined);
  }
  isConnected = status === SDK_AVAILABLE && (await HealthConnect.initialize());
  return isConnected;
}

async function aggregate(kind: 'steps' | 'heartRate', from: number, to: number, bucketMinutes: number) {
  const range = {
    timeRangeFilter: between(from, to),
    timeRangeSlicer: { duration: 'MINUTES', length: bucketMinutes },
  } as const;
  if (kind === 'steps') {
    const groups = await HealthConnect.aggregateGroupByDuration({ recordType: 'Steps', ...range });
    return groups.map(({ startTime, endTime, result }) => toSample(startTime, endTime, result.COUNT_TOTAL));
  }
  const groups = await HealthConnect.aggregateGroupByDuration({ recordType: 'HeartRate', ...range });
  return groups.map(({ startTime, endTime, result }) =>
    toSample(startTime, endTime, result.BPM_AVG, result.dataOrigins[0]),
  );
}

export const healthStore: HealthStore = {
  connect,
  isConnected: () => isConnected,
  disconnect: () => void (isConnected = false),
  hasStepSensor: () => Pedometer.isAvailableAsync(),
  async isPermitted(kind) {
    if (!(await connect())) return false;
    return (await HealthConnect.getGrantedPermissions()).some(({ recordType }) => recordType === RECORD_TYPES[kind]);
  },
  async requestPermission(kinds) {
    if (!(await connect())) return;
    await HealthConnect.requestPermission(
      kinds.map((kind) => ({ accessType: 'read', recordType: RECORD_TYPES[kind] })),
    );
  },
  async readBuckets(kind, from, to, bucketMinutes) {
    const windowMs = MOST_BUCKETS * bucketMinutes * 60_000;
    const windows: HealthSample[][] = [];
    for (let start = from; start < to; start += windowMs) {
      windows.push(await aggregate(kind, start, Math.min(start + windowMs, to), bucketMinutes));
    }
    return windows.flat();
  },
  async readSamples(kind, from, to) {
    const options = { timeRangeFilter: between(from, to) };
    if (kind === 'weight') {
      const { records } = await HealthConnect.readRecords('Weight', options);
      return records.map(({ time, weight, metadata }) =>
        toSample(time, time, weight.inKilograms, metadata?.dataOrigin),
      );
    }
    const { records } = await HealthConnect.readRecords('SleepSession', options);
    return records.map(({ startTime, endTime, metadata }) => toSample(startTime, endTime, 1, metadata?.dataOrigin));
  },
};
