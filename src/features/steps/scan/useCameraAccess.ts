import { useEffect, useState } from 'react';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { appState } from '@/platform/appState';
import { cameraAccess } from '@/platform/qrCamera';

/** Asks for the camera, and looks again when the user returns from the settings. Nothing until there is an answer. */
export function useCameraAccess(): boolean | undefined {
  const [isGranted, setIsGranted] = useState<boolean>();

  useEffect(() => {
    const follow = (answer: Promise<boolean>) =>
      void answer.then(setIsGranted, (error: unknown) => {
        logException(error, 'useCameraAccess');
        setIsGranted(false);
      });
    follow(
      cameraAccess.request({
        message: t('ScanQRCode:cameraPermissionAndroid:description'),
        button: t('ScanQRCode:cameraPermissionAndroid:button'),
      }),
    );
    return appState.subscribe((state) => state === 'active' && follow(cameraAccess.isGranted()));
  }, []);

  return isGranted;
}
