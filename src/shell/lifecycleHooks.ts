import { getIsCorvenaOrg } from '@/core/appTypes';
import type { LifecycleHooks } from '@/core/lifecycle/hooks';
import { hydrateHome } from '@/features/home/store/homeRecord';
import { handleExternalNotificationOpened } from '@/features/messaging/notifications/handleExternalNotificationOpened';
import { getCurrentLocation } from '@/features/onboarding/location/checks';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';

/** The features' share in start-up and resume. */
export const lifecycleHooks: LifecycleHooks = {
  // One hook per line.
  refreshRunningGroup: ({ screens }) => screens.runningGroupStore?.getScreenData(),
  restoreHome: hydrateHome,
  getCurrentLocation,
  stopRaceService: ({ duringRaceStore }) => duringRaceStore.markServiceStopped(),
  openNotification: (rootStore, opened) => handleExternalNotificationOpened(opened, rootStore),
  syncStepsBuckets: syncStepsBucketsLogic,
  reloadHome: ({ screens, homeCorvenaOrgStore }) =>
    (getIsCorvenaOrg() ? homeCorvenaOrgStore : screens.storeHome).getScreenData(),
  isHomeStartingUp: ({ homeCorvenaOrgStore }) => homeCorvenaOrgStore.isStartupFetchingLogin,
  updateHomeScreenData: ({ screens }) => screens.storeHome.mountedHome?.onResume?.(),
  syncFitnessData: ({ userInfoStore: { userId, isGarmin } }, syncStepsBucketParams) =>
    syncFitnessData({ userId, isGarmin, syncStepsBucketParams }),
};
