import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { formatPhone } from '@/core/format/phone';
import { useRootStore } from '@/core/rootStore';
import { Popups } from '@/ui/overlay/Popups';
import { getAfterPurchaseProps } from '../purchase/bought/afterPurchaseProps';
import { ModalAfterPurchaseCoupon } from '../purchase/bought/ModalAfterPurchaseCoupon';
import { ModalCouponPurchaseSuccessful } from '../purchase/bought/ModalCouponPurchaseSuccessful';

const { COUPON_INFO_MODAL_AFTER_PURCHASE_OK_BUTTON: OK_EVENT, COUPON_INFO_MODAL_AFTER_PURCHASE_CLOSED: CLOSE_EVENT } =
  analyticsEvents;

/** What the selected coupon opened when it was bought: its code, its order, or the thanks for a donation. */
export const MyCouponsModals = observer(function MyCouponsModals() {
  const store = useRootStore().screens.storeMyCoupons;
  const coupon = store.selectedActiveCoupon;
  if (!coupon) return null;
  return (
    <Popups>
      <ModalAfterPurchaseCoupon
        {...getAfterPurchaseProps(coupon)}
        isVisible={store.modal === 'coupon'}
        isFetchingCouponCode={store.shopCodes.isFetching(coupon)}
        onPressOk={() => store.closeModal(OK_EVENT)}
        onPressClose={() => store.closeModal(CLOSE_EVENT)}
      />
      <ModalCouponPurchaseSuccessful
        isVisible={store.modal === 'order'}
        couponTitle={coupon.couponTitle}
        deliveryInfo={coupon.deliveryInfo && { ...coupon.deliveryInfo, phone: formatPhone(coupon.deliveryInfo.phone) }}
        isPhoneCallCoupon={coupon.activationTypeAttributes?.isPhoneCallCoupon}
        onPress={() => store.closeModal()}
      />
    </Popups>
  );
});
