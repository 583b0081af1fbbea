import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { RootStore } from '@/shell/RootStore';
import { syncForHome } from './firstSync';
import { getScreenData } from './getScreenData';

/** What a home does when it first shows: it syncs the steps, so that its load counts them, and then loads. */
export function openHome(rootStore: RootStore, load: () => Promise<void>): Promise<void> {
  return rootStore.screens.storeHome.whileFetching(async () => {
    await syncForHome(rootStore);
    await load();
  });
}

/**
 * What the generic home does on a return to the app, and to catch up: it syncs the steps, and loads. A load that is under way
 * will do, unless only a new one shows what the sync has brought or whether a change was made.
 */
export async function resumeHome(rootStore: RootStore): Promise<void> {
  const { storeHome } = rootStore.screens;
  const isLoadDue = await syncStepsBucketsLogic(rootStore);
  const isUnderWay = storeHome.isAwaitingData || storeHome.load.isFetching;
  if (isLoadDue || rootStore.changes.isOneUnanswered || !isUnderWay) {
    // Whoever comes back to the app finds the page as they left it.
    await getScreenData(rootStore, storeHome.load.status === 'ready');
  }
}
