/*
 * Confirms an ordered product with a heading worded for the segment and the order's details
 * beneath it. `getHeading` makes a title and perhaps a description, which are spread into the
 * modal, while `getOrderDetails` turns the delivery info into the rows that `OrderDetails` shows.
 * The button and the backdrop both call `onPress`, and hiding the modal is left to the parent.
 */
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID, MEROVA_SEGMENT_ID, type SegmentId, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import type { DeliveryInfo } from '../contract';
import { PurchasePicture } from '../look/PurchasePicture';
import { getOrderDetails, getPickupName } from './orderDetails';
import { OrderDetails } from './OrderDetails';

interface Order {
  couponTitle?: string;
  /** As it was sent with the purchase or as the server answers it, with its `orderId`. */
  deliveryInfo?: DeliveryInfo;
  isPhoneCallCoupon?: boolean;
  daysToDelivery?: number;
}

/**
 * The first matching segment returns, so the Corvena check at the end is reached only when none
 * before it applied. Only the Tuslan and the general heading carry the arrival line.
 */
function getHeading(order: Order, segmentId: SegmentId | undefined): { title: string; description?: string } {
  const { couponTitle: couponName = '', deliveryInfo = {}, isPhoneCallCoupon, daysToDelivery } = order;
  const title = t('DeliveryForm:ModalCouponPurchaseSuccessful.title', { couponName }, segmentId);
  // Undefined for zero or unknown days, and for a phone call coupon whatever its days.
  const arrival =
    daysToDelivery && !isPhoneCallCoupon
      ? t('DeliveryForm:ModalCouponPurchaseSuccessful.daysToDelivery', { daysToDelivery })
      : undefined;

  if (segmentId === MEROVA_SEGMENT_ID) {
    // A pickup is known by its name, or by the flag alone when no name came with the order.
    const isPickup = getPickupName(deliveryInfo) || deliveryInfo.isShippingPointFromList;
    const pickup = `${couponName}\n${t('DeliveryForm:ModalCouponPurchaseSuccessful.title.merova.pt2.pickup')}`;
    return {
      title,
      description: isPickup ? pickup : t('DeliveryForm:ModalCouponPurchaseSuccessful.title.merova.pt2', { couponName }),
    };
  }
  if (segmentId === TUSLAN_APP_SEGMENT_ID) {
    const line = isPhoneCallCoupon
      ? t('TuslanApp:DeliveryForm:ModalCouponPurchaseSuccessful.title', { couponName })
      : title;
    // Filtering drops a missing arrival, so the description never ends in an empty line.
    return {
      title: t('DeliveryForm:ModalCouponPurchaseSuccessful.tuslanApp.title'),
      description: [line, arrival].filter(Boolean).join('\n'),
    };
  }
  // Other Halvren orders fall through to the general heading below.
  if (segmentId === HALVREN_SEGMENT_ID && isPhoneCallCoupon)
    return {
      title: t('DeliveryForm:ModalCouponPurchaseSuccessful.isPhoneCallCoupon.title', { couponName }, segmentId),
    };
  return getIsCorvenaOrg()
    ? { title: t('CorvenaOrg:DeliveryForm:ModalCouponPurchaseSuccessful.title', { couponName }) }
    : { title, description: arrival };
}

/** Confirms the order of a product, with where it goes. */
export const ModalCouponPurchaseSuccessful = observer(function ModalCouponPurchaseSuccessful({
  isVisible,
  onPress,
  ...order
}: Order & { isVisible: boolean; onPress: () => void }) {
  // Read before the early return, because hooks must run in the same order on every render.
  const { segmentId } = useRootStore().userInfoStore;
  if (!isVisible) return null;
  return (
    <SimpleModal
      {...getHeading(order, segmentId)}
      isVisible
      mainImage={<PurchasePicture name="orderImg" isSmall />}
      bottomComponent={<OrderDetails details={getOrderDetails(order.deliveryInfo ?? {})} />}
      okText={t('DeliveryForm:ModalCouponPurchaseSuccessful.okButton')}
      testIdOkBtn="orderOk"
      onOkPress={onPress}
      onBackdropPress={onPress}
    />
  );
});
