/*
 * Draws one notification as a pressable row, whose look follows the item's read state, the user's
 * segment and the app type. The background layers come first among the children, so that the
 * picture and the text lie over them. A press is reported to analytics and then handed to the
 * feed's store, which also supplies the user's data, so the row has to be rendered under that
 * store's provider.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import {
  LIGHT_GREEN_6,
  LIGHT_GREEN_7,
  TEXT_LIGHT_BLACK,
  TEXT_WHITE,
  TUSLAN_DARK_BLUE,
  TUSLAN_GRAIDENT_PURPLE_FROM,
  TUSLAN_GRAIDENT_PURPLE_TO,
} from '@/editions/colors';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Gradient } from '@/ui/layout/Gradient';
import type { FeedItem } from '../notifications/contract';
import { NotificationBody } from './NotificationBody';
import { useNotificationFeedStore } from './StoreNotificationsFeed';

// An organisation's second colour can be a strong one, and dark text has to read on it.
const UNREAD_OPACITY = 0.16;

export const NotificationRow = observer(function NotificationRow({ item }: { item: FeedItem }) {
  const store = useNotificationFeedStore();
  const { segmentId, userId, secondaryColor } = store.rootStore.userInfoStore;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  // Tuslan marks an unread row with the gradient, the others with a tint, so no row has both.
  const isTinted = !item.isRead && !isTuslan;
  // White is for the unread row, whose text lies on the purple gradient. A read row has no
  // gradient and needs the dark colour.
  const tuslanColor = item.isRead ? TUSLAN_DARK_BLUE : TEXT_WHITE;
  // The opacity belongs to a layer of its own, as on the row it would fade the picture and the
  // text too. Without a second colour the light green is used at full strength.
  const tint = secondaryColor ? { backgroundColor: secondaryColor, opacity: UNREAD_OPACITY } : styles.tint;

  function open() {
    sendAnalyticsEvent(analyticsEvents.MY_NOTIFICATIONS, { segmentId, userId, notificationId: item.notificationId });
    store.open(item);
  }

  return (
    <PlatformTouchable onPress={open} style={styles.row} testID={item.isRead ? 'notification' : 'notification-unread'}>
      {isTinted && <View style={[StyleSheet.absoluteFill, tint]} />}
      {isTuslan && !item.isRead && (
        <Gradient
          isHorizontal
          colorFrom={TUSLAN_GRAIDENT_PURPLE_FROM}
          colorTo={TUSLAN_GRAIDENT_PURPLE_TO}
          style={styles.gradient}
        />
      )}
      <ImageWithCache uri={item.imageUrl} isPlaceKept style={styles.picture} />
      <NotificationBody item={item} color={isTuslan ? tuslanColor : TEXT_LIGHT_BLACK} />
      <View style={[styles.dot, isTinted && !getIsCorvenaOrg() && styles.unreadDot]} />
    </PlatformTouchable>
  );
});

/**
 * `dot` keeps its 10 by 10 place in read rows as well and only gains a colour in unread ones, so
 * the text has the same width in both.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#DDDDDD',
    // Neighbours share their line.
    marginTop: -1,
  },
  tint: { backgroundColor: LIGHT_GREEN_6 },
  gradient: { position: 'absolute', inset: 0, borderRadius: 0 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  unreadDot: { backgroundColor: LIGHT_GREEN_7 },
});
