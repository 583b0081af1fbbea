import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { AuctionsList } from '@/features/auctions/list/AuctionsList';
import type { ScreenProps } from '@/navigation/params';
import { isTab } from '@/navigation/tabs';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { Popups } from '@/ui/overlay/Popups';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import type { CategoryId } from '../catalogue/contract';
import { CouponTypesList } from '../lists/CouponTypesList';
import { useFreshCoupons } from '../lists/useFreshCoupons';
import { ModalSortCoupons } from '../sort/ModalSortCoupons';
import { CategoriesMenu } from './CategoriesMenu';
import { FindCouponsNewStoreProvider, useFindCouponsNewStore } from './FindCouponsNewStore';
import { SearchRow } from './SearchRow';
import { SegmentCategoryFilter } from './SegmentCategoryFilter';
import { StoreTopBar } from './StoreTopBar';

/** The coupon store: search, categories and the grid. */
export function ScreenFindCouponsNew({ params: { categoryId, origin } }: ScreenProps<'FIND_COUPONS_NEW'>) {
  return (
    <FindCouponsNewStoreProvider>
      <LinkedCategory categoryId={categoryId} />
      <ScreenRoot testID="couponStore">
        <CrossPlatformStatusBar />
        <Top />
        <CategoriesMenu />
        <Coupons origin={origin} />
      </ScreenRoot>
    </FindCouponsNewStoreProvider>
  );
}

/** Opens the category that a link to the store names. */
function LinkedCategory({ categoryId }: { categoryId?: CategoryId }) {
  const store = useFindCouponsNewStore();
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (categoryId === undefined) return;
    store.openCategory(categoryId);
    // Used up, so that the same link works again after the user has moved along the strip.
    navigation.dispatch(CommonActions.setParams({ categoryId: undefined }));
  }, [store, navigation, categoryId]);
  return null;
}

const Top = observer(function Top() {
  const { rootStore, sort, isAuctionsSelected } = useFindCouponsNewStore();
  const { segmentId, isSelfServiceSegment } = rootStore.userInfoStore;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  const isOnStack = !isTab(useRoute().name);
  return (
    <>
      {isTuslan ? <StoreTopBar title={t('findCouponsScreenNew:topBar.title')} /> : <VerticalSpace height={8} />}
      <SearchRow
        isFromNewStore
        isForSelfService={isSelfServiceSegment}
        isBack={isOnStack && !isTuslan}
        sort={isAuctionsSelected ? undefined : sort}
      />
      <Popups>
        <ModalSortCoupons store={sort} />
      </Popups>
    </>
  );
});

const Coupons = observer(function Coupons({ origin }: { origin?: number }) {
  const store = useFindCouponsNewStore();
  const { list, couponTypes, selectedCategoryId, isAuctionsSelected } = store;
  useFreshCoupons(list, store.catchUp);
  if (isAuctionsSelected) return <AuctionsList />;

  // The other side of the price filter has no rows until its first page arrives.
  const { isLoadingMore, onRetryMore } = list.paging;
  const isAwaitingRows = Boolean(isLoadingMore || onRetryMore);
  return (
    <>
      <SegmentCategoryFilter />
      <CouponTypesList
        // Each side of the price filter starts at its top.
        key={String(store.segmentCatagoryOnlyCostsHealthCoinsSelected)}
        couponTypes={couponTypes}
        cardProps={{ performanceOrigin: origin, categoryId: selectedCategoryId }}
        load={list}
        {...list.paging}
        {...(isAwaitingRows && { ListEmptyComponent: undefined })}
      />
    </>
  );
});
