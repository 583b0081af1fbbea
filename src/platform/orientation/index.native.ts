import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { LockOrientation } from './types';

export const lockOrientation: LockOrientation = (orientation) => {
  // A tablet in split view refuses, and stays as it is.
  lockAsync(orientation === 'landscape' ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP).catch(() => {});
};
