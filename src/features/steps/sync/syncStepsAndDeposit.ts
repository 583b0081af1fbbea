/*
 * Syncs the steps of the Merova home and writes the outcome into its store. prepareUpload decides
 * whether there is anything to send, syncAndUpdateStoreSteps sends it and merges the answer's
 * figures, and syncStepsAndDeposit guards against a second run and records goals, score and
 * failure. The isSyncingSteps flag is the lock: it is set before the first wait and released
 * however the run ends.
 */
import { LOG_LEVEL_INFO, logException, sendLog } from '@/core/logging/log';
import { isAnswerLost } from '@/core/server/httpErrors';
import type { SyncAchievements } from './contract';
import { readStepsBuckets } from './readStepsBuckets';
import { sendDataPointsToServer } from './sendDataPointsToServer';
import type { StepsMeasurements } from './stepsMeasurements';
import { updateStoreWithTimestamps } from './updateStoreWithTimestamps';
import { UPLOAD_TIMESTAMPS } from './watchTimestamps';

const TAG = 'syncStepsAndDeposit';

function log(userId: number | undefined, message: string, extra: object): void {
  sendLog(`${message} in syncAndUpdateStoreSteps`, userId, { userId, ...extra }, LOG_LEVEL_INFO, false, TAG);
}

/** What to upload, or nothing when the phone has no news. A watch that reports to the server uploads no points. */
async function prepareUpload(store: StepsMeasurements) {
  const user = store.rootStore.userInfoStore;
  // An empty object still counts as an upload, so one request without points goes out and brings
  // the server's figures; undefined would end the sync.
  if (user.isGarmin) return {};

  const { syncStepsBucketParams, upload } = await readStepsBuckets(user, TAG);
  log(user.userId, 'resSync', { resSync: { syncStepsBucketParams, count: upload.dataPoints.length } });
  if (user.isFitbit) return {};

  updateStoreWithTimestamps(user, syncStepsBucketParams);
  store.sleepSyncDates = syncStepsBucketParams.sleepSyncDates;
  // Undefined ends the sync without a request, but the watch times and sleep dates above are
  // stored by then.
  return upload.dataPoints.length > 0 ? upload : undefined;
}

async function syncAndUpdateStoreSteps(store: StepsMeasurements): Promise<SyncAchievements | undefined> {
  const user = store.rootStore.userInfoStore;
  const upload = await prepareUpload(store);
  if (!upload) return undefined;

  const res = await sendDataPointsToServer(upload);
  log(user.userId, 'res after server', { res });
  if (!res?.isSuccess) return undefined;

  // A figure that the answer leaves out stays.
  const { steps } = store;
  // Because of `??`, a figure of 0 replaces the old one; only null and undefined keep it.
  store.steps = {
    ...steps,
    todayResult: res.todaySteps ?? steps?.todayResult,
    dailyGoal: res.dailyGoal ?? steps?.dailyGoal,
    weeklyGoal: res.weeklyGoal ?? steps?.weeklyGoal,
    weeklySteps: res.weeklySteps ?? steps?.weeklySteps,
  };
  for (const [name, field] of UPLOAD_TIMESTAMPS) user[field] = res[name] ?? user[field];
  return res;
}

/** The sync of the Merova home; it deposits nothing. Resolves to nothing when one is running already or it failed. */
export async function syncStepsAndDeposit(store: StepsMeasurements) {
  // No wait lies between this check and the assignment below, so two calls in a row cannot both
  // pass.
  if (store.isSyncingSteps) return undefined;
  store.isSyncingSteps = true;
  store.isStepsAnswerLost = false;
  try {
    const achieved = await syncAndUpdateStoreSteps(store);
    const { todayResult, dailyGoal } = store.steps ?? {};
    // With 3000 of 7500 steps the banner is turned on; with 7500 of 7500, or a missing or zero
    // figure, it is left as it was.
    if (todayResult && dailyGoal && todayResult < dailyGoal) store.bannerCurrentStepsFromSync = true;
    // A missing score, or one of 0, keeps the old score. The goals below are overwritten even with
    // undefined, so each is held only until the next completed sync.
    store.calculatedScorePercentage = achieved?.calculatedScorePercentage || store.calculatedScorePercentage;
    store.reachedWeekGoalFromSync = achieved?.lastWeekReachedGoal;
    store.reachedDayGoalFromSync = achieved?.lastDayReachedGoal;
    store.isShowRatingPopup = Boolean(achieved?.isShowRatingPopup);
    return { daysUpdatedFromSync: achieved?.daysUpdatedFromSync };
  } catch (error) {
    store.isStepsAnswerLost = isAnswerLost(error);
    logException(error, TAG);
    return undefined;
  } finally {
    store.isSyncingSteps = false;
  }
}
