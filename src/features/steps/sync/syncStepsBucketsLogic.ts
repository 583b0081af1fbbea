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

/** Has the server fetch a Garmin user's steps, and shows them on the home. */
async function syncStepsBucketsForGarmin({ userInfoStore, sharedHome }: RootStore): Promise<void> {
  const answer = await httpCall('screens/home/syncStepsBucketsForGarmin');
  showSteps(sharedHome, answer);
  userInfoStore.lastSyncWithGarmin = answer.lastSyncWithGarminTimestamp;
}

async function syncStepsBucketsOfPhone({ userInfoStore, sharedHome }: RootStore): Promise<void> {
  const { syncStepsBucketParams, upload } = await readStepsBuckets(userInfoStore, TAG);
  updateStoreWithTimestamps(userInfoStore, syncStepsBucketParams);
  const answer = await sendDataPointsToServer(upload);
  if (!answer?.isSuccess) throw new Error('The server refused the steps.');
  showSteps(sharedHome, answer);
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
  const sync = rootStore.userInfoStore.isGarmin ? syncStepsBucketsForGarmin : syncStepsBucketsOfPhone;
  const run = sync(rootStore)
    .catch((error: unknown) => logException(error, TAG))
    .finally(() => {
      runningSyncs.delete(sharedHome);
      sharedHome.isSyncingStepsBuckets = false;
    });
  runningSyncs.set(sharedHome, run);
  return run;
}
