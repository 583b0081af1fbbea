import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { StoreHome } from '@/features/home/store/StoreHome';
import type { RootStore } from '@/shell/RootStore';
import type { HomeSteps } from './contract';
import { readStepsBuckets } from './readStepsBuckets';
import { sendDataPointsToServer } from './sendDataPointsToServer';
import { updateStoreWithTimestamps } from './updateStoreWithTimestamps';

const TAG = 'syncStepsBucketsLogic';

const runningSyncs = new WeakMap<StoreHome, Promise<void>>();

function showSteps(storeHome: StoreHome, steps: HomeSteps): void {
  storeHome.setAvailableStepsForDeposit(steps.availableStepsForDeposit);
  storeHome.setDailySteps(steps.userTodaySteps);
  storeHome.checkShouldShowEncourageStepsPopup(steps.encourageStepsPopupsParams);
}

/** Has the server fetch a Garmin user's steps, and shows them on the home. */
async function syncStepsBucketsForGarmin({ userInfoStore, screens }: RootStore): Promise<void> {
  const answer = await httpCall('screens/home/syncStepsBucketsForGarmin');
  showSteps(screens.storeHome, answer);
  userInfoStore.lastSyncWithGarmin = answer.lastSyncWithGarminTimestamp;
}

async function syncStepsBucketsOfPhone({ userInfoStore, screens }: RootStore): Promise<void> {
  const { syncStepsBucketParams, upload } = await readStepsBuckets(userInfoStore, TAG);
  updateStoreWithTimestamps(userInfoStore, syncStepsBucketParams);
  const answer = await sendDataPointsToServer(upload);
  if (!answer?.isSuccess) throw new Error('The server refused the steps.');
  showSteps(screens.storeHome, answer);
}

/**
 * Brings the user's steps to the server and its figures to the home. A call made while a sync runs waits for that one.
 * Never rejects.
 */
export function syncStepsBucketsLogic(rootStore: RootStore): Promise<void> {
  const { storeHome } = rootStore.screens;
  const running = runningSyncs.get(storeHome);
  if (running) return running;

  storeHome.isSyncingStepsBuckets = true;
  const sync = rootStore.userInfoStore.isGarmin ? syncStepsBucketsForGarmin : syncStepsBucketsOfPhone;
  const run = sync(rootStore)
    .catch((error: unknown) => logException(error, TAG))
    .finally(() => {
      runningSyncs.delete(storeHome);
      storeHome.isSyncingStepsBuckets = false;
    });
  runningSyncs.set(storeHome, run);
  return run;
}
