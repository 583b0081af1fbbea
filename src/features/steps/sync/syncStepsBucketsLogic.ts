import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { SharedHome } from '@/core/sharedHome';
import type { RootStore } from '@/shell/RootStore';
import type { HomeSteps } from './contract';
import { readStepsBuckets } from './readStepsBuckets';
import { sendDataPointsToServer } from './sendDataPointsToServer';
import { updateStoreWithTimestamps } from './updateStoreWithTimestamps';

const TAG = 'syncStepsBucketsLogic';

const runningSyncs = new WeakMap<SharedHome, Promise<void>>();

function showSteps(sharedHome: SharedHome, steps: HomeSteps): void {
  sharedHome.setAvailableStepsForDeposit(steps.availableStepsForDeposit);
  sharedHome.setDailySteps(steps.userTodaySteps);
  sharedHome.checkShouldShowEncourageStepsPopup(steps.encourageStepsPopupsParams);
}

/** Has the server fetch a Garmin user's steps. */
async function syncStepsBucketsForGarmin({ userInfoStore }: RootStore): Promise<HomeSteps> {
  const answer = await httpCall('screens/home/syncStepsBucketsForGarmin');
  userInfoStore.lastSyncWithGarmin = answer.lastSyncWithGarminTimestamp;
  return answer;
}

async function syncStepsBucketsOfPhone({ userInfoStore }: RootStore): Promise<HomeSteps> {
  const { syncStepsBucketParams, upload } = await readStepsBuckets(userInfoStore, TAG);
  updateStoreWithTimestamps(userInfoStore, syncStepsBucketParams);
  const answer = await sendDataPointsToServer(upload);
  if (!answer?.isSuccess) throw new Error('The server refused the steps.');
  return answer;
}

async function syncAndShow(rootStore: RootStore): Promise<void> {
  const sync = rootStore.userInfoStore.isGarmin ? syncStepsBucketsForGarmin : syncStepsBucketsOfPhone;
  // A repeated sync only sends what is new, and brings the figures after a deposit that overtook the first.
  showSteps(rootStore.sharedHome, await rootStore.changes.ask(() => sync(rootStore)));
  rootStore.changes.note();
}

/**
 * Brings the user's steps to the server and its figures to the home. A call made while a sync runs waits for that one.
 * Never rejects.
 */
export function syncStepsBucketsLogic(rootStore: RootStore): Promise<void> {
  const { sharedHome } = rootStore;
  const running = runningSyncs.get(sharedHome);
  if (running) return running;

  sharedHome.isSyncingStepsBuckets = true;
  const run = syncAndShow(rootStore)
    .catch((error: unknown) => logException(error, TAG))
    .finally(() => {
      runningSyncs.delete(sharedHome);
      sharedHome.isSyncingStepsBuckets = false;
    });
  runningSyncs.set(sharedHome, run);
  return run;
}
