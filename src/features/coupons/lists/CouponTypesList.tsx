import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { List, type ListProps } from '@/ui/lists/List';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { CouponCardList } from '../cards/CouponCardList';
import { couponTypesListSizeParams as sizes } from '../cards/couponTypesListSizeParams';
import type { ListCardProps } from '../cards/ListCard';
import type { CouponType } from '../catalogue/couponType';
import { EmptyCategoryScreen } from './EmptyCategoryScreen';
import { toGridCells, type CardSizes, type GridCell } from './gridCells';

interface Props extends Omit<ListProps<GridCell>, 'data' | 'renderItem' | 'ref'> {
  couponTypes: readonly CouponType[];
  cardSizes?: CardSizes;
  /** What every card gets. */
  cardProps?: Omit<ListCardProps, 'item' | 'isCardBig' | 'index'>;
}

/** The grid of coupon cards. It takes the states and the paging of a `List`. */
export const CouponTypesList = observer(function CouponTypesList({
  couponTypes,
  cardSizes = 'mixed',
  cardProps,
  ...listProps
}: Props) {
  const isOneColumn = cardSizes === 'big';
  // Without a logo over its top edge, a card needs less room above it.
  const row = [styles.row, cardProps?.isForSelfService && styles.closeRow];

  const grid = useRef<FlatList<GridCell>>(null);
  const isLoading = listProps.load?.status === 'loading';

  // The skeleton is taller than the screen, so another category or sort would open part of the way down.
  useEffect(() => {
    if (isLoading) grid.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isLoading]);

  function renderCell({ item, isCardBig, index }: GridCell) {
    if (!item) return null;
    const card = <CouponCardList {...cardProps} item={item} isCardBig={isCardBig} index={index} />;
    return isOneColumn ? <View style={row}>{card}</View> : card;
  }

  return (
    <List
      testID="couponGrid"
      placeholder={<FeedLoader cardSizes={cardSizes} />}
      ListEmptyComponent={<EmptyCategoryScreen />}
      contentContainerStyle={styles.content}
      initialNumToRender={4}
      windowSize={7}
      {...listProps}
      key={cardSizes}
      ref={grid}
      data={toGridCells(couponTypes, cardSizes)}
      numColumns={isOneColumn ? 1 : 2}
      columnWrapperStyle={isOneColumn ? undefined : row}
      renderItem={({ item }) => renderCell(item)}
    />
  );
});

function FeedLoader({ cardSizes }: { cardSizes: CardSizes }) {
  return (
    <View>
      {cardSizes !== 'small' && (
        <CardsSkeleton rows={cardSizes === 'big' ? 2 : 1} pictureHeight={sizes.bigCardImageHeight} />
      )}
      {cardSizes !== 'big' && <CardsSkeleton columns={2} pictureHeight={sizes.cardImageHeight} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // On a tablet the logos stand out further.
  content: { paddingTop: Math.max(sizes.flatlistPaddingTop, sizes.bigLogoSize / 2 - sizes.flatlistMarginTop) },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: sizes.flatlistMarginTop,
    paddingHorizontal: sizes.spaceBetweenCards,
  },
  closeRow: { paddingTop: 10 },
});
