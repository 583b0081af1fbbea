import type { CouponType } from '../catalogue/couponType';

/** "mixed" is the store's rhythm: two rows of small cards follow each of the first three big ones. */
export type CardSizes = 'mixed' | 'small' | 'big';

/** A card, or without an `item` the blank beside a big one. */
export interface GridCell {
  key: string;
  item?: CouponType;
  isCardBig?: boolean;
  /** The card's place in the list, from 1. */
  index?: number;
}

const BIG_PLACES = [1, 6, 11];

/** Lays coupon types out: big cards in one column, the other sizes in two. */
export function toGridCells(couponTypes: readonly CouponType[], cardSizes: CardSizes): GridCell[] {
  return couponTypes.flatMap((item, position) => {
    const index = position + 1;
    const fillsItsRow = cardSizes === 'mixed' && BIG_PLACES.includes(index);
    const card = { key: String(item.couponTypeId), item, index, isCardBig: fillsItsRow || cardSizes === 'big' };
    return fillsItsRow ? [card, { key: `blank-${index}` }] : card;
  });
}
