import { runInAction } from 'mobx';
import { startOf } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { toHundredths } from '@/core/math';
import { RefusalError } from '@/core/server/refusal';
import { noteTry } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { hideErrorToast, showToast } from '@/core/toast/showToast';
import { getLastTouch, guardAnswers, isRepeated } from '@/navigation/secondTap';
import { cardSteps } from '../cards/cardTables';
import { rewardChallenge } from '../challenge/challengeState';
import type { MeasurementRewards } from '../contract';
import type { DaySummary } from '../records';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** How one measurement is saved. */
export interface MeasurementUpdate<Extra, Args extends unknown[] = []> {
  /** Names it in the log. */
  tag: string;
  /** Updates that share a flag keep each other out. */
  busyFlag: 'isSending' | 'isFetchingWaterCups' | 'isSendingMeal' | 'isSendingMealFeedback';
  /** For a card with an error line. Without one, a toast tells of a refusal. */
  errors?: {
    field: 'sleepInputError' | 'userWeightInputError' | 'intenseActivityInputError';
    ofInput(store: HomeMerovaStore): string | undefined;
    ofCode(errorCode: number): string | null;
  };
  /** Rejects with the server's refusal. */
  send(store: HomeMerovaStore, ...args: Args): Promise<Extra & MeasurementRewards>;
  /** Writes the day's new record. Throws, before it writes, on an answer without one. */
  write(store: HomeMerovaStore, extra: Extra, ...args: Args): void;
  /** After a lost answer: the new record, if the day's figures have the measurement. Its `goalFlag` may rule the goal out. */
  findSaved(day: DaySummary, store: HomeMerovaStore, ...args: Args): (Extra & MeasurementRewards) | undefined;
  coinsField?: 'gainCoinsDeltaSleep' | 'gainCoinsDeltaWater' | 'gainCoinsDeltaBmi' | 'gainCoinsDeltaNutrition';
  /** The answer's field that raises the popup of a goal that pays. */
  goalFlag?: string & keyof Extra;
  /** Raises the goal's popup, unless a won challenge takes its place. */
  celebrate?(store: HomeMerovaStore, extra: Extra): void;
}

/** For what can be sent again without harm, even if it arrived the first time. */
export const tellToRepeat = (error: unknown) => showFailureToast(error, undefined, 'Common:failed.noAnswer');

/** The day's figures do not say what a goal has paid. The balance does. */
async function countCoins({ loader, rootStore: { userInfoStore } }: HomeMerovaStore, coinsBefore: number) {
  await loader.catchUp();
  return Math.max(toHundredths((userInfoStore.coinsTotal ?? 0) - coinsBefore), 0);
}

/** After a lost answer the day's figures tell whether the measurement was saved. It is only sent again if it was not. */
async function sendOnce<Extra, Args extends unknown[]>(
  store: HomeMerovaStore,
  update: MeasurementUpdate<Extra, Args>,
  args: Args,
): Promise<Extra & MeasurementRewards> {
  const { startOfPeriodDaily: day = startOf('day'), unansweredUpdate: earlier } = store;
  const isSecondTry = earlier?.tag === update.tag;
  const coinsBefore = isSecondTry ? earlier.coinsBefore : (store.rootStore.userInfoStore.coinsTotal ?? 0);
  async function findSaved() {
    const saved = update.findSaved(await store.pager.fetchDay(day), store, ...args);
    if (!saved) return undefined;
    const gainCoinsDelta = await countCoins(store, coinsBefore);
    const { goalFlag } = update;
    // The coins may be for something else.
    const isGoalPaid = gainCoinsDelta > 0 && goalFlag && saved[goalFlag] !== false;
    return { ...saved, gainCoinsDelta, ...(goalFlag && { [goalFlag]: isGoalPaid }) };
  }

  const saved = isSecondTry ? await findSaved() : undefined;
  if (saved) return saved;
  try {
    return await update.send(store, ...args);
  } catch (error) {
    if (!store.rootStore.changes.mayBeDone(error)) throw error;
    store.unansweredUpdate = { tag: update.tag, coinsBefore };
    const found = await findSaved().catch(() => undefined);
    if (!found) throw error;
    return found;
  }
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
    if (store[errors.field]) {
      noteTry();
      return false;
    }
  }

  const day = store.periodStart;
  const touch = getLastTouch();
  hideErrorToast();
  store[busyFlag] = true;
  try {
    const extra = await sendOnce(store, update, args);
    runInAction(() => {
      store.unansweredUpdate = undefined;
      // The user may have paged on meanwhile: the rewards are still theirs, but the figures are another day's.
      if (store.periodStart === day) {
        // What the card shows next may have a button where its "Save" stood. Glasses and portions are added by quick taps.
        const hasSaveButton = busyFlag === 'isSending' || busyFlag === 'isSendingMeal';
        if (hasSaveButton && (touch === getLastTouch() || isRepeated(touch))) guardAnswers();
        update.write(store, extra, ...args);
        store.calculatedScorePercentage = extra.calculatedScorePercentage ?? store.calculatedScorePercentage;
      }
      if (extra.coinsTotal) store.rootStore.userInfoStore.setCoinsTotal(extra.coinsTotal);
      if (extra.isShowChallengeSuccessPopup) return;
      if (update.coinsField) store[update.coinsField] = extra.gainCoinsDelta ?? null;
      update.celebrate?.(store, extra);
    });
    // The home brings the balance where the answer names only the coins.
    if (extra.gainCoinsDelta && !extra.coinsTotal) void store.loader.catchUp();
    if (extra.isShowChallengeSuccessPopup) await rewardChallenge(store, extra.challengeData);
    return true;
  } catch (error) {
    const errorText = errors && error instanceof RefusalError && errors.ofCode(Number(error.errorCode));
    if (errorText) {
      store[errors.field] = errorText;
    } else {
      logException(error, update.tag);
      tellToRepeat(error);
    }
    return false;
  } finally {
    store[busyFlag] = false;
  }
}

/** A day that has ended takes no more entries, which the server would book on the new one: the home moves on to that. */
export function checkDayGoesOn(store: HomeMerovaStore): boolean {
  if (!store.pager.hasDayEnded) return true;
  if (!store.loader.load.isFetching) void moveOn(store);
  return false;
}

async function moveOn(store: HomeMerovaStore): Promise<void> {
  await store.getScreenData();
  const { error } = store.loader.load;
  if (error) showFailureToast(error);
}

/** Sleep, water, weight and activity can be changed for today only. On another day this tells the user so. */
export function checkIsToday(store: HomeMerovaStore): boolean {
  if (!checkDayGoesOn(store)) return false;
  if (!store.isShowingTodayData) showToast(t('HomeMerova:toast.OldDataUpdateRestricted'));
  return store.isShowingTodayData;
}

/** Turns the open card to the step on which a measurement is entered. */
export function beginEntry(store: HomeMerovaStore): void {
  if (!checkIsToday(store)) return;
  // Where its button stood, the next step has a choice or a link.
  guardAnswers();
  store.cardStepToShow = cardSteps.STEP_TWO;
}
