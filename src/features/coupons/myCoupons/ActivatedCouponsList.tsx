import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { List } from '@/ui/lists/List';
import { CardsSkeleton, RowsSkeleton } from '@/ui/states/ListSkeletons';
import { EmptyStatePurchased } from './emptyStates';
import { formatCouponsForCard } from './formatCouponsForCard';
import { MerovaItem } from './MerovaItem';
import { OldListNote } from './OldListNote';
import { PurchasedRow } from './PurchasedRow';
import { useSeen } from './useSeen';

/** The coupons that the user bought, page by page. */
export const ActivatedCouponsList = observer(function ActivatedCouponsList({ isMerova }: { isMerova?: boolean }) {
  const store = useRootStore().screens.storeMyCoupons;
  useSeen(store.activatedCouponsArray);
  const placeholder = isMerova ? <CardsSkeleton /> : <RowsSkeleton />;
  const isOld = Boolean(store.load.error && !store.paging.onRetryMore);
  const Item = isMerova ? MerovaItem : PurchasedRow;
  return (
    <List
      // As a tab it stays mounted: after a purchase it begins at its top again, where the new coupon is.
      key={store.couponPurchases.boughtAt}
      load={store.load}
      data={formatCouponsForCard(store.activePurchasedCouponsArray, store.expiredCouponsArray, store.asOf)}
      keyExtractor={({ coupon }) => String(coupon.couponId)}
      renderItem={({ item }) => <Item {...item} onPress={() => store.openPurchasedCoupon(item.coupon)} />}
      placeholder={placeholder}
      ListHeaderComponent={isOld && store.activatedCouponsArray.length > 0 ? <OldListNote /> : null}
      ListEmptyComponent={<EmptyStatePurchased placeholder={placeholder} />}
      contentContainerStyle={[styles.list, isMerova && styles.roomy]}
      {...store.paging}
    />
  );
});

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  roomy: { gap: 20, padding: 20 },
});
