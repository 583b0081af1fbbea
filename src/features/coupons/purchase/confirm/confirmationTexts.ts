import { t } from '@/core/i18n/t';
import { multiOptionDeliveryTypes } from '../deliveryMethods';

const HOUR = 60;
const DAY = 24 * HOUR;
const KEY = 'couponInfo:ModalConfirmPurchase';

/** How long a coupon is valid, in words. */
export function formatMinutesToDisplay(time: number): string {
  if (time < HOUR) return t(`${KEY}.minutes`, { time });
  if (time === HOUR) return t(`${KEY}.oneHour`, { time });
  if (time === 2 * HOUR) return t(`${KEY}.twoHours`, { time });
  if (time < DAY) return t(`${KEY}.hours`, { time: Math.round(time / HOUR) });
  if (time === DAY) return t(`${KEY}.oneDay`);
  if (time === 2 * DAY) return t(`${KEY}.twoDays`);
  return t(`${KEY}.days`, { time: Math.round(time / DAY) });
}

export function getDeliveryTypeText(selectedDeliveryMethod: number | undefined): string {
  if (selectedDeliveryMethod === multiOptionDeliveryTypes.DOORSTEP_DELIVERY)
    return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:doorstepDelivery');
  if (selectedDeliveryMethod === multiOptionDeliveryTypes.COLLECTING_POINT_DELIVERY)
    return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:collectingPointDelivery');
  return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:pickUp');
}
