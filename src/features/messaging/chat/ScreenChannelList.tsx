/*
 * Lists the user's chat channels, each with its picture, name, last message and the time of that
 * message. The provider holds the list store, which owns the chat connection; the rows come from
 * its sorted channels. Pressing a row opens the channel and hands over both the record and the
 * store, so the channel screen works over the same connection and messages that arrive there also
 * change the row here.
 */
import balloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate, isToday } from '@/core/format/dates';
import { formatList } from '@/core/format/list';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { useNewDay } from '@/navigation/focus';
import { routes } from '@/navigation/routes';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Avatar } from '@/ui/cards/Avatar';
import { Base } from '@/ui/layout/Base';
import { List } from '@/ui/lists/List';
import { ruledRow } from '@/ui/lists/ruledRow';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextRegular, TextSmall, TitleBig } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { nameOfAttachment } from './Attachments';
import { ChannelListStoreProvider, useCompetitionChatStore } from './StoreChannelList';

/**
 * The provider needs a component of its own, as Channels reads the store from the context above
 * it.
 */
export function ScreenChannelList() {
  return (
    <ChannelListStoreProvider>
      <Channels />
    </ChannelListStoreProvider>
  );
}

const Channels = observer(function Channels() {
  // The arrow runs leave, which disconnects before it goes back. Other ways out end in the store's
  // dispose instead.
  const { channels, load, leave } = useCompetitionChatStore();
  return (
    <Base>
      <CrossPlatformStatusBar />
      <CorvenaOrgCommonTopBar
        isBack
        onPressBack={leave.run}
        BodyText={t('corvenaOrg:competitonChat:channelList:topBar')}
      />
      <List
        data={channels}
        load={load}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ChannelRow channel={item} />}
        ListEmptyComponent={<EmptyState picture={balloon} title={t('chat:noChannels')} />}
      />
    </Base>
  );
});

/** Two texts, as either may be in another language than the app. */
function Summary({ message: { userName, text, attachments } }: { message: ChatMessage }) {
  // Text wins over attachments: their names are joined into a list just when the text is ''. The
  // author takes at most half of the width and does not shrink, so a long message is cut short
  // before the name is.
  return (
    <View style={styles.summary}>
      <TextRegular numberOfLines={1} style={styles.author}>{`${userName}:`}</TextRegular>
      <TextRegular canShrink writtenAs="name" numberOfLines={1}>
        {text || formatList(attachments.map(nameOfAttachment))}
      </TextRegular>
    </View>
  );
}

/**
 * An observer of its own, as the row is what reads the channel's messages: a new one can then
 * redraw this row without the whole list.
 */
const ChannelRow = observer(function ChannelRow({ channel }: { channel: ChatChannel }) {
  // Passed on as a param because the channel's store sends, loads earlier messages and catches up
  // through the list's store.
  const storeChannelList = useCompetitionChatStore();
  // Messages run from oldest to newest, so the last item is the latest. It is undefined in an
  // empty channel, which then gets a placeholder text and no time.
  const last = channel.messages.at(-1);
  // The time at the row's end is an hour for today's messages and a day with its month for older
  // ones, so the same message changes its label at midnight.
  useNewDay();
  return (
    <PlatformTouchable
      onPress={() => navigate(routes.CHANNEL, { channel, storeChannelList })}
      style={styles.row}
      testID="channel"
    >
      <Avatar name={channel.name ?? ''} uri={channel.image} size={52} />
      <View style={styles.texts}>
        <TitleBig writtenAs="name" fontSize={17} numberOfLines={1}>
          {channel.name}
        </TitleBig>
        {last ? <Summary message={last} /> : <TextRegular>{t('chat:noMessages')}</TextRegular>}
      </View>
      {last && (
        <TextSmall>{formatDate(last.createdAt, isToday(last.createdAt) ? DATE_FORMAT_HOUR : 'D MMM')}</TextSmall>
      )}
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...ruledRow, padding: 16 },
  texts: { flex: 1 },
  summary: { flexDirection: 'row', gap: 4 },
  author: { maxWidth: '50%', flexShrink: 0 },
});
