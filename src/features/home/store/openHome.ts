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
 * What the generic home does on a resume: it syncs the steps, and loads, unless it has within the last minute. Even then it
 * loads when only that shows what the sync has brought, when the user is to be greeted, when it is outdated, or when a
 * change got no answer.
 */
export async function resumeHome(rootStore: RootStore): Promise<void> {
  const { storeHome } = rootStore.screens;
  const isLoadDue = await syncStepsBucketsLogic(rootStore);
  const isGreetingDue = storeHome.isGreetingDue && !storeHome.isFetching && !storeHome.load.isFetching;
  const isOld = storeHome.load.isOld() || storeHome.isOutdated();
  if (isLoadDue || isGreetingDue || isOld || rootStore.changes.isOneUnanswered) {
    // Whoever comes back to the app finds the page as they left it.
    await getScreenData(rootStore, storeHome.load.status === 'ready');
  }
}
