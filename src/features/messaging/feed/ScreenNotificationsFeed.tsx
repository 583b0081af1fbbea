/*
 * Shows the notification feed as one flat list of cards under a fixed top bar with the coins. The
 * screen provides the feed's store, and the list inside it takes both its items and its `load`
 * from there. A press on a card goes to the store's `open`, which reports it and opens the target.
 * The edition decides the bar's look and the empty state, while the colour of unread cards follows
 * the user's segment.
 */
import bell from 'fluentui-emoji/icons/flat/bell.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { BLACK, BLACK_TEXT, GRAY7, LIGHT_GRAY_3, MEROVA_LIGHT_BLUE } from '@/editions/colors';
import { useFreshLoad } from '@/navigation/focus';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Base } from '@/ui/layout/Base';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import type { FeedItem } from '../notifications/contract';
import { NotificationBody } from './NotificationBody';
import { NotificationsFeedStoreProvider, useNotificationFeedStore } from './StoreNotificationsFeed';

/**
 * `foreground` draws the ripple over the card's content, where the picture and the unread
 * background cannot hide it.
 */
const RIPPLE = { color: GRAY7, foreground: true };
/**
 * Worked out once, when the module loads, so unlike the unread colour it does not follow the
 * signed-in user.
 */
const isMerova = byEdition({ default: false, MEROVA: true });

/** The feed of Merova and Halvren. */
export function ScreenNotificationsFeed() {
  return (
    <NotificationsFeedStoreProvider logTag="getFeed">
      <Base>
        <CrossPlatformStatusBar />
        <TopBar
          isBack
          isMerova={isMerova}
          center={<HeadLine isMerova={isMerova}>{t('notificationsFeed.bar')}</HeadLine>}
          right={<TopBarCoins />}
        />
        <Feed />
      </Base>
    </NotificationsFeedStoreProvider>
  );
}

/**
 * A component of its own, because the store's hook has to be called below the provider that the
 * screen renders. As an observer it draws again when the load brings another feed.
 */
const Feed = observer(function Feed() {
  const { feed, load } = useNotificationFeedStore();
  useFreshLoad(load);
  return (
    <List
      data={feed}
      load={load}
      placeholder={<LoadingSpinner isFetching />}
      keyExtractor={(item) => String(item.notificationId)}
      renderItem={({ item }) => <NotificationCard item={item} />}
      ListEmptyComponent={
        isMerova ? <EmptyState picture={bell} title={t('notificationsFeed.noMessages')} /> : undefined
      }
    />
  );
});

/**
 * An unread card gets Merova's light blue in that segment and light grey in the others; a read
 * card gets no background. The border needs a picture as well as `isShowBorder`, so that an item
 * without one shows no ring.
 */
const NotificationCard = observer(function NotificationCard({ item }: { item: FeedItem }) {
  const store = useNotificationFeedStore();
  const unreadColor = store.rootStore.userInfoStore.segmentId === MEROVA_SEGMENT_ID ? MEROVA_LIGHT_BLUE : LIGHT_GRAY_3;
  return (
    <PlatformTouchable
      onPress={() => store.open(item)}
      android_ripple={RIPPLE}
      style={[styles.card, !item.isRead && { backgroundColor: unreadColor }]}
      testID={item.isRead ? 'notification' : 'notification-unread'}
    >
      <ImageWithCache
        uri={item.imageUrl}
        isPlaceKept
        style={[styles.picture, !!item.imageUrl && item.isShowBorder && styles.bordered]}
      />
      <NotificationBody item={item} color={BLACK_TEXT} />
    </PlatformTouchable>
  );
});

/**
 * `bordered` follows `picture` in the style array, so its radius of 30 replaces the 14 and turns
 * the 60 wide picture into a circle.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 2, padding: 16 },
  picture: { width: 60, height: 60, borderRadius: 14 },
  bordered: { borderRadius: 30, borderWidth: 1, borderColor: BLACK },
});
