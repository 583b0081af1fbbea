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
  readPhone()[kind].filter(({ start, end }) => end >= from && start <= to);

let isConnected = false;

export const healthStore: HealthStore = {
  connect: async () => (isConnected = true),
  isConnected: () => isConnected,
  disconnect: () => void (isConnected = false),
  hasStepSensor: async () => true,
  isPermitted: async (kind) => isPermitted(permissionFor(kind)),
  async requestPermission(kinds) {
    for (const permission of new Set(kinds.map(permissionFor))) await requestPermission(permission);
  },
  async readBuckets(kind, from, to, bucketMinutes) {
    const samples = samplesOf(kind, from, to);
    return withSource(kind === 'steps' ? sumIntoBuckets(samples, from, to, bucketMinutes * 60_000) : samples);
  },
  readSamples: async (kind, from, to) => withSource(samplesOf(kind, from, to)),
};
