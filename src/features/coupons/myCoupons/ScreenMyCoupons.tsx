import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { CouponTypesList } from '../lists/CouponTypesList';
import { useOnMoved } from '../lists/useOnMoved';
import { ActivatedCouponsList } from './ActivatedCouponsList';
import { EmptyStateLiked } from './emptyStates';
import { MyCouponsModals } from './MyCouponsModals';
import { MyCouponsTopBar } from './MyCouponsTopBar';
import { useUpToDate } from './useUpToDate';

const LISTS = ['purchased', 'liked'] as const;

/** The coupons that the user bought, and those that they liked. */
export function ScreenMyCoupons({ params }: ScreenProps<'MyCoupons'>) {
  const { getScreenData } = useRootStore().screens.storeMyCoupons;
  useUpToDate(() => getScreenData());
  // As a tab the screen stays mounted, so a choice holds only until a paid basket leads here again.
  const [choice, setChoice] = useState<{ list: (typeof LISTS)[number]; params: object }>({ list: 'purchased', params });
  const list = params.isFromMultiPurchase && params !== choice.params ? 'purchased' : choice.list;

  return (
    <ScreenRoot testID="myCoupons">
      <MyCouponsTopBar />
      <SegmentedTabs
        tabs={LISTS.map((value) => ({ value, label: t(`MyCoupons:tabs.${value}`), testID: `myCoupons-${value}` }))}
        selected={list}
        onSelect={(chosen) => setChoice({ list: chosen, params })}
        style={styles.tabs}
      />
      {list === 'liked' ? <LikedCouponsList /> : <ActivatedCouponsList />}
      <MyCouponsModals />
    </ScreenRoot>
  );
}

const LikedCouponsList = observer(function LikedCouponsList() {
  const store = useRootStore().screens.storeMyCoupons;
  useOnMoved(() => store.getScreenData());
  return (
    <CouponTypesList
      load={store.load}
      couponTypes={store.likedCouponsArray}
      cardSizes="big"
      cardProps={{
        performanceOrigin: performanceDataForBusinessOrigins.LIKE_COUPONS_LIST,
        analyticsEventName: analyticsEvents.MY_COUPONS_LIKED_COUPONS_LIST,
        onPressLike: store.toggleCouponLikeFlow,
      }}
      ListEmptyComponent={<EmptyStateLiked />}
    />
  );
});

const styles = StyleSheet.create({ tabs: { marginHorizontal: 16, marginTop: 14, marginBottom: 4 } });
