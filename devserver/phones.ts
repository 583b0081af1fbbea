import type { PhoneChanges } from '@/platform/simulator/types';

/** The kinds of phone that the launcher and the tests offer. An Android phone reads steps from two sources. */
export const phones = {
  android: { os: 'android' },
  'no-health-connect': { os: 'android', hasHealthConnect: false },
  'old-play-services': { os: 'android', hasCurrentPlayServices: false },
  'no-step-sensor': { os: 'android', hasStepSensor: false },
  'steps-blocked': { os: 'android', permissions: { steps: 'denied' } },
  ios: { os: 'ios' },
} satisfies Record<string, PhoneChanges>;

export type PhoneName = keyof typeof phones;
