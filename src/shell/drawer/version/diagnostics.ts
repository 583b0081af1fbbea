/*
 * Gathers update and step counter facts into one plain text alert. The bundles are described
 * first, then the native side is asked about the sensor, and the answers are joined with facts
 * from the user's store. A failed sensor reading is logged and leaves gaps, so the alert still
 * appears.
 */
import { logException } from '@/core/logging/log';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { showAlert } from '@/platform/alert';
import { NativeService } from '@/platform/nativeService';
import type { UpdateInfo } from '@/platform/updates/types';
import type { ScriptUpdateState } from './ScriptUpdateState';

const NONE = 'N/A';

/**
 * The step fields are filled straight from the native JSON, so their names must match its keys; a
 * renamed field would stay undefined.
 */
interface Sensor {
  isAvailable?: boolean;
  stepsPHistoryInterval?: number;
  stepsPDay?: number;
  stepsPWeek?: number;
  stepsPMonth?: number;
}

/** As much as can be read: a phone whose steps cannot be read is just where the diagnostics are needed. */
async function readSensor(): Promise<Sensor> {
  const sensor: Sensor = {};
  try {
    sensor.isAvailable = await NativeService.isSensorAvailable();
    // Availability is stored before this line, so it survives when the counter cannot be read or
    // parsed; the step facts then print as N/A.
    Object.assign(sensor, JSON.parse(await NativeService.getUnaryCounterJson()));
  } catch (error) {
    logException(error, 'secretClickCountRoutine');
  }
  return sensor;
}

function describeBundle(bundle: UpdateInfo | null, isPending = false): string {
  if (!bundle) return NONE;
  const { id, createdAt, runtimeVersion, isFailed = false } = bundle;
  const facts = { appVersion: runtimeVersion, createdAt, failedInstall: isFailed, isPending, label: id };
  // Only null and undefined become N/A, so a false flag is printed as "failedInstall: false".
  return Object.entries(facts)
    .map(([label, value]) => `${label}: ${value ?? NONE}`)
    .join('\n      ');
}

/** The hidden alert that tells support about this phone's updates and step counter. It never holds the token. */
export async function showDiagnostics(update: ScriptUpdateState, user: UserInfoStore): Promise<void> {
  // Turned into text before the wait for the sensor, so a refresh that runs meanwhile cannot mix
  // newer bundles into the alert.
  const bundles = Object.entries({
    Error: update.bundleError ?? NONE,
    Server: describeBundle(update.bundleServer),
    Pending: describeBundle(update.bundlePending, true),
    Running: describeBundle(update.bundleRunning),
  }).map(([label, value]) => `${label}\n  ${value}`);

  const sensor = await readSensor();
  // A count of 0 steps stays "0" because `??` replaces only null and undefined.
  const facts = Object.entries({
    'Sensor found in hardware?': sensor.isAvailable,
    'Is sensor enabled for user?': user.isSensor,
    'Counter Available Steps For Deposit:': user.rootStore.screens.storeHome.availableStepsForDeposit,
    'Counter interval:': sensor.stepsPHistoryInterval,
    'Counter Daily:': sensor.stepsPDay,
    'Counter Week:': sensor.stepsPWeek,
    'Counter Month:': sensor.stepsPMonth,
    'Is admin:': user.isAdmin,
    'Is log for specific user:': user.isLogSpecificUser,
    'UserId:': user.userId,
  }).map(([label, value]) => `${label} ${value ?? NONE}`);

  showAlert('', [...bundles, ...facts].join('\n\n  '));
}
