import { getAppType, appTypes, getIsCorvenaOrg } from '@/core/appTypes';
import { logException } from '@/core/logging/log';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { RootStore } from '@/shell/RootStore';

const begunSyncs = new WeakMap<RootStore, Promise<unknown>>();

function sync(rootStore: RootStore): Promise<unknown> {
  if (!getIsCorvenaOrg()) return syncStepsBucketsLogic(rootStore);
  return syncFitnessData(rootStore.userInfoStore).catch((error: unknown) => logException(error, 'syncFitnessData'));
}

/** The app opens at the home: the sync that leads up to its load can be on its way while the home is drawn. */
export function beginHomeSync(rootStore: RootStore): void {
  // Merova's home loads first, and syncs after.
  if (getAppType() !== appTypes.MEROVA) begunSyncs.set(rootStore, sync(rootStore));
}

/** Syncs the steps, so that the load that follows counts them. Never rejects. */
export async function syncForHome(rootStore: RootStore): Promise<void> {
  const begun = begunSyncs.get(rootStore);
  begunSyncs.delete(rootStore);
  await (begun ?? sync(rootStore));
}
