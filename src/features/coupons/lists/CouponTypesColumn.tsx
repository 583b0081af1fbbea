import { FlatListWithImpressions } from '@/ui/lists/FlatListWithImpressions';
import { List, type ListProps } from '@/ui/lists/List';
import { ListCardCouponTypeUi } from '../cards/ListCardCouponTypeUi';
import type { CouponType } from '../catalogue/couponType';
import { EmptyCategoryScreen } from './EmptyCategoryScreen';

interface Props extends Omit<ListProps<CouponType>, 'data' | 'renderItem' | 'ref'> {
  couponTypes: readonly CouponType[];
  onCardPress: (item: CouponType) => unknown;
  /** With it, the rows report impressions from this one of `performanceDataForBusinessOrigins`. */
  originForPerformanceData?: number;
}

/** The column of coupon rows. It takes the states and the paging of a `List`. */
export function CouponTypesColumn({ couponTypes, onCardPress, originForPerformanceData: origin, ...rest }: Props) {
  const listProps = {
    testID: 'couponColumn',
    data: couponTypes,
    keyExtractor: (item: CouponType) => String(item.couponTypeId),
    renderItem: ({ item }: { item: CouponType }) => <ListCardCouponTypeUi item={item} onPress={onCardPress} />,
    ListEmptyComponent: <EmptyCategoryScreen />,
    ...rest,
  };
  if (origin === undefined) return <List {...listProps} />;
  return <FlatListWithImpressions {...listProps} getExtraForImpressions={() => ({ origin })} />;
}
