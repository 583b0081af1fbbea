import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { RootStore } from '@/shell/RootStore';
import { syncForHome } from './firstSync';

/** What a home does when it first shows: it syncs the steps, so that its load counts them, and then loads. */
export function openHome(rootStore: RootStore, load: () => Promise<void>): Promise<void> {
  return rootStore.screens.storeHome.whileFetching(async () => {
    await syncForHome(rootStore);
    await load();
  });
}

/**
 * What the generic home does on a resume: it syncs the steps, and loads only when they have earned a goal's coins, when
 * it is outdated, or when a change got no answer.
 */
export async function resumeHome(rootStore: RootStore): Promise<void> {
  const { isOutdated, getScreenData } = rootStore.screens.storeHome;
  const isGoalReached = await syncStepsBucketsLogic(rootStore);
  if (isGoalReached || isOutdated() || rootStore.changes.isOneUnanswered) await getScreenData();
}
