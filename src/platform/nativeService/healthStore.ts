import { isPermitted, requestPermission } from '../simulator/permissions';
import { readPhone } from '../simulator/state';
import type { Sample } from '../simulator/types';
import { sumIntoBuckets } from './toBuckets';
import type { HealthKind, HealthStore } from './types';

const permissionFor = (kind: HealthKind) => (kind === 'steps' ? 'steps' : 'heartRate');

function withSource(samples: Sample[]) {
  const source = readPhone().os === 'ios' ? 'HealthKit' : 'HealthConnect';
  return samples.map((sample) => ({ ...sample, source }));
}

const samplesOf = (kind: HealthKind, from: number, to: number) =>
  isPermitted(permissionFor(kind)) ? readPhone()[kind].filter(({ start, end }) => end >= from && start <= to) : [];

let isConnected = false;

export const healthStore: HealthStore = {
  connect: async () => (isConnected = readPhone().os === 'ios' || (await requestPermission('healthStore'))),
  isConnected: () => isConnected,
  disconnect: () => void (isConnected = false),
  hasStepSensor: async () => true,
  async isPermitted(kind) {
    const { os, permissions } = readPhone();
    // Like HealthKit, iOS tells only that the user has been asked; after a refusal its reads are empty.
    return os === 'ios' ? permissions[permissionFor(kind)] !== 'ask' : isPermitted(permissionFor(kind));
  },
  async requestPermission(kinds) {
    for (const permission of new Set(kinds.map(permissionFor))) await requestPermission(permission);
  },
  async readBuckets(kind, from, to, bucketMinutes) {
    const samples = samplesOf(kind, from, to);
    return withSource(kind === 'steps' ? sumIntoBuckets(samples, from, to, bucketMinutes * 60_000) : samples);
  },
  readSamples: async (kind, from, to) => withSource(samplesOf(kind, from, to)),
};
