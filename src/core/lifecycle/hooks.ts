import type { OpenedNotification } from '@/platform/push/types';
import type { RootStore } from '@/shell/RootStore';
import type { SyncStepsBucketParams } from './contract';

type Hook<Args extends unknown[] = []> = (rootStore: RootStore, ...args: Args) => unknown;

/** What the features do as the app starts, resumes and closes. They are listed in `shell/lifecycleHooks.ts`. */
export interface LifecycleHooks {
  /** At start-up, before the first screen is chosen: reads the stored home record back. */
  restoreHome?: Hook;
  /** The user opened a push notification. */
  openNotification?: Hook<[opened: OpenedNotification]>;
  /** Whether the start-up fetch of the Corvena home still covers the screen. Called while drawing. */
  isHomeStartingUp?: (rootStore: RootStore) => boolean;

  /** Resume with "isSyncV3", first step: uploads the steps. */
  syncFitnessData?: Hook<[syncStepsBucketParams: SyncStepsBucketParams]>;
  /** Resume with "isSyncV3", second step: reloads the home data. */
  reloadHome?: Hook;
  /** Resume with "isSyncV3", third step: reads the position. */
  getCurrentLocation?: Hook;

  /** Resume without "isSyncV3": the edition's own refresh of its home. */
  updateHomeScreenData?: Hook;
  /** Resume without "isSyncV3", outside Merova and Corvena: the older step sync. */
  syncStepsBuckets?: Hook;

  /** Every resume, outside Merova and Corvena: reloads the running group that is open, if any. */
  refreshRunningGroup?: Hook;

  /** The user is logging out: stops what the phone would keep running for them. Must not reject. */
  endSession?: Hook;
  /** The app's interface is going away: marks the race service as stopped, and tells whether it was running. */
  stopRaceService?: (rootStore: RootStore) => boolean;
}
