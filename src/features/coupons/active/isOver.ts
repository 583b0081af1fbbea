import { runsOut } from '../purchase/bought/runsOut';
import type { BoughtCoupon } from '../purchase/contract';

type Coupon = Pick<BoughtCoupon, 'activationType' | 'deliveryInfo' | 'endAtISOstring'>;

/** Whether a bought coupon had to be used by now. One without an end never has. */
export const isOver = (coupon: Coupon, now: number) =>
  Boolean(coupon.endAtISOstring && runsOut(coupon) && Date.parse(coupon.endAtISOstring) <= now);
