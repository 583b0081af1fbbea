import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { goBack } from '@/navigation/actions';
import { SearchField } from '@/ui/search/SearchField';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import { getCustomizeComponents } from '../cards/cardLook';
import { SortButton } from '../sort/SortButton';
import { getHasNewSearch } from './openSearch';

/** The search screen's bar with its field, in the edition's look. */
export const SearchTopBar = observer(function SearchTopBar({ hasSelfServiceTitle }: { hasSelfServiceTitle?: boolean }) {
  const { userInfoStore, screens } = useRootStore();
  const store = screens.storeSearchAll;
  const text = store.textSearch ?? '';
  const placeholder = t('topBar:title.titleSearchButton');

  function leave() {
    store.clearResults();
    goBack();
  }

  if (!getHasNewSearch()) {
    return (
      <TopHeader
        isBack
        isSearch
        isCoins
        titleText={placeholder}
        initialText={text}
        onTextSearchChanged={store.setTextSearch}
        onClearPressed={store.clearResults}
        onBackPressed={leave}
      />
    );
  }

  const title =
    hasSelfServiceTitle && getIsCorvenaOrg()
      ? 'SelfService:topBar:title.titleSearchButton'
      : 'topBar:title.corvenaOrg.titleSearchButton';
  return (
    <>
      <ScreenTopBar isLight isWithCoins title={t(title)} />
      <View style={styles.row}>
        <SearchField
          autoFocus={text === ''}
          value={text}
          placeholder={placeholder}
          onChangeText={store.setTextSearch}
          onClear={store.clearResults}
          iconColor={getCustomizeComponents(userInfoStore.segmentId).searchIconColor}
          testID="couponSearchInput"
          style={styles.field}
        />
        {store.isSortable && text !== '' && store.searchResults.length > 0 && <SortButton store={store.sort} />}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: '5%', paddingTop: 4, paddingBottom: 10 },
  field: { flex: 1 },
});
