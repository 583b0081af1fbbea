/*
 * Takes the texts the camera reads, drops those that come too soon after the last one taken, and
 * sends the others to the server. `onCodeSeen` is the throttled way in, and `scanCode` does the
 * work: it starts the count again on a new day, checks the daily limit, makes the call and hands
 * the answer to `accept` or `reject`. A call that throws is checked against the server's own count
 * before it is shown as a failure. The balance is loaded again only after `dispose`, so the owner
 * has to call that on leaving.
 */
import { makeAutoObservable } from 'mobx';
import { isToday } from '@/core/format/dates';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { RootStore } from '@/shell/RootStore';
import { scanErrorCodes } from './contract';
import type { ScanPopup } from './ModalQRScan';
import { sendScanEvent } from './sendScanEvent';

/** The camera reports a code many times a second for as long as it sees it. */
const DEAF_AFTER_READ_MS = 5000;

/**
 * A code without an entry gives undefined here, which `reject` turns into a toast.
 */
const ERROR_TEXTS: Record<number, TextKey> = {
  [scanErrorCodes.ERROR_NOT_VALID_QR_CODE]: 'ScanQRCode:scanAlert:errorNotValidQrCode',
  [scanErrorCodes.ERROR_MIN_TIME_BETWEEN_SCAN_SAME_CODE]: 'ScanQRCode:scanAlert:errorMinTimeBetweenScanSameCode',
  [scanErrorCodes.ERROR_MIN_TIME_BETWEEN_SCAN_DIFF_CODES]: 'ScanQRCode:scanAlert:errorMinTimeBetweenScanDiffCodes',
};

/** Sends the codes that the camera reads, and counts today's accepted ones up to the daily maximum. */
export class StoreScanQRCode {
  /** The line under the camera. */
  alertError = '';
  popup: ScanPopup | undefined = undefined;
  /** Codes on their way to the server. */
  private codesUnderWay = 0;
  /** When `userScansToday` was last true: the scanner may stay open until the next day. */
  private countedAt = Date.now();
  /**
   * In epoch milliseconds. Zero lets the very first read through.
   */
  private deafUntil = 0;
  /**
   * Set by an accepted scan and by one whose outcome stayed unknown, and not set back.
   */
  private mayHaveEarned = false;
  private hasLeft = false;

  constructor(
    readonly rootStore: RootStore,
    public userScansToday = 0,
  ) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /**
   * `hasLeft` has to be set first, since `bringBalance` does nothing without it. A scan still
   * under way at this moment calls `bringBalance` again when it ends.
   */
  dispose() {
    this.hasLeft = true;
    this.bringBalance();
  }

  get QRCodeFeatures() {
    return this.rootStore.userInfoStore.activeSegmentFeatures?.QRCode;
  }

  get coinsPerScan(): number {
    return this.QRCodeFeatures?.coinsPerScan ?? 0;
  }

  get userCoinsToday(): number {
    return this.userScansToday * this.coinsPerScan;
  }

  /**
   * A counter and not a flag: a slow call can still be open when the next code is taken five
   * seconds later.
   */
  get isSending(): boolean {
    return this.codesUnderWay > 0;
  }

  /**
   * Without a configured maximum the limit is Infinity and is not reached. A maximum of 0 is kept
   * by `??` and blocks at once.
   */
  private get isAtDailyLimit(): boolean {
    return this.userScansToday >= (this.QRCodeFeatures?.maxScanPerDay ?? Infinity);
  }

  onCodeSeen(text: string) {
    if (Date.now() < this.deafUntil) return;
    // The pause runs from the read and not from the answer, and a refused code starts it too.
    this.deafUntil = Date.now() + DEAF_AFTER_READ_MS;
    void this.scanCode(text);
  }

  async scanCode(QRCode: string) {
    this.alertError = '';
    // Has to come before `countedAt` is renewed, or yesterday's count would pass for today's and
    // could block the first scan.
    if (!isToday(this.countedAt)) this.userScansToday = 0;
    this.countedAt = Date.now();
    if (this.isAtDailyLimit) {
      this.closePopup();
      this.alertError = t('ScanQRCode:scanLimitReachedAlertError');
      return;
    }
    this.codesUnderWay += 1;
    try {
      const { segmentId } = this.rootStore.userInfoStore;
      const answer = await httpCall('screens/scanQRCode/scanQRCode', {
        segmentId,
        QRCode,
        QRCodeFeatures: this.QRCodeFeatures,
      });
      if (answer.isSuccess) this.accept();
      else this.reject(answer.errorCode);
    } catch (error) {
      logException(error, 'scanCode scanQRCode');
      // The return still passes through `finally`, so `codesUnderWay` goes down on this path too.
      if (await this.isCounted(error)) return this.accept();
      showFailureToast(error);
      // The server may have credited this scan, so the balance is worth loading even though the
      // user saw a failure.
      this.mayHaveEarned = true;
      this.bringBalance();
    } finally {
      this.codesUnderWay -= 1;
    }
  }

  finishDay() {
    this.popup = 'DAY_SUCCESS';
  }

  closePopup() {
    this.popup = undefined;
  }

  /** Whether the scan has arrived, and only its answer was lost. */
  private async isCounted(error: unknown): Promise<boolean> {
    if (!this.rootStore.changes.mayBeDone(error)) return false;
    const answer = await httpCall('screens/scanAndEarn/getUserScansData').catch(() => undefined);
    // With 2 scans counted here, a server count of 3 means that the scan arrived. If this second
    // call fails, the scan is taken as not counted.
    return !!answer?.isSuccess && answer.extra.numberOfValidScansFromStartOfDay > this.userScansToday;
  }

  /** The server credits the coins, and only the home's load tells the new balance. */
  private bringBalance() {
    if (this.hasLeft && this.mayHaveEarned) void this.rootStore.sharedHome.getScreenData();
  }

  private accept() {
    this.mayHaveEarned = true;
    this.bringBalance();
    if (this.hasLeft) return;
    // Has to come before the limit is read: with a maximum of 3 and 2 scans counted, this one
    // makes 3 and the popup becomes DAY_SUCCESS.
    this.userScansToday += 1;
    this.popup = this.isAtDailyLimit ? 'DAY_SUCCESS' : 'IN_PROGRESS_SUCCESS';
    sendScanEvent(`QR_SCAN_MODAL_${this.popup}`, this.rootStore.userInfoStore);
  }

  private reject(errorCode: number | undefined) {
    const key = errorCode && ERROR_TEXTS[errorCode];
    // A missing code and a code of 0 both end here.
    if (!errorCode) this.popup = 'SCAN_FAILED';
    else if (key) this.alertError = t(key);
    else showFailureToast(new RefusalError(errorCode));
  }
}

/**
 * A missing or non-numeric count starts the store at 0.
 */
export const [ScanQRCodeStoreProvider, useScanQrCodeStore] = createStoreContext(
  (rootStore, { userScansToday }: { userScansToday?: number }) =>
    new StoreScanQRCode(rootStore, Number(userScansToday) || 0),
);
