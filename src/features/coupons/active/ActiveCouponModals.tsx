/*
 * Puts up the popup that the store of active coupons asks for, about the coupon selected there.
 * The store's single modal value decides which of the three is visible, so no two show at once.
 * Closing goes back through the store, and for the popup with the code it is reported to analytics
 * first.
 */
import { observer } from 'mobx-react-lite';
import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { Popups } from '@/ui/overlay/Popups';
import { ModalDeleteActiveCouponCommon } from '../hide/ModalDeleteActiveCouponCommon';
import { getAfterPurchaseProps } from '../purchase/bought/afterPurchaseProps';
import { ModalAfterPurchaseCoupon } from '../purchase/bought/ModalAfterPurchaseCoupon';
import { ModalCouponPurchaseSuccessful } from '../purchase/bought/ModalCouponPurchaseSuccessful';
import { useMyActiveCouponsStore } from './StoreMyActiveCoupons';

/** The selected coupon's order, its code, or the question of why it should go. */
export const ActiveCouponModals = observer(function ActiveCouponModals() {
  const {
    currentSelectedCoupon: coupon,
    modal,
    shopCodes,
    closeModal,
    insertHideActiveCouponReason,
  } = useMyActiveCouponsStore();
  // Without a selected coupon nothing is mounted, whatever modal says. The return stands after the
  // hook, so the order of hooks never changes.
  if (!coupon) return null;
  const { activationType, couponTypeId, businessId } = coupon;

  // Serves both ways out of the code popup, which differ only in the event they send. The other
  // two popups are handed closeModal itself and send no event from here.
  function closeWith(eventName: string) {
    sendAnalyticsEvent(eventName, { activationType, couponTypeId });
    closeModal();
  }

  // Only logs the press and leaves the popup open. Unlike closeWith it uses a numbered event, and
  // it adds the id of the business.
  function reportPhoneCall() {
    const event = analyticEventNumbers.HOME_ACTIVE_COUPON_PRESS_CALL_FOR_ACTIVATION;
    logAnalyticEvent(event, { activationType, couponTypeId, businessId });
  }

  // The shared purchase props are spread first, so the visibility and handlers given here win over
  // any of the same name. The three popups stay mounted while a coupon is selected, and isVisible
  // alone switches between them.
  return (
    <Popups>
      <ModalCouponPurchaseSuccessful
        isVisible={modal === 'order'}
        couponTitle={coupon.couponTitle}
        deliveryInfo={coupon.deliveryInfo}
        isPhoneCallCoupon={coupon.activationTypeAttributes?.isPhoneCallCoupon}
        onPress={closeModal}
      />
      <ModalAfterPurchaseCoupon
        {...getAfterPurchaseProps(coupon)}
        isVisible={modal === 'coupon'}
        isFetchingCouponCode={shopCodes.isFetching(coupon)}
        onPressOk={() => closeWith(analyticsEvents.HOME_ACTIVE_COUPON_POPUP_OK)}
        onPressClose={() => closeWith(analyticsEvents.HOME_ACTIVE_COUPON_POPUP_CLOSE)}
        onPressPhoneCall={reportPhoneCall}
      />
      <ModalDeleteActiveCouponCommon
        isVisible={modal === 'hide'}
        onHide={insertHideActiveCouponReason}
        onClose={closeModal}
      />
    </Popups>
  );
});
