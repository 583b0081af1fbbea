// The steps come from two sources. Android's recording counts the phone's own, and the health store holds what other
// apps write, such as a watch's. Either is enough. On iOS the store holds both.
import { isIos } from '../device';
import { nativeEvents } from './events';
import { healthStore } from './healthStore';
import { stepRecording } from './stepRecording';
import { takeBusiestPerDay } from './toBuckets';
import type { HealthSample, StepsAccess } from './types';

const DAY_MS = 86_400_000;
/** A watch may lie in its drawer over a weekend. */
const LONGEST_REST_MS = 3 * DAY_MS;

let subscription: Promise<void> | undefined;
let hasReportedOldServices = false;

async function isRecordingPermitted(): Promise<boolean> {
  return (await stepRecording.isAvailable()) && (await stepRecording.getPermission()) === 'granted';
}

/** Nothing tells whether an earlier run has subscribed, and to do it again is safe. */
function subscribe(): Promise<void> {
  subscription ??= stepRecording.subscribe().catch((error: unknown) => {
    subscription = undefined;
    throw error;
  });
  return subscription;
}

export const hasStepSource = async () => (await stepRecording.isAvailable()) || (await healthStore.connect());

export const areStepsPermitted = async () => (await isRecordingPermitted()) || (await healthStore.isPermitted('steps'));

/** Whether what the user walks from now on can be read later. */
export async function areStepsRecorded(): Promise<boolean> {
  try {
    if (await isRecordingPermitted()) {
      await subscribe();
      return true;
    }
  } catch (error) {
    nativeEvents.emit('nativeLog', { event: 'subscribeToRecordingApi', level: 'error', error: String(error) });
  }
  return healthStore.isPermitted('steps');
}

/** A phone without a step sensor records nothing, and is left with what other apps write. */
export async function startRecordingSteps(): Promise<void> {
  if (!(await areStepsRecorded()) && (await healthStore.connect())) await healthStore.requestPermission(['steps']);
}

export async function stopRecordingSteps(): Promise<void> {
  subscription = undefined;
  if (await isRecordingPermitted()) await stepRecording.unsubscribe();
}

/** Without newer Play services the phone's own steps go uncounted. Told once in a run, or when `isAskedFor`. */
export async function reportOldPlayServices(isAskedFor = false): Promise<void> {
  if (isIos() || (await stepRecording.isAvailable()) || (hasReportedOldServices && !isAskedFor)) return;
  hasReportedOldServices = true;
  nativeEvents.emit('OldPlayServices', undefined);
}

/** On most phones the health store may be read and yet stays empty, unless a watch's app writes into it. */
async function hasRecentSteps(): Promise<boolean> {
  const now = Date.now();
  const buckets = await readStepBuckets(now - LONGEST_REST_MS, now, DAY_MS / 60_000);
  return buckets.some(({ value }) => value > 0);
}

export async function getStepsAccess(): Promise<StepsAccess> {
  const hasSensor = await stepRecording.hasSensor();
  if ((hasSensor && (await isRecordingPermitted())) || (await hasRecentSteps())) return 'granted';
  if (!hasSensor) return 'sensorless';
  return (await stepRecording.isAvailable()) ? stepRecording.getPermission() : 'outdated';
}

/** Asks for the phone's own count. Where the phone has none, the health store may do, and an update surely does. */
export async function requestStepsPermission(): Promise<void> {
  if (await stepRecording.isAvailable()) {
    if ((await stepRecording.requestPermission()) === 'granted') await startRecordingSteps();
    return;
  }
  if (!(await healthStore.isPermitted('steps'))) await healthStore.requestPermission(['steps']);
  if ((await getStepsAccess()) === 'outdated') await reportOldPlayServices(true);
}

/**
 * A run needs the recording: in a pocket, Health Connect is closed to an app without one more permission. Rejects when the
 * phone may record, and cannot.
 */
export async function requestRecording(): Promise<StepsAccess> {
  if (!(await stepRecording.hasSensor())) return 'sensorless';
  if (!(await stepRecording.isAvailable())) {
    await reportOldPlayServices(true);
    return 'outdated';
  }
  const access = await stepRecording.requestPermission();
  if (access === 'granted') await subscribe();
  return access;
}

/** The steps that the phone has recorded; nothing without the permission. */
export async function readRecording(from: number, to: number, bucketMinutes: number) {
  if (!(await isRecordingPermitted())) return undefined;
  // The permission may have been given in the phone's settings.
  await areStepsRecorded();
  return stepRecording.read(from, to, bucketMinutes);
}

async function readStore(from: number, to: number, bucketMinutes: number) {
  return (await healthStore.isPermitted('steps'))
    ? healthStore.readBuckets('steps', from, to, bucketMinutes)
    : undefined;
}

const SOURCES = { readRecording, readStore };

/** A source that fails leaves the other. Rejects when none that is permitted has answered. */
export async function readStepBuckets(from: number, to: number, bucketMinutes: number): Promise<HealthSample[]> {
  const failures: unknown[] = [];
  const readings = Object.entries(SOURCES).map(([name, read]) =>
    read(from, to, bucketMinutes).catch((error: unknown) => {
      const record = { event: name, level: 'error', error: String(error), isLogForEveryOne: true };
      nativeEvents.emit('nativeLogJs', JSON.stringify(record));
      failures.push(error);
      return undefined;
    }),
  );
  const answers = (await Promise.all(readings)).filter((answer) => answer !== undefined);
  if (failures.length > 0 && answers.length === 0) throw failures[0];
  return takeBusiestPerDay(answers);
}
