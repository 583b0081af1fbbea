/*
 * Loads the notification feed, holds it for the screens and handles a tap on an item. Between
 * `onMount` and `dispose` the store is registered in `rootStore.screens`, where the handling of a
 * push finds it and loads it again. During that time it also reloads when the mark for unseen
 * activities goes.
 */
import { reaction } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { FeedItem } from '../notifications/contract';
import { onPressNotification } from '../notifications/onPressNotification';

export class StoreNotificationsFeed {
  readonly load: Load<FeedItem[]>;
  /**
   * Undefined until `onMount`, so `dispose` also works on a store that was never mounted.
   */
  private stopWatchingMark: (() => void) | undefined = undefined;

  constructor(
    readonly rootStore: RootStore,
    logTag: string,
  ) {
    this.load = new Load(logTag, async () => (await httpCall('screens/notifications/getFeed')).feed ?? []);
  }

  get feed(): FeedItem[] {
    return this.load.data ?? [];
  }

  onMount() {
    this.rootStore.screens.storeNotificationsFeed = this;
    // The reaction below fires on a change and not when it is created, so the first load has to
    // start here.
    void this.load.run();
    // The mark goes when the user opens the feed, whose list may be older than what it announced.
    this.stopWatchingMark = reaction(
      () => this.rootStore.userInfoStore.isHasUnSeenActivities,
      (isMarked) => void (isMarked || this.load.refresh()),
    );
  }

  dispose() {
    this.stopWatchingMark?.();
    // A newer feed may have registered itself in the meantime, and its entry must stay.
    const { screens } = this.rootStore;
    if (screens.storeNotificationsFeed === this) screens.storeNotificationsFeed = undefined;
  }

  open(item: FeedItem) {
    const { notificationId } = item;
    // The report must not stand between the user and the notification.
    httpCall('screens/notifications/setNotificationClicked', { notificationId }).catch(() => undefined);
    // `true` stands for a tap in the feed: links and mails then open outside the app, and the feed
    // is not reloaded as it is for a push.
    onPressNotification(item, this.rootStore, true);
  }
}

export const [NotificationsFeedStoreProvider, useNotificationFeedStore] = createStoreContext(
  (rootStore, { logTag }: { logTag: string }) => new StoreNotificationsFeed(rootStore, logTag),
);
