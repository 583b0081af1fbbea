import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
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
    () => this.setErrorText(t('giftCode:giftCodeError.default')),
  );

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

  private async activateGiftCode() {
    const giftCode = tidyText(this.giftCode);
    if (!giftCode) {
      this.inputError = t('giftCode:giftCodeError.emptyCode');
      return;
    }

    const { segmentId, isSoundOff } = this.rootStore.userInfoStore;
    const answer = await httpCall('screens/giftCode/activateGiftCode', { giftCode });
    if (!answer.isSuccess) return this.setErrorText(convertErrorCodeToMessage({ ...answer, segmentId }));

    const gift = answer.extra ?? {};
    const { giftCodeType, coins, coinsTotal } = gift;
    this.gift = gift;
    if (tidyText(this.giftCode) === giftCode) this.giftCode = '';
    keepPurchaseResult(this.rootStore, { coinsTotal });
    SoundPlayer.PlayCoins(isSoundOff);
    sendAnalyticsEvent(analyticsEvents.GIFT_CODE_ACTIVATED, { giftCodeType, coins });
  }
}

export const [GiftCodeStoreProvider, useGiftCodeStore] = createStoreContext(
  (rootStore) => new StoreGiftCode(rootStore),
);
