/*
 * Puts a search field over the list of organisations. Typing changes the search string in the
 * shared store, and the list derives its rows from it, so the two parts need no direct link. No
 * companies are passed in, so the entries come from the server.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SearchField } from '@/ui/search/SearchField';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { SegmentsList } from './SegmentsList';
import { ChangeSegmentStoreProvider, useChangeSegmentStore } from './StoreChangeSegment';

/** The CORVENA_ORG edition's searchable list of organisations. */
export function ScreenChangeSegment() {
  return (
    <ChangeSegmentStoreProvider isCorvenaOrg>
      <ScreenRoot>
        <CorvenaOrgCommonTopBar isBack BodyText={t('ChangeSegmentCorvenaOrg:topbar')} />
        <SearchSegmentsBar />
        <AboveKeyboard>
          <SegmentsList />
        </AboveKeyboard>
      </ScreenRoot>
    </ChangeSegmentStoreProvider>
  );
}

/**
 * Apart from the screen because the store can be read only beneath the provider. It also spares
 * the screen a redraw at each keystroke.
 */
const SearchSegmentsBar = observer(function SearchSegmentsBar() {
  const store = useChangeSegmentStore();
  return (
    <SearchField
      value={store.searchString}
      onChangeText={store.setSearchString}
      onClear={store.clearFilter}
      placeholder={t('ChangeSegmentCorvenaOrg:searchBar.placeholder')}
      testID="segmentSearch"
      style={styles.search}
    />
  );
});

const styles = StyleSheet.create({
  search: { marginHorizontal: '7%', marginTop: 15, marginBottom: 30 },
});
