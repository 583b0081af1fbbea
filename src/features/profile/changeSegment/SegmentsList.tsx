/*
 * Shows the store's entries as rows and hands a pressed one back to the store to be saved. The
 * rows come from the filtered list, so a new search string changes them without another call to
 * the server.
 */
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { LIGHT_GRAY_12, TEXT_GRAY_DARK, TEXT_LIGHT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextMed } from '@/ui/text/texts';
import type { SegmentEntry } from './contract';
import { useChangeSegmentStore } from './StoreChangeSegment';

/** The organisations that match the search; pressing one moves the user to it. */
export const SegmentsList = observer(function SegmentsList() {
  const store = useChangeSegmentStore();
  // The key joins id and name because an id may be missing: 102 with Harbour Foods gives
  // "102:Harbour Foods", and an entry without an id gives "undefined:" and its name.
  return (
    <List
      load={store.load}
      data={store.filteredList}
      keyExtractor={({ segment_id, name }) => `${segment_id}:${name}`}
      renderItem={({ item, index }) => <SegmentListItem entry={item} isFirst={index === 0} />}
      ListEmptyComponent={<EmptyState picture={officeBuilding} title={t('changeSegment:empty')} />}
      contentContainerStyle={styles.list}
    />
  );
});

/**
 * An observer of its own, so that a row redraws when a save starts or ends although the list's
 * data stays the same.
 */
const SegmentListItem = observer(function SegmentListItem({
  entry,
  isFirst,
}: {
  entry: SegmentEntry;
  isFirst: boolean;
}) {
  const { choose, chosen, searchString } = useChangeSegmentStore();
  // Compared by identity, so two entries that both lack an id do not both spin. `isRunning` is
  // needed as well, since `chosen` keeps its value after a failed save.
  const isSending = choose.isRunning && chosen === entry;
  return (
    <PlatformTouchable
      testID="segmentListItem"
      // What a search brings up was looked for, and a touch there is meant.
      isFinal={!searchString}
      // On Android "busy" would stand in place of the name.
      aria-label={isSending ? entry.name : undefined}
      aria-busy={isSending}
      style={[styles.item, isFirst && styles.first]}
      onPress={() => choose.run(entry)}
    >
      <TextMed numberOfLines={2} color={entry.segment_id ? TEXT_LIGHT_BLACK : TEXT_GRAY_DARK} style={styles.name}>
        {entry.name}
      </TextMed>
      {isSending ? (
        <ActivityIndicator aria-hidden color={theme.accentText} />
      ) : (
        <Icon isMirrored name="chevron-forward" size={18} color={theme.textMuted} />
      )}
    </PlatformTouchable>
  );
});

/**
 * Each row draws its lower line only, so the first one adds the line at the top.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 150 },
  item: {
    height: 58,
    marginHorizontal: '7%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderColor: LIGHT_GRAY_12,
  },
  first: { borderTopWidth: 1 },
  name: { flex: 1, fontFamily: theme.fonts.semi, fontSize: 16 },
});
