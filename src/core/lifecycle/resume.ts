import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { logException, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { RootStore } from '@/shell/RootStore';
import type { SyncStepsBucketParams } from './contract';
import { peformOnAppResumeOrStartedChecks } from './deviceReport';

/** These two homes sync steps as part of their own load, and have no running groups. */
const hasOwnHomeLoad = () => getAppType() === appTypes.MEROVA || getIsCorvenaOrg();

/** Starts a step that nobody waits for, so that its failure is logged and stops no other step. */
function start(rootStore: RootStore, step: 'updateHomeScreenData' | 'syncStepsBuckets' | 'refreshRunningGroup'): void {
  const run = async () => rootStore.lifecycleHooks[step]?.(rootStore);
  run().catch((error: unknown) => logException(error, step));
}

function finishResume(rootStore: RootStore): void {
  peformOnAppResumeOrStartedChecks(rootStore);
  if (!hasOwnHomeLoad()) start(rootStore, 'refreshRunningGroup');
}

/** Syncs the steps, reloads the home and reads the position, in this order. Rejects at the first that fails. */
export async function onScreenLoadedLogic({
  rootStore,
  syncStepsBucketParams,
}: {
  rootStore: RootStore;
  syncStepsBucketParams: SyncStepsBucketParams;
}): Promise<void> {
  const hooks = rootStore.lifecycleHooks;
  await hooks.syncFitnessData?.(rootStore, syncStepsBucketParams);
  await hooks.reloadHome?.(rootStore);
  await hooks.getCurrentLocation?.(rootStore);
  finishResume(rootStore);
}

/** Refreshes what may have changed while the app was in the background. */
export async function onAppResumedLogic(rootStore: RootStore): Promise<void> {
  const { syncStepsBucketParams } = await httpCall('screens/home/getSyncStepsBucketParams');
  const isSyncV3 = syncStepsBucketParams?.featureFlags?.includes('isSyncV3');
  sendLog({ message: `onAppResumedLogic ${isSyncV3}` });
  if (syncStepsBucketParams && isSyncV3) return onScreenLoadedLogic({ rootStore, syncStepsBucketParams });

  start(rootStore, 'updateHomeScreenData');
  if (!hasOwnHomeLoad()) start(rootStore, 'syncStepsBuckets');
  sendAnalyticsEvent('app_opened');
  finishResume(rootStore);
}
