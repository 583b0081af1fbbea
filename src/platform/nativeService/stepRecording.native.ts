import { requireOptionalNativeModule } from 'expo';
import { Pedometer } from 'expo-sensors';
import type { StepRecording, StepsPermission } from './types';

interface StepRecordingModule {
  hasSensor(): Promise<boolean>;
  isAvailable(): Promise<boolean>;
  subscribe(): Promise<void>;
  unsubscribe(): Promise<void>;
  read(from: number, to: number, bucketMinutes: number): Promise<{ start: number; end: number; steps: number }[]>;
}

// Only Android has it.
const recorder = requireOptionalNativeModule<StepRecordingModule>('StepRecording');

const DAYS_KEPT = 10;

function toPermission({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): StepsPermission {
  if (granted) return 'granted';
  return canAskAgain ? 'askable' : 'blocked';
}

export const stepRecording: StepRecording = {
  // Android hides the sensor itself from an app that may not read it yet.
  hasSensor: () => recorder?.hasSensor() ?? Pedometer.isAvailableAsync(),
  isAvailable: async () => (await recorder?.isAvailable()) ?? false,
  // Android names it "physical activity". Before Android 10 it is granted with the installation.
  getPermission: async () => toPermission(await Pedometer.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Pedometer.requestPermissionsAsync()),
  subscribe: async () => recorder?.subscribe(),
  unsubscribe: async () => recorder?.unsubscribe(),
  async read(from, to, bucketMinutes) {
    const bucketMs = bucketMinutes * 60_000;
    const oldest = Date.now() - DAYS_KEPT * 86_400_000;
    // Left out in whole buckets, so that the rest start where the other sources' do.
    const start = from + Math.max(0, Math.ceil((oldest - from) / bucketMs)) * bucketMs;
    if (!recorder || start >= to) return [];
    const buckets = await recorder.read(start, to, bucketMinutes);
    return buckets.map(({ steps, ...span }) => ({ ...span, value: steps, source: 'AndroidSensor' }));
  },
};
