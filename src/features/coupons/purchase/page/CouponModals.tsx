/*
 * Mounts the page's modals side by side and connects them to the coupon's store. Opening is done
 * elsewhere by setting fields of the store: the modals written out here with `isVisible` follow
 * its flags, and the others are given the store or the coupon, or nothing, and find their own
 * state. Closing runs through the small functions above the component, which write to the store
 * and send the matching analytics event.
 */
import { observer } from 'mobx-react-lite';
import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { Popups } from '@/ui/overlay/Popups';
import { ModalMultiPurchaseSuccess } from '../basket/ModalMultiPurchaseSuccess';
import { getAfterPurchaseProps } from '../bought/afterPurchaseProps';
import { leaveAfterOrder } from '../bought/leaveAfterOrder';
import { ModalAfterPurchaseCoupon } from '../bought/ModalAfterPurchaseCoupon';
import { ModalAfterPurchaseDonationMerova } from '../bought/ModalAfterPurchaseDonationMerova';
import { ModalAfterPurchaseFitCreditByHealthCoins } from '../bought/ModalAfterPurchaseFitCreditByHealthCoins';
import { ModalCouponByBraddel } from '../bought/ModalCouponByBraddel';
import { ModalCouponPurchaseSuccessful } from '../bought/ModalCouponPurchaseSuccessful';
import { ModalConfirmPurchase } from '../confirm/ModalConfirmPurchase';
import type { CouponInfo } from '../contract';
import { ModalCriterionMet } from '../criterion/ModalCriterionMet';
import { ColorAndSizeModals } from '../options/ColorAndSizeModals';
import { RefusalOfPurchase } from '../refusals/RefusalOfPurchase';
import { sendPurchaseEvent } from '../roads';
import { type StoreCouponInfo, useCouponInfoStore } from '../StoreCouponInfo';

/**
 * The two names tell how an after-purchase modal was left: by its OK button or by closing it.
 */
const { COUPON_INFO_MODAL_AFTER_PURCHASE_OK_BUTTON: OK_EVENT, COUPON_INFO_MODAL_AFTER_PURCHASE_CLOSED: CLOSE_EVENT } =
  analyticsEvents;

/**
 * Clears all three flags, whichever modal was open, so that one function serves them all and none
 * stays behind. The success modal for orders has a flag of its own that isn't touched here, as its
 * press goes to leaveAfterOrder.
 */
function closeAfterPurchase(store: StoreCouponInfo, eventName: string) {
  store.isModalAfterPurchaseCouponVisible = false;
  store.isModalAfterPurchaseDonationMerovaVisible = false;
  store.isModalAfterPurchaseFitCreditByHealthCoinsVisible = false;
  sendPurchaseEvent(store, eventName);
}

/**
 * Picks three fields out of the coupon, so the rest of it doesn't go into the event.
 */
function reportPhoneCall({ activationType, couponTypeId, businessId }: CouponInfo) {
  const event = analyticEventNumbers.COUPON_INFO_MODAL_AFTER_PURCHASE_COUPON_PRESS_CALL_FOR_ACTIVATION;
  logAnalyticEvent(event, { activationType, couponTypeId, businessId });
}

/**
 * PurchaseRow shows this error above its button. It is cleared when a choice is made in the
 * modals, without waiting for the next attempt to buy.
 */
function clearColorSizeError(store: StoreCouponInfo) {
  store.colorSizeError = null;
}

/** Every modal of a coupon's page, bound to its store. */
export const CouponModals = observer(function CouponModals({ coupon }: { coupon: CouponInfo }) {
  const store = useCouponInfoStore();
  // The props below are worked out even while the modals are hidden, so `result` has to be an
  // object before any purchase is made. Where it is merged with the coupon, it is spread last and
  // its fields win over the coupon's of the same name. In the same way `isVisible` stands after
  // the spreads, so that the store's flag decides.
  const { result } = store;
  return (
    <Popups>
      <ColorAndSizeModals store={store} onChosen={() => clearColorSizeError(store)} />
      <ModalConfirmPurchase coupon={coupon} />
      <RefusalOfPurchase store={store} press={{ repeat: store.repeatPurchase, isBusy: store.load.isRefreshing }} />
      <ModalCriterionMet />
      <ModalAfterPurchaseCoupon
        {...getAfterPurchaseProps({ ...coupon, ...result })}
        isVisible={store.isModalAfterPurchaseCouponVisible}
        onPressOk={() => closeAfterPurchase(store, OK_EVENT)}
        onPressClose={() => closeAfterPurchase(store, CLOSE_EVENT)}
        onPressPhoneCall={() => reportPhoneCall(coupon)}
      />
      <ModalAfterPurchaseDonationMerova
        isVisible={store.isModalAfterPurchaseDonationMerovaVisible}
        isLoading={store.isPurchasing}
        onOkPress={() => closeAfterPurchase(store, OK_EVENT)}
      />
      <ModalAfterPurchaseFitCreditByHealthCoins
        {...result}
        isVisible={store.isModalAfterPurchaseFitCreditByHealthCoinsVisible}
        onClose={() => closeAfterPurchase(store, OK_EVENT)}
      />
      <ModalCouponPurchaseSuccessful
        isVisible={store.isModalCouponPurchaseSuccessVisible}
        couponTitle={coupon.couponTitle}
        deliveryInfo={result.deliveryInfo}
        isPhoneCallCoupon={coupon.activationTypeAttributes?.isPhoneCallCoupon}
        daysToDelivery={result.attributes?.daysToDelivery}
        onPress={() => leaveAfterOrder(store)}
      />
      <ModalCouponByBraddel store={store} />
      <ModalMultiPurchaseSuccess store={store} />
    </Popups>
  );
});
