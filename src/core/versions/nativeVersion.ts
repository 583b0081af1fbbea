import { device } from '@/platform/device';
import { compareVer } from './compareVer';

/** The first native version that has the code each feature needs. */
export const nativeVersionGates = {
  deviceLocale: '2.0.2',
  qrScanner: '2.0.5',
  videoRecording: '2.0.12',
  viewCapture: '2.0.15',
  chat: '2.0.24',
  sleepSync: '2.0.37',
  iosHealthPermission: '2.0.40',
} as const;

/** Whether the installed app is `version` or later. */
export function isCurrentVersionBiggerThan(version: string): boolean {
  return compareVer(device.nativeVersion, version) >= 0;
}
