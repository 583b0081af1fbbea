import { isPermitted, requestPermission } from '../simulator/permissions';
import { readPhone, recordActivity } from '../simulator/state';
import type { Permission, Sample } from '../simulator/types';
import { sumIntoBuckets } from './toBuckets';
import type { HealthKind, HealthStore } from './types';

const isIos = () => readPhone().os === 'ios';

/** An iPhone keeps a permission for each kind. These are asked for together, and the others only of an adult. */
const MINORS_KINDS: HealthKind[] = ['steps', 'sleep'];

function permissionFor(kind: HealthKind): Permission {
  if (isIos()) return MINORS_KINDS.includes(kind) ? 'steps' : 'heartRate';
  return kind === 'steps' ? 'healthConnectSteps' : 'heartRate';
}

// Health Connect is taken to hold only what a watch's app wrote, as on most phones.
const stored = (kind: HealthKind) => readPhone()[kind === 'steps' && !isIos() ? 'watchSteps' : kind];

const withSource = (samples: Sample[]) =>
  samples.map((sample) => ({ ...sample, source: isIos() ? 'HealthKit' : 'HealthConnect' }));

const isInstalled = () => isIos() || readPhone().hasHealthConnect;

const mayRead = (kind: HealthKind) => isInstalled() && isPermitted(permissionFor(kind));

const samplesOf = (kind: HealthKind, from: number, to: number) =>
  mayRead(kind) ? stored(kind).filter(({ start, end }) => end >= from && start <= to) : [];

export const healthStore: HealthStore = {
  connect: async () => isInstalled(),
  // Like HealthKit, iOS tells only that the user has been asked; after a refusal its reads are empty.
  isPermitted: async (kind) => (isIos() ? readPhone().permissions[permissionFor(kind)] !== 'ask' : mayRead(kind)),
  async requestPermission(kinds) {
    if (!isInstalled()) return;
    for (const permission of new Set(kinds.map(permissionFor))) await requestPermission(permission);
  },
  async readBuckets(kind, from, to, bucketMinutes) {
    const samples = samplesOf(kind, from, to);
    return withSource(kind === 'steps' ? sumIntoBuckets(samples, from, to, bucketMinutes * 60_000) : samples);
  },
  readSamples: async (kind, from, to) => withSource(samplesOf(kind, from, to)),
  openSettings: async () => recordActivity('settings', 'Health Connect'),
};
