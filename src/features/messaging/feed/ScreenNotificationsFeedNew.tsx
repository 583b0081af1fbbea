/*
 * Shows the feed as a list that mixes section headers, which are plain strings, with
 * notifications. `toRows` builds these rows from the store's feed, and the list tells the two
 * kinds apart with `typeof` for both the key and the rendering. The top bar is handed to the list
 * as its header instead of standing above it. The app type and the Tuslan segment choose the bar,
 * the colours and the order within the empty state.
 */
import bell from 'fluentui-emoji/icons/flat/bell.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { TEXT_LIGHT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import { Illustration } from '@/ui/images/Illustration';
import { Base } from '@/ui/layout/Base';
import { List } from '@/ui/lists/List';
import { TextMed, TitleMed } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';
import type { FeedItem } from '../notifications/contract';
import { getNotificationObjectSorted } from './feedRules';
import { NotificationRow } from './NotificationRow';
import { NotificationsFeedStoreProvider, useNotificationFeedStore } from './StoreNotificationsFeed';

/** The feed with its new notifications apart from the older ones. */
export function ScreenNotificationsFeedNew() {
  // Only the log tag is this screen's own: the store sends the same request as for the other feed.
  return (
    <NotificationsFeedStoreProvider logTag="getPendrixNotificationFeed">
      <Base>
        <CrossPlatformStatusBar />
        <Feed />
      </Base>
    </NotificationsFeedStoreProvider>
  );
}

/** The items, under headers when there are both new and older ones. */
function toRows(feed: FeedItem[], segmentId: number | null | undefined): (FeedItem | string)[] {
  // The split goes by age and not by `isRead`, so an unread item can stand under the older header.
  const { lastThreeDaysNotifications: recent, olderThenThreeDaysNotifications: older } =
    getNotificationObjectSorted(feed);
  // A header is only useful between two groups. Items aged 5, 95 and 200 hours give a header, 5,
  // 95, a header and 200, while 5 and 95 alone come back without headers. An empty feed also
  // leaves here as an empty list, which headers would have filled, keeping `NoFeed` from showing.
  if (recent.length === 0 || older.length === 0) return feed;
  return [
    t('NotificationsFeedNew.header.newNotifications'),
    ...recent,
    t('NotificationsFeedNew.header2.olderNotifications', {}, segmentId),
    ...older,
  ];
}

/**
 * Has to stay below the provider, since it takes the store from the context.
 */
const Feed = observer(function Feed() {
  const { feed, load, rootStore } = useNotificationFeedStore();
  useFreshLoad(load);
  // Needed twice: for the Tuslan look, and in `toRows`, where the text of the older header can
  // depend on the segment.
  const { segmentId } = rootStore.userInfoStore;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  const color = isTuslan ? TUSLAN_DARK_BLUE : TEXT_LIGHT_BLACK;
  const title = t('notificationsFeed.bar');
  const topBar = getIsCorvenaOrg() ? (
    <CorvenaOrgCommonTopBar isBack BodyText={title} testID="notificationsTopBar" />
  ) : (
    <TopBarNew
      isBack
      center={
        <HeadLine color={color} style={isTuslan && styles.tuslanTitle}>
          {title}
        </HeadLine>
      }
      testID="notificationsTopBar"
    />
  );
  // A header's key is its own text and a notification's is its id, so the two header texts must
  // differ from each other in every language.
  return (
    <List
      data={toRows(feed, segmentId)}
      load={load}
      bounces={false}
      keyExtractor={(row) => (typeof row === 'string' ? row : String(row.notificationId))}
      renderItem={({ item: row }) =>
        typeof row === 'string' ? (
          <TitleMed role="heading" textAlign="start" color={color} style={styles.header}>
            {row}
          </TitleMed>
        ) : (
          <NotificationRow item={row} />
        )
      }
      ListHeaderComponent={topBar}
      ListEmptyComponent={<NoFeed color={color} />}
      contentContainerStyle={styles.list}
    />
  );
});

/**
 * The title is built once and placed by two opposite conditions, above the picture for Corvena and
 * below it for the others, so it appears exactly once.
 */
function NoFeed({ color }: { color: string }) {
  const title = <TitleMed color={color}>{t('NotificationsFeedNew.title.noNewNotifications')}</TitleMed>;
  return (
    <View style={styles.empty} testID="noFeed">
      {getIsCorvenaOrg() && title}
      <Illustration pictures={[bell, sparkles]} size={170} />
      {!getIsCorvenaOrg() && title}
      <TextMed isCentered color={color}>
        {t('NotificationsFeedNew.description.noNewNotifications')}
      </TextMed>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 32 },
  tuslanTitle: { fontFamily: theme.fonts.regular, fontSize: 24 },
  header: { paddingHorizontal: 16, paddingTop: 18, paddingBottom: 10 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 32 },
});
