import { CommonActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { AuctionsList } from '@/features/auctions/list/AuctionsList';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { isTab } from '@/navigation/tabs';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Popups } from '@/ui/overlay/Popups';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import { CategoriesMenuHorizontal } from '../categories/CategoriesMenuHorizontal';
import { getOlderStripElements } from '../categories/stripElements';
import { ModalPreloadFitCredit } from '../fitCreditPreload/ModalPreloadFitCredit';
import { useFreshCoupons } from '../lists/useFreshCoupons';
import { openSearch } from '../search/openSearch';
import { BusinessesAndCouponTypes } from './BusinessesAndCouponTypes';
import { LocationModal } from './LocationModal';
import { SortModal } from './SortModal';

/** The older store tab: a strip of categories, then businesses and coupons by a sort and a location. */
export const ScreenFindCoupons = observer(function ScreenFindCoupons({ params }: ScreenProps<'FIND_COUPONS'>) {
  const store = useRootStore().screens.storeFindCoupons;
  const navigation = useNavigation();
  const { categoryId } = params;

  useEffect(() => {
    if (categoryId === undefined) return;
    void store.getScreenData({ selectedCategoryId: categoryId });
    // Used up, so that the same link works again after the user has moved along the strip.
    navigation.dispatch(CommonActions.setParams({ categoryId: undefined }));
  }, [store, navigation, categoryId]);

  useEffect(() => {
    if (!store.list.isFetching) void store.getScreenData();
  }, [store]);

  useFreshCoupons(store.list);

  return (
    <ScreenRoot testID="olderCouponStore">
      <CrossPlatformStatusBar />
      <TopHeader isBack={!isTab(routes.FIND_COUPONS)} isCoins onSearchButtonPress={() => openSearch()} />
      <View style={styles.strip}>
        <CategoriesMenuHorizontal
          items={getOlderStripElements(store.categories, store.rootStore.userInfoStore.segmentId)}
          activeCategoryId={store.selectedCategoryId}
          onPressItem={(selectedCategoryId) => store.getScreenData({ selectedCategoryId })}
        />
      </View>
      {store.isAuctionsSelected ? <AuctionsList /> : <BusinessesAndCouponTypes />}
      <Popups>
        <SortModal />
        <LocationModal />
        <ModalPreloadFitCredit store={store.fitCreditPreload} />
      </Popups>
    </ScreenRoot>
  );
});

const styles = StyleSheet.create({
  strip: { paddingTop: 8, borderBottomWidth: 1, borderColor: theme.border },
});
