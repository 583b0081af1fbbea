import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as ExpoDevice from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { BackHandler, Platform } from 'react-native';
import type { Device } from './types';

export const isIos = (): boolean => Platform.OS === 'ios';

let iosId: string | undefined;

// iOS offers no lasting id, but the keychain outlives a reinstall.
function readIosId(): string {
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const stored = SecureStore.getItem('deviceId', options);
  if (stored) return stored;
  const id = randomUUID();
  SecureStore.setItem('deviceId', id, options);
  return id;
}

export const device: Device = {
  os: isIos() ? 'ios' : 'android',
  osVersion: Platform.Version,
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  nativeVersion: Application.nativeApplicationVersion ?? '0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  applicationId: Application.applicationId ?? '',
  getUniqueId: () => (isIos() ? (iosId ??= readIosId()) : Application.getAndroidId()),
  randomUuid: randomUUID,
  getFirstInstallTime: async () => (await Application.getInstallationTimeAsync()).getTime(),
  getInstallReferrer: async () => (isIos() ? null : Application.getInstallReferrerAsync()),
  isCompromised: () => ExpoDevice.isRootedExperimentalAsync(),
  exitApp: () => BackHandler.exitApp(),
};
