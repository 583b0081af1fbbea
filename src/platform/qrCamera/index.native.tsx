import { type BarcodeSettings, Camera, CameraView } from 'expo-camera';
import { PermissionsAndroid, Platform } from 'react-native';
import type { CameraAccess, QrCameraProps } from './types';

const QR_ONLY: BarcodeSettings = { barcodeTypes: ['qr'] };

export const cameraAccess: CameraAccess = {
  async request({ message, button }) {
    if (Platform.OS !== 'android') return (await Camera.requestCameraPermissionsAsync()).granted;
    const explanation = { title: '', message, buttonPositive: button };
    return (await PermissionsAndroid.request('android.permission.CAMERA', explanation)) === 'granted';
  },
  isGranted: async () => (await Camera.getCameraPermissionsAsync()).granted,
};

/** The back camera's picture. It needs `cameraAccess`. */
export function QrCamera({ onRead, ...viewProps }: QrCameraProps) {
  return <CameraView {...viewProps} barcodeScannerSettings={QR_ONLY} onBarcodeScanned={({ data }) => onRead(data)} />;
}
