import magnifyingGlass from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { SearchField } from '@/ui/search/SearchField';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { useOrganizationSelectGroupStore } from './StoreOrganizationSelectGroup';

/** Fixed, so that the sheet does not jump as the search narrows the list. */
const HEIGHT_SHARE = 0.68;

const Separator = () => <View style={styles.separator} />;

/** The searchable options of the level that was opened. */
export const SearchOptionModal = observer(function SearchOptionModal() {
  const store = useOrganizationSelectGroupStore();
  const { height } = useWindowDimensions();
  return (
    <BottomSheet
      isVisible={store.isSearchOptionModalVisible}
      title={store.labels[store.currentOpenedLevel]}
      hasOwnScroll
      style={{ height: height * HEIGHT_SHARE }}
      onClose={store.closeSearchModal}
    >
      <SearchRow />
      <Options />
    </BottomSheet>
  );
});

const SearchRow = observer(function SearchRow() {
  const store = useOrganizationSelectGroupStore();
  return (
    <View style={styles.searchRow}>
      <PlatformTouchable aria-label={t('TopBar:BackIconAccessibility')} hitSlop={10} onPress={store.hideSearchModal}>
        <Icon name="arrow-back" isMirrored />
      </PlatformTouchable>
      <SearchField
        value={store.searchText}
        placeholder={t('OrganizationSelectGroup.searchInput.placeholder')}
        testID="groupSearch"
        style={styles.search}
        onChangeText={store.setSearchText}
        onClear={() => store.setSearchText('')}
      />
    </View>
  );
});

const Options = observer(function Options() {
  const store = useOrganizationSelectGroupStore();
  return (
    <List
      data={store.matchingOptions}
      keyExtractor={({ groupId }) => String(groupId)}
      renderItem={({ item }) => (
        <ListRow
          title={item.name ?? ''}
          testID="groupOption"
          style={styles.option}
          onPress={() => store.chooseOption(item)}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<EmptyState picture={magnifyingGlass} title={t('OrganizationSelectGroup.noMatch')} />}
      showsVerticalScrollIndicator={false}
    />
  );
});

const styles = StyleSheet.create({
  searchRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  search: { flex: 1 },
  option: { paddingHorizontal: 4 },
  separator: { height: 1, backgroundColor: theme.border },
});
