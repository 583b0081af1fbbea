import { type ReactElement, useDeferredValue, useState } from 'react';
import { type NativeScrollEvent, StyleSheet } from 'react-native';
import type { CategoryId } from '@/features/coupons/catalogue/contract';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import { layoutDirection } from '@/platform/layoutDirection';
import { FlatListWithImpressions } from '@/ui/lists/FlatListWithImpressions';

/** The side inset of the carousels, their headers and the search row. */
export const PADDING = 16;

/** What a carousel reports about itself with its impressions and presses. */
export interface CarouselPlace {
  categoryId?: CategoryId;
  /** Its number among the home's carousels, from 1. */
  carouselIndex?: number;
  /** One of `performanceDataForBusinessOrigins`. */
  origin?: number;
}

export interface CarouselCard<Item = CouponType> {
  item: Item;
  /** From 1. */
  itemIndexInArray: number;
  testID: string;
}

interface Props<Item> extends CarouselPlace {
  items: readonly Item[];
  renderCard(card: CarouselCard<Item>): ReactElement;
  /** A centred column that scrolls with the screen, in place of the row. */
  isVertical?: boolean;
  onEndReached?: () => unknown;
}

/** As many as fit the screen's width. */
const FIRST_CARDS = 3;
/** Drawn after the first frame, so that a swipe finds them. The others follow once the row moves. */
const NEAR_CARDS = 5;

/** A row of coupon cards that reports each one the user gets to see. */
export function CouponsCarousel<Item extends Pick<CouponType, 'couponTypeId' | 'businessId'>>({
  items,
  renderCard,
  isVertical,
  onEndReached,
  categoryId,
  carouselIndex,
  origin,
}: Props<Item>) {
  const [hasMoved, setHasMoved] = useState(false);
  const isWhole = isVertical || hasMoved || items.length <= NEAR_CARDS;
  const drawnCount = useDeferredValue(isWhole ? items.length : NEAR_CARDS, FIRST_CARDS);
  const entries = items.slice(0, drawnCount).map((item, index) => ({
    item,
    businessId: item.businessId,
    couponTypeId: item.couponTypeId,
    itemIndexInArray: index + 1,
  }));

  const noteMove = () => setHasMoved(true);
  // An Android phone itself moves a right-to-left row to its start.
  const noteScroll = (scroll: NativeScrollEvent) => layoutDirection.getMoved(scroll) > 1 && noteMove();

  return (
    <FlatListWithImpressions
      data={entries}
      horizontal={!isVertical}
      scrollEnabled={!isVertical}
      onScrollBeginDrag={noteMove}
      onScroll={({ nativeEvent }) => noteScroll(nativeEvent)}
      contentContainerStyle={isVertical ? styles.column : styles.row}
      // One coupon type can stand in a carousel twice.
      keyExtractor={({ couponTypeId, itemIndexInArray }) => `${couponTypeId}-${itemIndexInArray}`}
      renderItem={({ item: { item, itemIndexInArray } }) =>
        renderCard({ item, itemIndexInArray, testID: `CarouselItem-${categoryId}-${itemIndexInArray}` })
      }
      getExtraForImpressions={({ itemIndexInArray }) => ({ origin, itemIndexInArray, categoryId, carouselIndex })}
      entryStyle={!isVertical && styles.entry}
      onEndReached={isWhole ? onEndReached : undefined}
    />
  );
}

const HALF_GAP = 7;

const styles = StyleSheet.create({
  row: { paddingHorizontal: PADDING - HALF_GAP },
  entry: { marginHorizontal: HALF_GAP },
  column: { alignItems: 'center' },
});
