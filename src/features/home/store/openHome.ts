import { wait } from '@/core/time';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import type { RootStore } from '@/shell/RootStore';
import { syncForHome } from './firstSync';

/** The server may need half a minute to fetch a Garmin's steps. */
const LONGEST_GARMIN_WAIT_MS = 1000;

/**
 * What a home does when it first shows: it syncs the steps, so that its load counts them, and then loads. Nobody's coupons wait for a
 * slow Garmin: another load follows its steps.
 */
export async function openHome(rootStore: RootStore, load: (isQuiet?: boolean) => Promise<void>): Promise<void> {
  const { userInfoStore, screens } = rootStore;
  const { storeHome } = screens;
  const sync = syncForHome(rootStore).then(() => true);
  let isLate = false;
  await storeHome.whileFetching(async () => {
    if (userInfoStore.isGarmin) isLate = !(await Promise.race([sync, wait(LONGEST_GARMIN_WAIT_MS)]));
    else await sync;
    await load();
  });
  // Also if the steps came during the first: when their answer is lost, it may not count what the server has.
  if (isLate && (await sync) && !storeHome.load.isFetching) await load(true);
}

/**
 * What the generic home does on a return to the app, and to catch up: it syncs the steps, and loads. A load that is under way
 * will do, unless only a new one shows what the sync has brought or whether a change was made.
 */
export async function resumeHome(rootStore: RootStore): Promise<void> {
  const { storeHome } = rootStore.screens;
  const isLoadDue = await syncStepsBucketsLogic(rootStore);
  const isUnderWay = storeHome.isAwaitingData || storeHome.load.isFetching;
  if (isLoadDue || rootStore.changes.isOneUnanswered || !isUnderWay) await storeHome.getScreenData(true);
}
