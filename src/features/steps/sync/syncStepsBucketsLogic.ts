import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { SharedHome } from '@/core/sharedHome';
import type { RootStore } from '@/shell/RootStore';
import type { HomeSteps, SyncAchievements, UploadSuccess } from './contract';
import { readStepsBuckets } from './readStepsBuckets';
import { sendDataPointsToServer } from './sendDataPointsToServer';
import { updateStoreWithTimestamps } from './updateStoreWithTimestamps';

const TAG = 'syncStepsBucketsLogic';

type SyncAnswer = HomeSteps & SyncAchievements & Partial<Pick<UploadSuccess, 'todaySteps'>>;

const runningSyncs = new WeakMap<SharedHome, Promise<boolean>>();

/** A figure that the answer leaves out stays. */
function showSteps(sharedHome: SharedHome, steps: SyncAnswer): void {
  const { availableStepsForDeposit, todaySteps, userTodaySteps = todaySteps, encourageStepsPopupsParams } = steps;
  if (availableStepsForDeposit !== undefined) sharedHome.setAvailableStepsForDeposit(availableStepsForDeposit);
  if (userTodaySteps !== undefined) sharedHome.setDailySteps(userTodaySteps);
  sharedHome.checkShouldShowEncourageStepsPopup(encourageStepsPopupsParams);
}

/** Has the server fetch a Garmin user's steps. */
async function syncStepsBucketsForGarmin({ userInfoStore }: RootStore): Promise<SyncAnswer> {
  const answer = await httpCall('screens/home/syncStepsBucketsForGarmin');
  userInfoStore.lastSyncWithGarmin = answer.lastSyncWithGarminTimestamp ?? userInfoStore.lastSyncWithGarmin;
  return answer;
}

async function syncStepsBucketsOfPhone(
  { userInfoStore }: RootStore,
  knownParams?: SyncStepsBucketParams,
): Promise<SyncAnswer> {
  const { syncStepsBucketParams, upload } = await readStepsBuckets(userInfoStore, TAG, knownParams);
  updateStoreWithTimestamps(userInfoStore, syncStepsBucketParams);
  const answer = await sendDataPointsToServer(upload);
  if (!answer?.isSuccess) throw new Error('The server refused the steps.');
  return answer;
}

async function syncAndShow(rootStore: RootStore, knownParams?: SyncStepsBucketParams): Promise<boolean> {
  const sync = rootStore.userInfoStore.isGarmin ? syncStepsBucketsForGarmin : syncStepsBucketsOfPhone;
  let isGoalReached = false;
  let params = knownParams;
  // A repeated sync only sends what is new, and brings the figures after a deposit that overtook the first.
  const steps = await rootStore.changes.ask(async () => {
    const attempt = sync(rootStore, params);
    params = undefined;
    const answer = await attempt;
    isGoalReached ||= Boolean(answer.lastDayReachedGoal ?? answer.lastWeekReachedGoal);
    return answer;
  });
  showSteps(rootStore.sharedHome, steps);
  rootStore.changes.note();
  return isGoalReached || steps.availableStepsForDeposit === undefined;
}

/**
 * Brings the user's steps to the server and its figures to the home. A call made while a sync runs waits for that one.
 * The parameters are fetched when the caller has none. Never rejects; resolves to whether a load of the home is due: only that
 * brings the coins of a goal that the steps reached, and the steps for a deposit where the answer leaves them out.
 */
export function syncStepsBucketsLogic(rootStore: RootStore, knownParams?: SyncStepsBucketParams): Promise<boolean> {
  const { sharedHome } = rootStore;
  const running = runningSyncs.get(sharedHome);
  if (running) return running;

  sharedHome.isSyncingStepsBuckets = true;
  const run = syncAndShow(rootStore, knownParams)
    .catch((error: unknown) => {
      logException(error, TAG);
      return false;
    })
    .finally(() => {
      runningSyncs.delete(sharedHome);
      sharedHome.isSyncingStepsBuckets = false;
    });
  runningSyncs.set(sharedHome, run);
  return run;
}
