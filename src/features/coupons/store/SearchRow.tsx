/*
 * Lays out a top bar whose centre holds the liked coupons button, the search button and, depending
 * on the props, a sort button and the user's coins. The search button takes no text itself: a
 * press hands over to openSearch. What is left of the props once placeHolder, isBack and sort are
 * taken out is the store's host, and that same object goes to the liked coupons button and to
 * openSearch, and decides through isForSelfService whether the coins are drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { SearchButton } from '@/ui/search/SearchField';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { TopBarRow } from '@/ui/topBar/TopBarRow';
import { getCustomizeComponents } from '../cards/cardLook';
import { LikedCouponsButton } from '../likes/LikedCouponsButton';
import { openSearch, type StoreHost } from '../search/openSearch';
import { SortButton } from '../sort/SortButton';
import type { SortChoice } from '../sort/SortChoice';

/** A narrower window has no room for the search's name beside the back button. */
const ROOMY_WIDTH = 350;

interface Props extends StoreHost {
  /**
   * Has no effect when sort is given, since the search then has a text of its own.
   */
  placeHolder?: string;
  isBack?: boolean;
  /** Adds the sort button. */
  sort?: SortChoice;
}

/** The row above a store's coupons: liked coupons, search, sort and the user's coins. */
export const SearchRow = observer(function SearchRow({ placeHolder, isBack, sort, ...host }: Props) {
  const { textStyle, searchIconColor } = getCustomizeComponents(useRootStore().userInfoStore.segmentId);
  // The hook renders the row again when the window changes size. With a back button, a window of
  // 349 shows the search as an icon alone and one of 350 shows its text; without a back button the
  // text stays at any width.
  const { width } = useWindowDimensions();
  const text = sort
    ? t('topBar:title.searchWithSort:placeholder')
    : (placeHolder ?? t('findCouponsScreenNew:searchBar.placeholder'));

  // Counts outside CORVENA_ORG, where the coins take the column look whatever isBack says.
  const rowLook = isBack ? 'stacked' : 'row';
  return (
    <TopBarRow
      layout="fill"
      tintColor={theme.text}
      start={isBack && <BackIcon />}
      center={
        <View style={[styles.row, getIsCorvenaOrg() && !isRightToLeft() && styles.reversed]}>
          <LikedCouponsButton {...host} />
          <SearchButton
            text={text}
            isOnlyIcon={isBack && width < ROOMY_WIDTH}
            iconColor={searchIconColor}
            testID="shopSearchBtn"
            onPress={() => openSearch(host)}
            style={styles.search}
          />
          {sort && <SortButton store={sort} />}
          {!host.isForSelfService && (
            <TopBarCoins look={getIsCorvenaOrg() ? 'column' : rowLook} color={textStyle.color} style={styles.coins} />
          )}
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reversed: { flexDirection: 'row-reverse' },
  search: { flex: 1 },
  coins: { gap: 4, paddingStart: 0, marginStart: 0, marginEnd: 0 },
});
