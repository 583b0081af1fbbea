/*
 * Sends a typed gift code to the server and turns the answer into one of three states: a message
 * under the field, an error modal or a success popup. A call that throws ends in a toast instead
 * and leaves the code in the field for another try. When the answer was lost, the code and the
 * earlier balance are remembered, so that a retry refused as already used can be recognised as the
 * user's own gift. Activation goes through send, which keeps a double tap from activating twice.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { tidyCode } from '@/core/validation/tidyText';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { keepPurchaseResult } from '../purchase/afterPurchaseLogic';
import { giftCodeErrorCodes as codes, type Gift } from './contract';
import { convertErrorCodeToMessage } from './convertErrorCodeToMessage';

/** What the server says of a code whose gift was given to this user. It may say the same of another user's. */
const USED_BEFORE = new Set<number>([
  codes.ERROR_CODE_JOIN_APP_HAS_BEEN_USED_BEFORE,
  codes.ERROR_CODE_HAS_BEEN_USED_BEFORE,
  codes.ERROR_CODE_GIFT_HAS_BEEN_USED_BEFORE,
  codes.ERROR_CODE_REGISTRATION_ALREADY_USED,
]);

/** The typed gift code, and what came of it. */
export class StoreGiftCode {
  /**
   * Kept just as typed; it is tidied when it is sent and when it is compared.
   */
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

  /** The last code, if its answer was lost, and the coins that the user had before. */
  private unanswered: { giftCode: string; coins: number } | undefined = undefined;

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
    // A code of blanks tidies to an empty one and stops here, before any call.
    const giftCode = tidyCode(this.giftCode);
    if (!giftCode) {
      this.inputError = t('giftCode:giftCodeError.emptyCode');
      return;
    }

    const { segmentId } = this.rootStore.userInfoStore;
    const answer = await this.activate(giftCode);
    // Read only after the call, as activate still needs the record. If the call throws, this line
    // is not reached and the record stays for the next try.
    const firstTry = this.unanswered?.giftCode === giftCode ? this.unanswered : undefined;
    this.unanswered = undefined;
    if (answer.isSuccess) return this.accept(giftCode, answer.extra ?? {});

    // With 1250 coins before the lost answer and 1350 now, a used-before refusal counts as
    // success. The balance check comes last because it needs a call of its own.
    if (firstTry && USED_BEFORE.has(answer.errorCode) && (await this.hasMoreThan(firstTry.coins)))
      return this.accept(giftCode, {});
    this.setErrorText(convertErrorCodeToMessage({ ...answer, segmentId }));
  }

  private async activate(giftCode: string) {
    const { rootStore, unanswered } = this;
    // A retry of the same code keeps the first balance. Reading it anew after a second lost answer
    // could give 1350, gift included, and then 1350 > 1350 would fail.
    const coins = unanswered?.giftCode === giftCode ? unanswered.coins : rootStore.userInfoStore.coinsTotal;
    try {
      return await httpCall('screens/giftCode/activateGiftCode', { giftCode });
    } catch (error) {
      // Only a failure after which the server may have acted is remembered. The error is thrown on
      // so that send can show its toast.
      if (rootStore.changes.mayBeDone(error)) this.unanswered = { giftCode, coins };
      throw error;
    }
  }

  private async hasMoreThan(coins: number) {
    await refreshBalance(this.rootStore);
    return this.rootStore.userInfoStore.coinsTotal > coins;
  }

  private accept(giftCode: string, gift: Gift) {
    const { giftCodeType, coins, coinsTotal } = gift;
    this.gift = gift;
    // The user may have typed another code during the call; that one stays.
    if (tidyCode(this.giftCode) === giftCode) this.giftCode = '';
    keepPurchaseResult(this.rootStore, { coinsTotal });
    // Coins without a total leave the balance unknown, so it is fetched, without holding up the
    // popup. A total of 0 counts as missing here.
    if (coins && !coinsTotal) void refreshBalance(this.rootStore);
    SoundPlayer.PlayCoins(this.rootStore.userInfoStore.isSoundOff);
    sendAnalyticsEvent(analyticsEvents.GIFT_CODE_ACTIVATED, { giftCodeType, coins });
  }
}

export const [GiftCodeStoreProvider, useGiftCodeStore] = createStoreContext(
  (rootStore) => new StoreGiftCode(rootStore),
);
