import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { List } from '@/ui/lists/List';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { EmptyStatePurchased } from './emptyStates';
import { formatCouponsForCard } from './formatCouponsForCard';
import { MerovaItem } from './MerovaItem';
import { PurchasedRow } from './PurchasedRow';
import { useSeen } from './useSeen';

/** The coupons that the user bought, page by page. */
export const ActivatedCouponsList = observer(function ActivatedCouponsList({ isMerova }: { isMerova?: boolean }) {
  const store = useRootStore().screens.storeMyCoupons;
  useSeen(store.activatedCouponsArray);
  const Item = isMerova ? MerovaItem : PurchasedRow;
  return (
    <List
      load={store.load}
      data={formatCouponsForCard(store.activePurchasedCouponsArray, store.expiredCouponsArray, store.asOf)}
      keyExtractor={({ coupon }) => String(coupon.couponId)}
      renderItem={({ item }) => <Item {...item} onPress={() => store.openPurchasedCoupon(item.coupon)} />}
      placeholder={isMerova ? <CardsSkeleton /> : undefined}
      ListEmptyComponent={<EmptyStatePurchased />}
      contentContainerStyle={[styles.list, isMerova && styles.roomy]}
      {...store.paging}
    />
  );
});

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  roomy: { gap: 20, padding: 20 },
});
