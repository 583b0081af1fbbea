import { makeAutoObservable } from 'mobx';

/** A name of this many lines fits beside its price. */
const MIN_LINES_COUPON_NAME = 1;
const LONG_COUPON_NAME_MIN_LINES = 2;
const MAX_LINES = 4;
const SMALLEST_FONT_SIZE = 13;

const COMPACT_HEIGHT = 260;
const HEIGHT_BY_LINES: Record<number, number> = { 1: 230, 2: 240, 3: 310, 4: 320 };

/** Fits the reward's name onto the gold card, one layout at a time, and gives the card's look for it. */
export class CouponNameFit {
  /** 0 until the name has settled. */
  couponNameNumLines = 0;
  iterationCouponName = 0;
  textFontSize = 18;

  constructor() {
    makeAutoObservable(this);
  }

  /** The name did not fit beside its price, so it stands over it. One that fits only there stays there. */
  get isLongName() {
    const lines = this.couponNameNumLines;
    return lines >= LONG_COUPON_NAME_MIN_LINES || (lines === MIN_LINES_COUPON_NAME && this.iterationCouponName > 0);
  }

  get minHeightGoldCouponCard() {
    return (this.isLongName && HEIGHT_BY_LINES[this.couponNameNumLines]) || COMPACT_HEIGHT;
  }

  /** The name is cut only once it can shrink no further. */
  get numberOfLines() {
    return this.textFontSize > SMALLEST_FONT_SIZE ? undefined : MAX_LINES;
  }

  onNameLayout(lines: number) {
    // A screen that another one covers is laid out with no size.
    if (lines === 0) return;
    const isSettled = lines === MIN_LINES_COUPON_NAME || (lines === MAX_LINES && this.iterationCouponName > 0);
    if (!isSettled) this.iterationCouponName += 1;
    if (lines > MAX_LINES && this.textFontSize > SMALLEST_FONT_SIZE) this.textFontSize -= 1;
    else this.couponNameNumLines = Math.min(lines, MAX_LINES);
  }
}
