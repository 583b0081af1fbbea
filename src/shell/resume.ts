import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import { peformOnAppResumeOrStartedChecks } from '@/core/lifecycle/deviceReport';
import { logException, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { getCurrentLocation } from '@/features/home/location/checks';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { RootStore } from './RootStore';

const isMerova = () => getAppType() === appTypes.MEROVA;

/** These two homes sync steps as part of their own load, and have no running groups. */
const hasOwnHomeLoad = () => isMerova() || getIsCorvenaOrg();

/** Starts a step that nobody waits for, so that its failure is logged and stops no other step. */
function start(name: string, step: () => unknown): void {
  const run = async () => step();
  run().catch((error: unknown) => logException(error, name));
}

function finishResume(rootStore: RootStore): void {
  peformOnAppResumeOrStartedChecks(rootStore);
  if (!hasOwnHomeLoad()) start('refreshRunningGroup', () => rootStore.screens.runningGroupStore?.getScreenData());
}

/** Syncs the steps, reloads the home and reads the position, in this order. Rejects at the first that fails. */
export async function onScreenLoadedLogic({
  rootStore,
  syncStepsBucketParams,
}: {
  rootStore: RootStore;
  syncStepsBucketParams: SyncStepsBucketParams;
}): Promise<void> {
  // Merova's reload uploads the steps itself, and only that upload's answer tells which goals they reached.
  if (!isMerova()) await syncFitnessData(rootStore.userInfoStore, syncStepsBucketParams);
  await rootStore.screens.storeHome.mountedHome?.reload(true);
  await getCurrentLocation(rootStore);
  finishResume(rootStore);
}

/** Refreshes what may have changed while the app was in the background. */
export async function onAppResumedLogic(rootStore: RootStore): Promise<void> {
  const { syncStepsBucketParams } = await httpCall('screens/home/getSyncStepsBucketParams');
  const isSyncV3 = syncStepsBucketParams?.featureFlags?.includes('isSyncV3');
  sendLog({ message: `onAppResumedLogic ${isSyncV3}` });
  if (syncStepsBucketParams && isSyncV3) return onScreenLoadedLogic({ rootStore, syncStepsBucketParams });

  // The home waits for this sync in place of one of its own.
  if (!hasOwnHomeLoad()) start('syncStepsBuckets', () => syncStepsBucketsLogic(rootStore, syncStepsBucketParams));
  start('updateHomeScreenData', () => rootStore.screens.storeHome.mountedHome?.onResume());
  sendAnalyticsEvent('app_opened');
  finishResume(rootStore);
}
