/*
 * Provides the popups that belong to coupons on the home screen, as a table from the name of a
 * popup's flag to the component that draws it. The popups about one coupon read the selected
 * coupon from the home store and draw Gone instead if there is none. The others take what they
 * need from the user's record, from the preload store, or from a ready-made confirmation popup.
 */
import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import stopwatch from 'fluentui-emoji/icons/flat/stopwatch.svg';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { ShopCodes } from '@/features/coupons/active/ShopCodes';
import { ModalPreloadFitCredit } from '@/features/coupons/fitCreditPreload/ModalPreloadFitCredit';
import { getAfterPurchaseProps } from '@/features/coupons/purchase/bought/afterPurchaseProps';
import { ModalAfterPurchaseCoupon } from '@/features/coupons/purchase/bought/ModalAfterPurchaseCoupon';
import { ModalAfterPurchaseFitCreditByHealthCoins } from '@/features/coupons/purchase/bought/ModalAfterPurchaseFitCreditByHealthCoins';
import { ModalCouponPurchaseSuccessful } from '@/features/coupons/purchase/bought/ModalCouponPurchaseSuccessful';
import { Illustration } from '@/ui/images/Illustration';
import { onPressModalConfirmActivateOk } from '../popups/confirmActions';
import { Gone } from '../popups/Gone';
import type { PopupProps, PopupTable } from '../popups/HomePopups';
import { sendingPopup } from '../popups/simplePopup';
import { useStoreHome } from '../store/useStoreHome';

/**
 * One edition reports the same three actions under other names. The type of call is taken from
 * logAnalyticEvent because that event goes through a different function from the other two.
 */
const events = byEdition<{ ok: string; close: string; call: Parameters<typeof logAnalyticEvent>[0] }>({
  default: {
    ok: analyticsEvents.HOME_ACTIVE_COUPON_POPUP_OK,
    close: analyticsEvents.HOME_ACTIVE_COUPON_POPUP_CLOSE,
    call: analyticEventNumbers.HOME_ACTIVE_COUPON_PRESS_CALL_FOR_ACTIVATION,
  },
  CORVENA_ORG: {
    ok: analyticsEvents.COUPON_INFO_MODAL_AFTER_PURCHASE_OK_BUTTON,
    close: analyticsEvents.COUPON_INFO_MODAL_AFTER_PURCHASE_CLOSED,
    call: analyticEventNumbers.COUPON_INFO_MODAL_AFTER_PURCHASE_COUPON_PRESS_CALL_FOR_ACTIVATION,
  },
});

/**
 * Shows the coupon's details after filling in a shop code that may still be loading. The component
 * observes the stores, so it draws again when the code arrives or another coupon is selected.
 */
const ActiveCoupon = observer(function ActiveCoupon({ onClose }: PopupProps) {
  const coupon = useStoreHome().selectedActiveCoupon;
  // The initialiser function makes one ShopCodes for the life of the popup. Creating it directly
  // in the body would lose the fetched code at the next render.
  const [shopCodes] = useState(() => new ShopCodes());
  // Stands above the early return because hooks must run in every render, and therefore checks for
  // a missing coupon itself. It asks again when the selected coupon changes, and does not wait for
  // the answer.
  useEffect(() => {
    if (coupon) void shopCodes.addAmazonCouponCode(coupon);
  }, [shopCodes, coupon]);
  // The selection can be empty while the popup is still mounted; everything below relies on a
  // coupon being there.
  if (!coupon) return <Gone onClose={onClose} />;

  const { activationType, couponTypeId, businessId } = coupon;
  // Makes a press handler for a given event: the call with the event's name happens during render,
  // and the function it returns runs on the press. OK and close differ in nothing but that name.
  const closeWith = (event: string) => () => {
    // Uses the values taken at render, so the report does not depend on the selection, which
    // closing may change.
    sendAnalyticsEvent(event, { activationType, couponTypeId });
    onClose();
  };
  // The spread comes first, so the props listed after it win if a name occurs twice. A press on
  // the phone call is logged with the business as well, and leaves the popup open.
  return (
    <ModalAfterPurchaseCoupon
      {...getAfterPurchaseProps(shopCodes.fillIn(coupon))}
      isVisible
      isFetchingCouponCode={shopCodes.isFetching(coupon)}
      onPressOk={closeWith(events.ok)}
      onPressClose={closeWith(events.close)}
      onPressPhoneCall={() =>
        logAnalyticEvent(events.call, {
          activationType,
          couponTypeId,
          businessId,
        })
      }
    />
  );
});

/**
 * Has one handler for its single press and reports no event of its own. A coupon without
 * activation attributes passes undefined for the phone call flag.
 */
const OrderedProduct = observer(function OrderedProduct({ onClose }: PopupProps) {
  const coupon = useStoreHome().selectedActiveCoupon;
  if (!coupon) return <Gone onClose={onClose} />;
  return (
    <ModalCouponPurchaseSuccessful
      isVisible
      couponTitle={coupon.couponTitle}
      deliveryInfo={coupon.deliveryInfo}
      isPhoneCallCoupon={coupon.activationTypeAttributes?.isPhoneCallCoupon}
      onPress={onClose}
    />
  );
});

/**
 * Needs no selected coupon, hence no Gone here: the total comes from the user's record, and
 * observing it keeps the shown amount current.
 */
const LoadedFitCredit = observer(function LoadedFitCredit({ onClose }: PopupProps) {
  const { fitCreditTotal } = useRootStore().userInfoStore;
  return <ModalAfterPurchaseFitCreditByHealthCoins isVisible fitCreditTotal={fitCreditTotal} onClose={onClose} />;
});

/**
 * The table holds components, and a hook may run only inside one, so this wrapper exists to fetch
 * the store. It ignores the onClose that the other popups use, which leaves closing to the modal
 * and its store.
 */
function ModalPreloadFitCreditContainer() {
  return <ModalPreloadFitCredit store={useStoreHome().fitCreditPreload} />;
}

/** The modals that a press on one of the home's coupons opens. */
export const couponPopups: PopupTable = {
  modalAfterPurchaseCouponIsVisible: ActiveCoupon,
  isModalCouponPurchaseSuccessfulVisible: OrderedProduct,
  modalAfterPurchaseFitCreditByHealthCoinsIsVisible: LoadedFitCredit,
  modalConfirmActivateIsVisible: sendingPopup('onPressModalConfirmActivateOk', onPressModalConfirmActivateOk, () => ({
    mainImage: <Illustration pictures={[admissionTickets, stopwatch]} />,
    title: t('home:modalConfirmActivate.title'),
    description: t('home:modalConfirmActivate.description'),
    okText: t('home:modalConfirmActivate.button'),
    testIdOkBtn: 'confirmActivateOkBtn',
    cancelText: t('home:popups.notNow'),
  })),
  modalPreloadFitCreditIsVisible: ModalPreloadFitCreditContainer,
};
