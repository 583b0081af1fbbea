import type { OpenedNotification } from '@/platform/push/types';
import type { RootStore } from '@/shell/RootStore';

type Hook<Args extends unknown[] = []> = (rootStore: RootStore, ...args: Args) => unknown;

/** What `core` and `ui` leave to the features above them. They are listed in `shell/lifecycleHooks.ts`. */
export interface LifecycleHooks {
  /** The user opened a push notification. */
  openNotification?: Hook<[opened: OpenedNotification]>;
  /** Whether the start-up fetch of the Corvena home still covers the screen. Called while drawing. */
  isHomeStartingUp?: (rootStore: RootStore) => boolean;
  /** Loads the home that waits below the screen again. */
  reloadHome?: Hook;
  /** The user is logging out: stops what the phone would keep running for them. Must not reject. */
  endSession?: Hook;
}
