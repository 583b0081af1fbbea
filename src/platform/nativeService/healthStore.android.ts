import * as HealthConnect from 'react-native-health-connect';
import { sumIntoBuckets, takeBusiestPerDay } from './toBuckets';
import type { HealthKind, HealthSample, HealthStore } from './types';

const RECORD_TYPES = {
  steps: 'Steps',
  heartRate: 'HeartRate',
  weight: 'Weight',
  sleep: 'SleepSession',
} as const satisfies Record<HealthKind, HealthConnect.RecordType>;

/** Health Connect refuses more. */
const MOST_BUCKETS = 5000;
const LONGEST_WALK_MS = 3_600_000;
const SOURCE = 'HealthConnect';

let isInitialized = false;

const between = (from: number, to: number) =>
  ({ operator: 'between', startTime: new Date(from).toISOString(), endTime: new Date(to).toISOString() }) as const;

function toSample(start: string, end: string, value: number, source = SOURCE): HealthSample {
  return { start: Date.parse(start), end: Date.parse(end), value, source };
}

async function connect(): Promise<boolean> {
  // It can be uninstalled while the app runs.
  if ((await HealthConnect.getSdkStatus()) !== HealthConnect.SdkAvailabilityStatus.SDK_AVAILABLE) return false;
  isInitialized ||= await HealthConnect.initialize();
  return isInitialized;
}

/**
 * The library sums steps over buckets of local time, and so misses what was walked just before a flight east. Its
 * records tell their instants. Each app that wrote them is a source of its own.
 */
async function readSteps(from: number, to: number, bucketMinutes: number): Promise<HealthSample[]> {
  const walks: Record<string, HealthSample[]> = {};
  let pageToken: string | undefined;
  do {
    const timeRangeFilter = between(from - LONGEST_WALK_MS, to);
    const page = await HealthConnect.readRecords('Steps', { timeRangeFilter, ...(pageToken && { pageToken }) });
    for (const { startTime, endTime, count, metadata } of page.records) {
      const walk = toSample(startTime, endTime, count, metadata?.dataOrigin);
      (walks[walk.source] ??= []).push(walk);
    }
    pageToken = page.pageToken;
  } while (pageToken);

  const sources = Object.entries(walks).map(([source, samples]) =>
    sumIntoBuckets(samples, from, to, bucketMinutes * 60_000).map((bucket) => ({ ...bucket, source })),
  );
  return takeBusiestPerDay(sources);
}

async function readHeartRate(from: number, to: number, bucketMinutes: number): Promise<HealthSample[]> {
  const groups = await HealthConnect.aggregateGroupByDuration({
    recordType: 'HeartRate',
    timeRangeFilter: between(from, to),
    timeRangeSlicer: { duration: 'MINUTES', length: bucketMinutes },
  });
  return groups.map(({ startTime, endTime, result }) =>
    toSample(startTime, endTime, result.BPM_AVG, result.dataOrigins[0]),
  );
}

export const healthStore: HealthStore = {
  connect,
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
    if (kind === 'steps') return readSteps(from, to, bucketMinutes);
    const windowMs = MOST_BUCKETS * bucketMinutes * 60_000;
    const windows: HealthSample[][] = [];
    for (let start = from; start < to; start += windowMs) {
      windows.push(await readHeartRate(start, Math.min(start + windowMs, to), bucketMinutes));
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
  openSettings: async () => HealthConnect.openHealthConnectSettings(),
};
