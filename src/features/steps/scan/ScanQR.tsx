/*
 * Shows the live camera with a viewfinder over it, or a notice with a way to the settings when
 * access is refused. Each code the camera reads goes to store.onCodeSeen; the store's isSending
 * and alertError come back as the spinner and the error line. Because the component is an
 * observer, those changes redraw it without any state of its own. It has to stand inside the
 * provider of the scan store.
 */
import camera from 'fluentui-emoji/icons/flat/camera.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { t } from '@/core/i18n/t';
import { BLACK, RED_ERROR, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { links } from '@/platform/links';
import { QrCamera } from '@/platform/qrCamera';
import { EmptyState } from '@/ui/states/EmptyState';
import { Spinner } from '@/ui/states/Spinner';
import { TextMedCentered } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { FloorAndCoinsRow } from './pieces';
import { useScanQrCodeStore } from './StoreScanQRCode';
import { useCameraAccess } from './useCameraAccess';

const CORNERS =
  'M2 22V10a8 8 0 0 1 8-8h12M78 2h12a8 8 0 0 1 8 8v12M98 78v12a8 8 0 0 1-8 8H78M22 98H10a8 8 0 0 1-8-8V78';

/**
 * The share of the window depends on its height: 900 gives 0.61 × 900 = 549, 800 gives 0.595 × 800
 * = 476, and 600 gives 0.65 × 600 = 390.
 */
function getCameraContainerHeight(windowHeight: number): number {
  if (windowHeight > 850) return 0.61 * windowHeight;
  return (windowHeight > 700 && windowHeight < 850 ? 0.595 : 0.65) * windowHeight;
}

/** The camera's picture, with the error line and the instruction under it. */
export const ScanQR = observer(function ScanQR() {
  const store = useScanQrCodeStore();
  const { height } = useWindowDimensions();
  // Tested below against false itself: while the value is neither true nor false, the black
  // preview stands without a camera and the notice does not flash up.
  const isGranted = useCameraAccess();
  useAnnouncement(store.alertError);
  if (isGranted === false) return <CameraNotAuthorized />;

  return (
    <>
      <View style={[styles.preview, { height: getCameraContainerHeight(height) }]}>
        {isGranted && <QrCamera onRead={store.onCodeSeen} testID="qrCamera" style={StyleSheet.absoluteFill} />}
        <Svg width={200} height={200} viewBox="0 0 100 100" style={styles.viewfinder}>
          <Path d={CORNERS} fill="none" stroke={TEXT_WHITE} strokeWidth={2.5} strokeLinecap="round" />
        </Svg>
        {store.isSending && <Spinner size="large" color={TEXT_WHITE} />}
      </View>
      <View style={styles.description}>
        <TextMedCentered role="alert" aria-live="polite" color={RED_ERROR} testID="scanAlert" style={styles.alert}>
          {store.alertError}
        </TextMedCentered>
        <TextMedCentered color={theme.text}>{t('ScanQRCode:scanDescription')}</TextMedCentered>
        <FloorAndCoinsRow coinsPerScan={store.coinsPerScan} />
      </View>
    </>
  );
});

/**
 * Access is changed in the system's settings, so the button leads there instead of asking again.
 */
function CameraNotAuthorized() {
  return (
    <EmptyState
      picture={camera}
      title={t('ScanQRCode:cameraNotAuthorized:title')}
      description={t('ScanQRCode:cameraNotAuthorized:description')}
      action={{ text: t('ScanQRCode:cameraNotAuthorized:button'), onPress: () => void links.openSettings() }}
      testID="cameraNotAuthorized"
    />
  );
}

/**
 * The alert keeps the height of one line, 19, even when empty, so that the instruction below does
 * not jump when an error appears.
 */
const styles = StyleSheet.create({
  preview: {
    width: '85%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: BLACK,
  },
  viewfinder: { position: 'absolute' },
  description: { gap: 10, paddingTop: 10, paddingHorizontal: 20 },
  alert: { minHeight: 19, fontSize: 15, lineHeight: 19 },
});
