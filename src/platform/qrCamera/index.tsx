import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { isPermitted, requestPermission } from '../simulator/permissions';
import { phoneEvents } from '../simulator/state';
import type { CameraAccess, QrCameraProps } from './types';

const DIM_ROOM = ['#4A5568', '#1A202C'] as const;

export const cameraAccess: CameraAccess = {
  request: () => requestPermission('camera'),
  isGranted: async () => isPermitted('camera'),
};

/** Reads the codes that the simulated phone is shown. */
export function QrCamera({ onRead, ...viewProps }: QrCameraProps) {
  useEffect(() => phoneEvents.on('qrCode', onRead), [onRead]);
  return <LinearGradient colors={DIM_ROOM} {...viewProps} />;
}
