import { formatDate, getDiff, inJerusalem } from '@/core/format/dates';
import { runsOut } from '../purchase/bought/runsOut';
import type { ActivatedCoupon } from './contract';

/** A bought coupon with what its card shows of it. */
export interface PurchasedCard {
  coupon: ActivatedCoupon;
  /** It is over, and drawn faded. */
  isExpired: boolean;
  picture: string | null | undefined;
  purchaseDate: string;
  /** Whole days; nothing for a coupon that does not run out. */
  daysLeft: number | undefined;
}

const toCard = (coupon: ActivatedCoupon, isExpired: boolean, now: number): PurchasedCard => ({
  coupon,
  isExpired: isExpired && runsOut(coupon),
  picture: coupon.couponImage || coupon.businessImage,
  purchaseDate: formatDate(inJerusalem(coupon.createdAt), 'DD.MM.YYYY'),
  daysLeft:
    coupon.endAtISOstring && runsOut(coupon) ? Math.max(getDiff(coupon.endAtISOstring, now, 'days'), 0) : undefined,
});

/** The cards of the purchased list: the active coupons, then the expired ones. */
export const formatCouponsForCard = (active: ActivatedCoupon[], expired: ActivatedCoupon[], now: number) => [
  ...active.map((coupon) => toCard(coupon, false, now)),
  ...expired.map((coupon) => toCard(coupon, true, now)),
];
