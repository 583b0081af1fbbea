import { trimDecimal } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getIsOnline, type CouponType } from '../catalogue/couponType';

const ALWAYS_OPEN = '24/7';

/** The branch's place. One that never closes is on no map. */
export function getCouponPlace({ location, branchLocation }: Pick<CouponType, 'location' | 'branchLocation'>) {
  const place = location || branchLocation;
  return place === ALWAYS_OPEN ? t('findCouponsScreenNew:couponCard.online') : place;
}

export const formatKilometres = (metres: number) =>
  t('findCouponsScreenNew:couponCard.distance', { distanceInKilometers: trimDecimal(metres / 1000) });

/** Where a coupon is used, such as "1.2 km · Tel Aviv". Empty for a coupon without a location. */
export function getLocationLine(item: CouponType): string {
  if (getIsOnline(item)) return t('findCouponsScreenNew:couponCard.online');

  const distance = item.distance && formatKilometres(item.distance);
  return [distance, getCouponPlace(item)].filter(Boolean).join(' · ');
}
