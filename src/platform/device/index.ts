import { disk } from '../simulator/disk';
import { setup } from '../simulator/setup';
import { readPhone, recordActivity } from '../simulator/state';
import type { Device } from './types';

export const isIos = (): boolean => readPhone().os === 'ios';

function rememberOnce(key: string, create: () => string): string {
  const value = disk.read(key) ?? create();
  disk.write(key, value);
  return value;
}

export const device: Device = {
  get os() {
    return readPhone().os;
  },
  get osVersion() {
    return isIos() ? '19.1' : 36;
  },
  get brand() {
    return isIos() ? 'Apple' : 'Simulated';
  },
  get model() {
    if (readPhone().isTablet) return isIos() ? 'iPad' : 'Android tablet';
    return isIos() ? 'iPhone' : 'Android phone';
  },
  get nativeVersion() {
    return readPhone().nativeVersion;
  },
  buildNumber: '1',
  get applicationId() {
    return `app.${setup.settings.APP_EDITION.toLowerCase()}.simulated`;
  },
  getUniqueId: () => rememberOnce('uniqueId', device.randomUuid),
  randomUuid: () => crypto.randomUUID(),
  getFirstInstallTime: async () => Number(rememberOnce('installedAt', () => String(Date.now()))),
  getInstallReferrer: async () => (isIos() ? null : readPhone().installReferrer),
  isCompromised: async () => false,
  exitApp: () => recordActivity('exit'),
};
