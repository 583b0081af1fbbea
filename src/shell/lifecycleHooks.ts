/*
 * Connects the app's lifecycle hooks to the features: each hook takes what its caller passes and
 * hands the work to a feature's function or store, keeping nothing itself.
 */
import type { LifecycleHooks } from '@/core/lifecycle/hooks';
import { forgetInvitations } from '@/features/groups/invite/joinLink';
import { handleExternalNotificationOpened } from '@/features/messaging/notifications/handleExternalNotificationOpened';

/** The features' share in what `core` and `ui` do. */
export const lifecycleHooks: LifecycleHooks = {
  // One hook per line.
  endSession: ({ duringRaceStore }) => Promise.all([duringRaceStore.abandon(), forgetInvitations()]),
  // The handler takes the same two arguments in the opposite order.
  openNotification: (rootStore, opened) => handleExternalNotificationOpened(opened, rootStore),
  // Without a mounted home there is nothing to reload, and the call is skipped.
  reloadHome: ({ screens }) => screens.storeHome.mountedHome?.reload(),
  isHomeStartingUp: ({ homeCorvenaOrgStore }) => homeCorvenaOrgStore.isStartupFetchingLogin,
};
