import { runInAction } from 'mobx';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { RefusalError } from '@/core/server/refusal';
import { showToast } from '@/core/toast/showToast';
import { cardSteps } from '../cards/cardTables';
import { rewardChallenge } from '../challenge/challengeState';
import type { MeasurementRewards } from '../contract';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** How one measurement is saved. */
export interface MeasurementUpdate<Extra, Args extends unknown[] = []> {
  /** Names it in the log. */
  tag: string;
  /** Updates that share a flag keep each other out. */
  busyFlag: 'isSending' | 'isFetchingWaterCups' | 'isSendingMeal' | 'isSendingMealFeedback';
  /** For a card with an error line. Without one, a refusal is logged. */
  errors?: {
    field: 'sleepInputError' | 'userWeightInputError' | 'intenseActivityInputError';
    ofInput(store: HomeMerovaStore): string | undefined;
    ofCode(errorCode: number): string | null;
  };
  /** Rejects with the server's refusal. */
  send(store: HomeMerovaStore, ...args: Args): Promise<Extra & MeasurementRewards>;
  /** Writes the day's new record. Throws, before it writes, on an answer without one. */
  write(store: HomeMerovaStore, extra: Extra, ...args: Args): void;
  coinsField?: 'gainCoinsDeltaSleep' | 'gainCoinsDeltaWater' | 'gainCoinsDeltaBmi' | 'gainCoinsDeltaNutrition';
  /** Raises the goal's popup, unless a won challenge takes its place. */
  celebrate?(store: HomeMerovaStore, extra: Extra): void;
}

/** Checks a measurement, sends it and hands out its rewards. Never rejects; resolves to whether it was saved. */
export async function sendMeasurement<Extra, Args extends unknown[]>(
  store: HomeMerovaStore,
  update: MeasurementUpdate<Extra, Args>,
  ...args: Args
): Promise<boolean> {
  const { busyFlag, errors } = update;
  if (store[busyFlag] || !checkDayGoesOn(store)) return false;
  if (errors) {
    store[errors.field] = errors.ofInput(store) ?? null;
    if (store[errors.field]) return false;
  }

  const day = store.periodStart;
  store[busyFlag] = true;
  try {
    const extra = await update.send(store, ...args);
    runInAction(() => {
      // The user may have paged on meanwhile: the rewards are still theirs, but the figures are another day's.
      if (store.periodStart === day) {
        update.write(store, extra, ...args);
        store.calculatedScorePercentage = extra.calculatedScorePercentage ?? store.calculatedScorePercentage;
      }
      if (extra.coinsTotal) store.rootStore.userInfoStore.setCoinsTotal(extra.coinsTotal);
      if (extra.isShowChallengeSuccessPopup) return;
      if (update.coinsField) store[update.coinsField] = extra.gainCoinsDelta ?? null;
      update.celebrate?.(store, extra);
    });
    if (extra.isShowChallengeSuccessPopup) await rewardChallenge(store, extra.challengeData);
    return true;
  } catch (error) {
    if (errors && error instanceof RefusalError) store[errors.field] = errors.ofCode(Number(error.errorCode));
    else logException(error, update.tag);
    return false;
  } finally {
    store[busyFlag] = false;
  }
}

/** A day that has ended takes no more entries, which the server would book on the new one: the home moves on to that. */
export function checkDayGoesOn(store: HomeMerovaStore): boolean {
  if (!store.pager.hasDayEnded) return true;
  store.resetCardInput();
  if (!store.loader.load.isFetching) void store.getScreenData();
  return false;
}

/** Sleep, water, weight and activity can be changed for today only. On another day this tells the user so. */
export function checkIsToday(store: HomeMerovaStore): boolean {
  if (!checkDayGoesOn(store)) return false;
  if (!store.isShowingTodayData) showToast(t('HomeMerova:toast.OldDataUpdateRestricted'));
  return store.isShowingTodayData;
}

/** Turns the open card to the step on which a measurement is entered. */
export function beginEntry(store: HomeMerovaStore): void {
  if (checkIsToday(store)) store.cardStepToShow = cardSteps.STEP_TWO;
}
