import * as HealthKit from '@kingstinct/react-native-healthkit';
import { Linking } from 'react-native';
import type { HealthKind, HealthSample, HealthStore } from './types';

const IDENTIFIERS = {
  steps: 'HKQuantityTypeIdentifierStepCount',
  heartRate: 'HKQuantityTypeIdentifierHeartRate',
  weight: 'HKQuantityTypeIdentifierBodyMass',
  sleep: 'HKCategoryTypeIdentifierSleepAnalysis',
} as const satisfies Record<HealthKind, HealthKit.ObjectTypeIdentifier>;

const NO_LIMIT = 0;

const between = (from: number, to: number) => ({ date: { startDate: new Date(from), endDate: new Date(to) } });

function toSample(start: Date, end: Date, value: number, source = 'HealthKit'): HealthSample {
  return { start: start.getTime(), end: end.getTime(), value, source };
}

export const healthStore: HealthStore = {
  connect: async () => HealthKit.isHealthDataAvailable(),
  // HealthKit never tells whether reading was refused, only that the user has been asked.
  async isPermitted(kind) {
    if (!HealthKit.isHealthDataAvailable()) return false;
    const status = await HealthKit.getRequestStatusForAuthorization({ toRead: [IDENTIFIERS[kind]] });
    return status === HealthKit.AuthorizationRequestStatus.unnecessary;
  },
  async requestPermission(kinds) {
    const toRead = kinds.map((kind) => IDENTIFIERS[kind]);
    // With nothing left to ask, some iPhones show an empty sheet. One that cannot tell is asked again.
    const status = await HealthKit.getRequestStatusForAuthorization({ toRead }).catch(() => undefined);
    if (status !== HealthKit.AuthorizationRequestStatus.unnecessary) await HealthKit.requestAuthorization({ toRead });
  },
  async readBuckets(kind, from, to, bucketMinutes) {
    const isSteps = kind === 'steps';
    const buckets = await HealthKit.queryStatisticsCollectionForQuantity(
      IDENTIFIERS[kind],
      [isSteps ? 'cumulativeSum' : 'discreteAverage'],
      new Date(from),
      { minute: bucketMinutes },
      { filter: between(from, to), unit: isSteps ? 'count' : 'count/min' },
    );
    return buckets.flatMap(({ startDate, endDate, sumQuantity, averageQuantity, sources }) => {
      const value = (isSteps ? sumQuantity : averageQuantity)?.quantity;
      // A sample that began before the window brings the bucket before it along, which was read last time.
      if (!startDate || !endDate || !value || startDate.getTime() < from) return [];
      return toSample(startDate, endDate, value, isSteps ? undefined : sources[0]?.bundleIdentifier);
    });
  },
  async readSamples(kind, from, to) {
    const options = { filter: between(from, to), limit: NO_LIMIT, ascending: true };
    if (kind === 'weight') {
      const weights = await HealthKit.queryQuantitySamples(IDENTIFIERS.weight, { ...options, unit: 'kg' });
      return weights.map(({ startDate, endDate, quantity, sourceRevision }) =>
        toSample(startDate, endDate, quantity, sourceRevision.source.bundleIdentifier),
      );
    }
    const { inBed, awake } = HealthKit.CategoryValueSleepAnalysis;
    const phases = await HealthKit.queryCategorySamples(IDENTIFIERS.sleep, options);
    return phases
      .filter(({ value }) => value !== inBed && value !== awake)
      .map(({ startDate, endDate, sourceRevision }) =>
        toSample(startDate, endDate, 1, sourceRevision.source.bundleIdentifier),
      );
  },
  openSettings: () => Linking.openSettings(),
};
