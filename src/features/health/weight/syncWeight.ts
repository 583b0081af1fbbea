import { runInAction } from 'mobx';
import { appTypes, getAppType } from '@/core/appTypes';
import { getEnvironmentParameter } from '@/core/environment';
import { getNow, startOfWeek } from '@/core/format/dates';
import { LOG_LEVEL_WARN, logException, sendLog } from '@/core/logging/log';
import type { UploadSuccess } from '@/features/steps/sync/contract';
import { sendDataPointsToServer } from '@/features/steps/sync/sendDataPointsToServer';
import { NativeService } from '@/platform/nativeService';
import type { WeightPoint } from '@/platform/nativeService/types';
import { showChallengeSuccess } from '../challenge/challengeState';
import type { BmiRecord } from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';

/** The weighings since the scale last synced, or else this week's. A failed read gives none. */
async function getWeightDataPoints(store: HomeMerovaStore): Promise<WeightPoint[]> {
  if (getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT')) return [];
  store.isSyncingWeight = true;
  try {
    const from = store.rootStore.userInfoStore.lastSyncWithSmartScale || startOfWeek(getNow()).toMillis();
    const weightDataPointsRaw = await NativeService.getUserWeight(String(from), String(Date.now()));
    if (weightDataPointsRaw.length === 0) {
      sendLog({ message: 'syncweight logic issue', extra: { weightDataPointsRaw }, level: LOG_LEVEL_WARN });
    }
    return weightDataPointsRaw.filter(({ start }) => start > from);
  } catch (error) {
    logException(error, 'syncWeightLogic');
    return [];
  } finally {
    store.isSyncingWeight = false;
  }
}

function writeAnswer(store: HomeMerovaStore, answer: UploadSuccess, bmiBefore: BmiRecord): void {
  const user = store.rootStore.userInfoStore;
  if (answer.coinsTotal) user.setCoinsTotal(answer.coinsTotal);
  user.lastSyncWithMiScale = answer.lastMiScaleSync;
  user.lastSyncWithSmartScale = answer.lastSyncWithSmartScale;
  // A weight that the user has entered meanwhile is newer, and another day has figures of its own.
  if (store.bmi === bmiBefore && store.isShowingTodayData) {
    store.bmi = answer.bmi ?? store.bmi;
    store.calculatedScorePercentage = answer.calculatedScorePercentage || store.calculatedScorePercentage;
  }

  if (answer.isShowChallengeSuccessPopup) {
    showChallengeSuccess(store, answer);
  } else if (answer.isShowSuccessPopup) {
    store.gainCoinsDeltaBmi = answer.gainCoinsDelta ?? null;
    store.isShowGoalReachedPopupBmi = true;
  }
}

/** Uploads the weights that a smart scale wrote to the phone's health store. Never rejects. */
export async function syncWeight(store: HomeMerovaStore): Promise<void> {
  const user = store.rootStore.userInfoStore;
  if (store.isSyncingWeight || getAppType() !== appTypes.MEROVA || !user.isUserLoggedIn || user.isUnderage) return;
  try {
    const { bmi } = store;
    const answer = await sendDataPointsToServer({ weightDataPoints: await getWeightDataPoints(store) });
    if (answer?.isSuccess && !answer.isNotUpdatedDocument) runInAction(() => writeAnswer(store, answer, bmi));
  } catch (error) {
    logException(error, 'syncWeight');
  }
}
