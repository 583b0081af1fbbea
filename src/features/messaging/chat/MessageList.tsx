/*
 * Shows the messages of the open channel as bubbles, with a date label above the first message of
 * each day, or an empty state when there are none. The store keeps messages oldest first, while
 * the inverted list draws its first item at the bottom, so the order is turned round before
 * rendering. Reaching the list's end therefore means reaching the top of the screen, and asks the
 * store for earlier messages.
 */
import balloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate, getNow, isToday, toDateTime } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { useRootStore } from '@/core/rootStore';
import { TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useNewDay } from '@/navigation/focus';
import type { ChatMessage } from '@/platform/chat/types';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextMed, TextSmall, TitleSmall } from '@/ui/text/texts';
import { Attachments } from './Attachments';
import { useChannelStore } from './StoreChannel';

export const MessageList = observer(function MessageList() {
  const { channel, loadEarlier } = useChannelStore();
  const ownId = String(useRootStore().userInfoStore.userId);
  // The copy matters: reverse() works in place and would turn round the store's own array, whose
  // first item loadEarlier takes for the oldest message.
  const newestFirst = [...channel.messages].reverse();
  if (newestFirst.length === 0) return <EmptyState picture={balloon} title={t('chat:noMessages')} />;
  return (
    <List
      inverted
      data={newestFirst}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => {
        // The next index holds the older message. With Mon 22:00, Tue 09:00 and Tue 09:05 the data
        // is [Tue 09:05, Tue 09:00, Mon 22:00]: index 0 gets no label, index 1 gets one as its
        // neighbour is from Monday, and index 2 gets one as it has no neighbour. Once an earlier
        // page is put in front, that last label is worked out again.
        const previous = newestFirst[index + 1];
        const isSameDay = previous && toDateTime(previous.createdAt).hasSame(toDateTime(item.createdAt), 'day');
        return (
          <View>
            {!isSameDay && <DateSeperator date={item.createdAt} />}
            <Bubble message={item} isOwn={isSameId(item.userId, ownId)} />
          </View>
        );
      }}
      onEndReached={() => void loadEarlier.run()}
      isLoadingMore={loadEarlier.isRunning}
      contentContainerStyle={styles.list}
    />
  );
});

function DateSeperator({ date }: { date: string }) {
  // The label depends on the clock as well as on the date: "today" stops being true at midnight,
  // though no prop changes then.
  useNewDay();
  // The year is shown just for dates outside the current one: in 2025, a message of 2024 gets it
  // and one of 2025 does not. For today's date the pattern goes unused.
  const pattern = toDateTime(date).year === getNow().year ? 'D MMM' : 'D MMM YYYY';
  return (
    <View style={styles.separator} testID="date-separator">
      <TextSmall color={TEXT_WHITE}>{isToday(date) ? t('chat:today') : formatDate(date, pattern)}</TextSmall>
    </View>
  );
}

/**
 * The writer's name is left out on the user's own messages. A message may consist of attachments
 * alone; its text is then '' and no empty line is drawn.
 */
function Bubble({ message, isOwn }: { message: ChatMessage; isOwn: boolean }) {
  const color = isOwn ? theme.onAccent : theme.text;
  return (
    <View style={[styles.bubble, isOwn ? styles.own : styles.other]} testID="chatMessage">
      {!isOwn && (
        <TitleSmall writtenAs="name" color={theme.accentText}>
          {message.userName}
        </TitleSmall>
      )}
      <Attachments attachments={message.attachments} />
      {message.text !== '' && (
        <TextMed writtenAs="prose" color={color}>
          {message.text}
        </TextMed>
      )}
      <TextSmall textAlign="end" color={color}>
        {formatDate(message.createdAt, DATE_FORMAT_HOUR)}
      </TextSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 12 },
  separator: {
    alignSelf: 'center',
    marginVertical: 10,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: theme.textMuted,
  },
  bubble: { maxWidth: '80%', marginVertical: 3, paddingHorizontal: 14, paddingVertical: 8, borderRadius: 18 },
  own: { alignSelf: 'flex-end', borderBottomEndRadius: 4, backgroundColor: theme.accent },
  other: { alignSelf: 'flex-start', borderBottomStartRadius: 4, backgroundColor: theme.tint },
});
