/*
 * Loads the user's floors and coins, and decides on a press whether the scanner opens or the limit
 * popup shows. Each successful load stamps loadedAt, and isCountOld compares that stamp with
 * today, so that a count from yesterday is not passed on.
 */
import { makeAutoObservable } from 'mobx';
import { isToday } from '@/core/format/dates';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { sendScanEvent } from './sendScanEvent';

/** The user's floors and coins so far, and the way to the scanner. */
export class StoreScanAndEarn {
  /** The popup that says that today's scans are used up. */
  isShowModalQRScan = false;

  readonly load = new Load(
    'StoreScanAndEarn-getScreenData',
    () => httpCall('screens/scanAndEarn/getUserScansData').then(extraOf),
    () => (this.loadedAt = Date.now()),
  );

  /**
   * 0 lies in 1970, so before the first load the count is old.
   */
  private loadedAt = 0;

  readonly startScan = new OneAtATime('StoreScanAndEarn-isCanScanCodeQR', () => this.openScanner());

  /**
   * autoBind lets closePopup be handed over as a bare callback.
   */
  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** After midnight the refresh may have failed, or be under way. */
  isCountOld(): boolean {
    return !isToday(this.loadedAt);
  }

  closePopup() {
    this.isShowModalQRScan = false;
  }

  private async openScanner() {
    const user = this.rootStore.userInfoStore;
    sendScanEvent('SCAN_QR_CODE_BUTTON_CLICK', user);
    // Taken before the wait: if the user leaves during the request, neither the scanner nor the
    // popup may appear on another screen.
    const isStillHere = rememberScreen();
    const { isCanScanCodeQR } = await httpCall('screens/scanAndEarn/isCanScanCodeQR');
    if (!isStillHere()) return;
    this.isShowModalQRScan = !isCanScanCodeQR;
    // A count of 5 from yesterday goes to the scanner as 0.
    const userScansToday = this.isCountOld() ? 0 : this.load.data?.numberOfValidScansFromStartOfDay;
    if (isCanScanCodeQR) navigate(routes.SCAN_QR_CODE, { userScansToday });
    else sendScanEvent('QR_SCAN_MODAL_LIMIT_REACHED', user);
  }
}

export const [StoreScanAndEarnProvider, useScanAndEarnStore] = createStoreContext(
  (rootStore) => new StoreScanAndEarn(rootStore),
);
