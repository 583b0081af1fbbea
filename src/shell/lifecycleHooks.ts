import { appTypes, getAppType } from '@/core/appTypes';
import type { LifecycleHooks } from '@/core/lifecycle/hooks';
import { getCurrentLocation } from '@/features/home/location/checks';
import { hydrateHome } from '@/features/home/store/homeRecord';
import { handleExternalNotificationOpened } from '@/features/messaging/notifications/handleExternalNotificationOpened';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';

/** The features' share in start-up and resume. */
export const lifecycleHooks: LifecycleHooks = {
  // One hook per line.
  refreshRunningGroup: ({ screens }) => screens.runningGroupStore?.getScreenData(),
  restoreHome: hydrateHome,
  getCurrentLocation,
  endSession: ({ duringRaceStore }) => duringRaceStore.abandon(),
  stopRaceService: ({ duringRaceStore }) => duringRaceStore.markServiceStopped(),
  openNotification: (rootStore, opened) => handleExternalNotificationOpened(opened, rootStore),
  syncStepsBuckets: syncStepsBucketsLogic,
  reloadHome: ({ screens }) => screens.storeHome.mountedHome?.reload(),
  isHomeStartingUp: ({ homeCorvenaOrgStore }) => homeCorvenaOrgStore.isStartupFetchingLogin,
  updateHomeScreenData: ({ screens }) => screens.storeHome.mountedHome?.onResume(),
  async syncFitnessData({ userInfoStore }, syncStepsBucketParams) {
    // Merova's reload uploads the steps itself, and only that upload's answer tells which goals they reached.
    if (getAppType() !== appTypes.MEROVA) await syncFitnessData(userInfoStore, syncStepsBucketParams);
  },
};
