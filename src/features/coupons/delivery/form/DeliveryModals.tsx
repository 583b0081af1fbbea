/*
 * Gathers the popups of the delivery form in one place and connects each to the form's store.
 * Other parts of the form open them by changing the store, never by calling a popup: the shipping
 * point field, for example, sets the flag that is read here. Their answers go back the same way,
 * through the store's setters, and closing the success popup leaves the form.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { Popups } from '@/ui/overlay/Popups';
import { ModalCouponByBraddel } from '../../purchase/bought/ModalCouponByBraddel';
import { ModalCouponPurchaseSuccessful } from '../../purchase/bought/ModalCouponPurchaseSuccessful';
import { ColorAndSizeModals } from '../../purchase/options/ColorAndSizeModals';
import { ModalSelectOption } from '../../purchase/options/ModalSelectOption';
import { RefusalOfPurchase } from '../../purchase/refusals/RefusalOfPurchase';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import { ModalChooseCollectionPoint } from '../pickup/ModalChooseCollectionPoint';
import { leaveForm } from '../purchaseCoupon';

/** Every modal of the delivery form, bound to its store. */
export const DeliveryModals = observer(function DeliveryModals() {
  const store = useDeliveryFormStore();
  // Optional in the params of the form. Without it there is no store for RefusalOfPurchase to
  // read, so that popup is left out altogether.
  const { storeCouponInfo } = store.params;
  // A repeat from the refusal popup runs the same purchase as the button at the foot of the form,
  // and is busy under the same two conditions: a running purchase or a reloading coupon.
  return (
    <Popups>
      <ModalChooseCollectionPoint />
      <ModalSelectOption
        isVisible={store.isModalSelectShippingPointFromList}
        title={t('DeliveryForm:placeholder.shippingLocation')}
        options={store.shippingPointFromListPickerOptions}
        value={store.selectedShippingPointFromList}
        onPressOk={store.setSelectedShippingPoint}
        onPressClose={() => store.setIsModalSelectShippingPointFromList(false)}
      />
      <ColorAndSizeModals store={store} onChosen={store.clearError} />
      <ModalCouponPurchaseSuccessful
        isVisible={store.isModalCouponPurchaseSuccessVisible}
        couponTitle={store.params.couponTitle}
        deliveryInfo={store.order}
        isPhoneCallCoupon={store.params.activationTypeAttributes?.isPhoneCallCoupon}
        daysToDelivery={store.attributes?.daysToDelivery}
        onPress={() => leaveForm(store)}
      />
      <ModalCouponByBraddel store={store} />
      {storeCouponInfo && (
        <RefusalOfPurchase
          store={storeCouponInfo}
          press={{ repeat: store.purchase.run, isBusy: store.purchase.isRunning || storeCouponInfo.load.isRefreshing }}
        />
      )}
    </Popups>
  );
});
