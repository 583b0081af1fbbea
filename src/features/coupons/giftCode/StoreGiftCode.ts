import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { hideErrorToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { tidyText } from '@/core/validation/tidyText';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { keepPurchaseResult } from '../purchase/afterPurchaseLogic';
import type { Gift } from './contract';
import { convertErrorCodeToMessage } from './convertErrorCodeToMessage';

/** The typed gift code, and what came of it. */
export class StoreGiftCode {
  giftCode = '';
  /** Under the field. */
  inputError: string | null = null;
  /** In the error modal, which is open while it is set. */
  errorText: string | null = null;
  /** In the success popup, which is open while it is set. */
  gift: Gift | undefined = undefined;

  readonly send: OneAtATime<void> = new OneAtATime(
    'StoreGiftCode-activateGiftCode',
    () => stayHere(() => this.activateGiftCode()),
    (error) => showFailureToast(error, 'giftCode:giftCodeError.default', 'giftCode:giftCodeError.noAnswer'),
  );

  /** The code that was sent last, until its answer is there, and the coins that the user had before. */
  private sent: { giftCode: string; coins: number } | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, gift: observableRef }, { autoBind: true });
  }

  setGiftCode(text: string) {
    this.giftCode = text;
    this.inputError = null;
  }

  setErrorText(text: string | null) {
    this.errorText = text;
  }

  closePopup() {
    this.gift = undefined;
  }

  /** After a lost answer: a code that went through shows in the balance. Resolves to whether it did. */
  async findOut(): Promise<boolean> {
    const { sent, rootStore } = this;
    if (!sent) return false;
    await refreshBalance(rootStore);
    const coins = rootStore.userInfoStore.coinsTotal - sent.coins;
    if (this.sent !== sent || coins <= 0) return false;
    this.accept(sent.giftCode, { coins });
    return true;
  }

  private async activateGiftCode() {
    const giftCode = tidyText(this.giftCode);
    if (!giftCode) {
      this.inputError = t('giftCode:giftCodeError.emptyCode');
      return;
    }

    const { segmentId, coinsTotal } = this.rootStore.userInfoStore;
    const isSecondTry = this.sent?.giftCode === giftCode;
    if (!isSecondTry) this.sent = { giftCode, coins: coinsTotal };
    const answer = await httpCall('screens/giftCode/activateGiftCode', { giftCode });
    if (answer.isSuccess) return this.accept(giftCode, answer.extra ?? {});

    // The first try may have used the code up.
    if (isSecondTry && (await this.findOut())) return;
    this.sent = undefined;
    this.setErrorText(convertErrorCodeToMessage({ ...answer, segmentId }));
  }

  private accept(giftCode: string, gift: Gift) {
    const { giftCodeType, coins, coinsTotal } = gift;
    this.sent = undefined;
    this.gift = gift;
    // It may still say that no answer came.
    hideErrorToast();
    if (tidyText(this.giftCode) === giftCode) this.giftCode = '';
    keepPurchaseResult(this.rootStore, { coinsTotal });
    SoundPlayer.PlayCoins(this.rootStore.userInfoStore.isSoundOff);
    sendAnalyticsEvent(analyticsEvents.GIFT_CODE_ACTIVATED, { giftCodeType, coins });
  }
}

export const [GiftCodeStoreProvider, useGiftCodeStore] = createStoreContext(
  (rootStore) => new StoreGiftCode(rootStore),
);
