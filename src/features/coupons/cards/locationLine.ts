import { trimDecimal } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getCouponPlace, getIsOnline, type CouponType } from '../catalogue/couponType';

const ALWAYS_OPEN = '24/7';

/** Where a coupon is used, such as "1.2 km · Tel Aviv". Empty for a coupon without a location. */
export function getLocationLine(item: CouponType): string {
  const online = t('findCouponsScreenNew:couponCard.online');
  if (getIsOnline(item)) return online;

  const place = getCouponPlace(item);
  const distance =
    item.distance &&
    t('findCouponsScreenNew:couponCard.distance', { distanceInKilometers: trimDecimal(item.distance / 1000) });
  return [distance, place === ALWAYS_OPEN ? online : place].filter(Boolean).join(' · ');
}
