import { t } from '@/core/i18n/t';
import { multiOptionDeliveryTypes } from '../deliveryMethods';

const HOUR = 60;
const DAY = 24 * HOUR;

/** How long a coupon is valid, in words. */
export function formatMinutesToDisplay(time: number): string {
  if (time < HOUR) return t('couponInfo:ModalConfirmPurchase.minutes', { time });
  if (time === HOUR) return t('couponInfo:ModalConfirmPurchase.oneHour', { time });
  if (time === 2 * HOUR) return t('couponInfo:ModalConfirmPurchase.twoHours', { time });
  if (time < DAY) return t('couponInfo:ModalConfirmPurchase.hours', { time: Math.round(time / HOUR) });
  if (time === DAY) return t('couponInfo:ModalConfirmPurchase.oneDay');
  if (time === 2 * DAY) return t('couponInfo:ModalConfirmPurchase.twoDays');
  return t('couponInfo:ModalConfirmPurchase.days', { time: Math.round(time / DAY) });
}

export function getDeliveryTypeText(selectedDeliveryMethod: number | undefined): string {
  if (selectedDeliveryMethod === multiOptionDeliveryTypes.DOORSTEP_DELIVERY)
    return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:doorstepDelivery');
  if (selectedDeliveryMethod === multiOptionDeliveryTypes.COLLECTING_POINT_DELIVERY)
    return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:collectingPointDelivery');
  return t('CouponInfo:ModalConfirmPurchase.deliveryTypeText:pickUp');
}
