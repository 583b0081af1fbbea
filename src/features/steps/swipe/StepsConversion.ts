import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { wait } from '@/core/time';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { persistQuietly } from '@/core/user/persist';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { convertStepsConfig } from './convertStepsConfig';

const SWIPE_SOUND_DELAY_MS = 200;

interface Offer {
  stepsToConvert?: number;
  minStepsForConversion?: number;
  hideConvertComponentAfterXMillisec?: number;
}

/** The swipe that turns steps into coins on the Corvena home: offered, sliding, converted, and offered again. */
export class StepsConversion {
  stepsAvailableToConvert = 0;
  minStepsForConversion = 0;
  stepsConverted = 0;
  isTouchedConvert = false;
  private leastCoinsShown = 0;
  private hideConvertComponentAfterXMillisec = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** The coins of the last swipe with two decimals; nothing before one. */
  get coinsFromStepsConversion(): string | undefined {
    const { stepsPerCoin } = this.rootStore.userInfoStore;
    if (!this.stepsConverted || !stepsPerCoin) return undefined;
    return Math.max(this.stepsConverted / stepsPerCoin, this.leastCoinsShown).toFixed(2);
  }

  /** There are steps on offer, or a swipe whose coins are still on show. */
  get isShown(): boolean {
    return this.stepsAvailableToConvert > 0 || this.isTouchedConvert;
  }

  /** Takes the offer of a home load. Fewer steps than the minimum are not offered. */
  setStepsAvailableToConvertParams({ stepsToConvert = 0, minStepsForConversion = 0, ...offer }: Offer) {
    this.minStepsForConversion = minStepsForConversion;
    this.hideConvertComponentAfterXMillisec = offer.hideConvertComponentAfterXMillisec ?? 0;
    this.stepsAvailableToConvert =
      minStepsForConversion && stepsToConvert >= minStepsForConversion ? stepsToConvert : 0;
    if (this.stepsConverted && this.stepsAvailableToConvert) this.resetConvertStepsComponent();
  }

  /** Slides at once and deposits meanwhile. Resolves to whether coins were earned; if not, the user is told. */
  async convert(leastCoinsShown = 0): Promise<boolean> {
    if (this.isTouchedConvert) return false;
    this.leastCoinsShown = leastCoinsShown;
    this.isTouchedConvert = true;
    const steps = this.stepsAvailableToConvert;
    const { userId, segmentId, isSoundOff } = this.rootStore.userInfoStore;
    if (!isSoundOff) setTimeout(SoundPlayer.PlaySwipe, SWIPE_SOUND_DELAY_MS);
    sendAnalyticsEvent(analyticsEvents.EVENT_DEPOSIT, { userId, segmentId });

    const slide = wait(convertStepsConfig.SLIDE_MS);
    const [result] = await Promise.all([this.deposit(), slide]);
    if (result) this.convertStepsToCoins(steps || (result.totalSteps ?? 0), result.coinsTotal);
    else this.resetConvertStepsComponent();
    return Boolean(result);
  }

  resetConvertStepsComponent() {
    this.isTouchedConvert = false;
    this.stepsConverted = 0;
  }

  private convertStepsToCoins(steps: number, coinsTotal: number) {
    this.stepsConverted = steps;
    this.stepsAvailableToConvert = 0;
    const user = this.rootStore.userInfoStore;
    user.setCoinsTotal(coinsTotal);
    void persistQuietly(user);
    if (!this.hideConvertComponentAfterXMillisec) return;
    // When the timer fires, a later home load may have made a new offer, whose slide must not be cut short.
    setTimeout(() => this.stepsConverted && this.resetConvertStepsComponent(), this.hideConvertComponentAfterXMillisec);
  }

  private async deposit() {
    try {
      const result = await httpCall('screens/home/depositFitnessData/v2');
      if (!result.isSuccess) throw new RefusalError(undefined);
      return result;
    } catch (error) {
      logException(error, 'depositFitnessData');
      showFailureToast(error, 'home:deposit.failed', 'home:deposit.maybeDone');
      // The server holds other steps than the home offers.
      if (error instanceof RefusalError) void this.rootStore.sharedHomeCorvenaOrg.getScreenData();
      return undefined;
    }
  }
}
