import { isPermitted, requestPermission } from '../simulator/permissions';
import { changePhone, readPhone } from '../simulator/state';
import { sumIntoBuckets } from './toBuckets';
import type { StepRecording, StepsPermission } from './types';

const DAYS_KEPT = 10;

function getPermission(): StepsPermission {
  if (isPermitted('steps')) return 'granted';
  return ['closed', 'denied'].includes(readPhone().permissions.steps) ? 'blocked' : 'askable';
}

export const stepRecording: StepRecording = {
  hasSensor: async () => readPhone().hasStepSensor,
  isAvailable: async () => readPhone().os === 'android' && readPhone().hasCurrentPlayServices,
  getPermission: async () => getPermission(),
  async requestPermission() {
    await requestPermission('steps');
    return getPermission();
  },
  async subscribe() {
    if (!isPermitted('steps')) throw new Error('The recording is not permitted.');
    changePhone({ stepsRecordedFrom: readPhone().stepsRecordedFrom ?? Date.now() });
  },
  unsubscribe: async () => changePhone({ stepsRecordedFrom: null }),
  async read(from, to, bucketMinutes) {
    const { steps, stepsRecordedFrom, hasStepSensor } = readPhone();
    const oldest = Math.max(stepsRecordedFrom ?? Infinity, Date.now() - DAYS_KEPT * 86_400_000);
    const recorded = hasStepSensor ? steps.filter(({ start }) => start >= oldest) : [];
    const buckets = sumIntoBuckets(recorded, from, to, bucketMinutes * 60_000);
    return buckets.map((bucket) => ({ ...bucket, source: 'AndroidSensor' }));
  },
};
