/*
 * Puts the camera and the popups of scanning under one store, which starts from the count of
 * today's scans in the route's params. ScanQR feeds codes into that store, and ScanPopup shows
 * whatever popup the store sets in answer. The camera part is drawn just for native versions that
 * pass the qrScanner gate.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { Popups } from '@/ui/overlay/Popups';
import { ModalQRScan } from './ModalQRScan';
import { ScanTopBar } from './pieces';
import { ScanQR } from './ScanQR';
import { ScanQRCodeStoreProvider, useScanQrCodeStore } from './StoreScanQRCode';

/** Reads scan-and-earn codes with the camera. */
export function ScreenScanQRCode({ params }: ScreenProps<'SCAN_QR_CODE'>) {
  return (
    <ScanQRCodeStoreProvider userScansToday={params.userScansToday}>
      <ScreenRoot>
        <ScanTopBar />
        <ScreenRootScroll contentContainerStyle={styles.page}>
          {isCurrentVersionBiggerThan(nativeVersionGates.qrScanner) && <ScanQR />}
        </ScreenRootScroll>
        <Popups>
          <ScanPopup />
        </Popups>
      </ScreenRoot>
    </ScanQRCodeStoreProvider>
  );
}

const ScanPopup = observer(function ScanPopup() {
  const store = useScanQrCodeStore();
  if (!store.popup) return null;
  // While the day goes on, closing leaves the user at the camera for the next floor; the coins
  // shown are those of one scan.
  if (store.popup !== 'DAY_SUCCESS') {
    return (
      <ModalQRScan
        popup={store.popup}
        coins={store.coinsPerScan}
        onClose={store.closePopup}
        onFinish={store.finishDay}
      />
    );
  }
  // After the day's last scan there is nothing left to scan, so closing also leaves the screen.
  const leave = () => {
    store.closePopup();
    goBack();
  };
  return <ModalQRScan popup={store.popup} coins={store.userCoinsToday} onClose={leave} />;
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 10, paddingBottom: 16 },
});
