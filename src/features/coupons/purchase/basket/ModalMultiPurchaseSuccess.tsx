/*
 * Tells of a paid basket in a modal on the coupon's page, for as long as `isMultiPurchaseSuccess`
 * is true on that page's store. The backdrop, the close icon and the OK button all put the flag
 * back to false, and OK then goes on to the user's coupons. The modal keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { TitleMed } from '@/ui/text/texts';
import { PurchasePicture } from '../look/PurchasePicture';
import type { StoreCouponInfo } from '../StoreCouponInfo';

function close(store: StoreCouponInfo) {
  store.isMultiPurchaseSuccess = false;
}

/** Tells that a basket was paid, and leads to its coupons. */
export const ModalMultiPurchaseSuccess = observer(function ModalMultiPurchaseSuccess({
  store,
}: {
  store: StoreCouponInfo;
}) {
  const title = t('multiCouponPurchase:SuccessPopUp.successText');
  return (
    <PendrixCommonModal
      isVisible={store.isMultiPurchaseSuccess}
      accessibilityLabel={title}
      okText={t('multiCouponPurchase:SuccessPopUp.buttonText')}
      testIdOkBtn="basketSuccessOk"
      onBackdropPress={() => close(store)}
      onOkPress={() => {
        // Cleared before leaving, since the flag lives in the store: left true, it would show the
        // modal again on a page that is still mounted.
        close(store);
        navigate(routes.MyCoupons, { isFromMultiPurchase: true });
      }}
    >
      <CloseIconButton onPressClose={() => close(store)} />
      <PurchasePicture name="basketImg" />
      <TitleMed role="heading" style={styles.title}>
        {title}
      </TitleMed>
    </PendrixCommonModal>
  );
});

const styles = StyleSheet.create({ title: { marginTop: 16 } });
