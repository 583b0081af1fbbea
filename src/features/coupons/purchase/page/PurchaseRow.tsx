/*
 * Shows the price and the purchase button in a bar, with the error about colour and size above and
 * the safe purchase text below. The button doesn't buy by itself: it calls the store's `start`,
 * and the modals of the page take over from what the store then holds. Coins come from the coupon,
 * but the price in currency and the road type come from the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { FieldError } from '@/ui/fields/FieldError';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import type { CouponInfo } from '../contract';
import { isShipped } from '../deliveryMethods';
import { Price } from '../look/Price';
import { PriceButton } from '../look/PriceButton';
import { PurchaseBar } from '../look/PurchaseBar';
import { SafePurchaseText } from '../look/SafePurchaseText';
import { useCouponInfoStore } from '../StoreCouponInfo';

/**
 * The donation and credit roads have their own words and are tested first. The remaining roads,
 * and an undefined one, are told apart only by whether something is shipped.
 */
function getLabel(roadType: number | undefined) {
  if (roadType === activationTypeCodes.DONATION) return t('CouponInfo:purchaseRow.donate');
  if (roadType === activationTypeCodes.FIT_CREDIT_COINS) return t('CouponInfo:purchaseRow.load');
  return t(isShipped(roadType) ? 'CouponInfo:purchaseRow.order' : 'CouponInfo:purchaseRow.buy');
}

/** The bar at the foot of the page: the price, and the button that starts the purchase. */
export const PurchaseRow = observer(function PurchaseRow({ coupon }: { coupon: CouponInfo }) {
  const store = useCouponInfoStore();
  const { priceInCurrency } = store;
  // Busy both while the purchase is being started and while the coupon is being refreshed, since a
  // refresh may change what the button is about to act on.
  const isLoading = store.start.isRunning || store.load.isRefreshing;
  // Shared by both kinds of button, so they can't differ in text, busy state or action.
  // PriceButton also takes the price, while the Merova button has none and gets it in a view
  // beside it.
  const button = { text: getLabel(store.roadType), isLoading, onPress: store.start.run };
  return (
    <PurchaseBar>
      <FieldError isCentered text={store.colorSizeError} style={styles.error} />
      {store.rootStore.userInfoStore.segmentId === MEROVA_SEGMENT_ID ? (
        <View style={styles.row}>
          <View style={styles.price}>
            <Price coins={coupon.couponCoins} priceInCurrency={priceInCurrency} />
          </View>
          <MerovaButton
            {...button}
            isSmallerFontSize
            height={52}
            testID="merovaCouponInfoPurchaseBtn"
            style={styles.merovaButton}
          />
        </View>
      ) : (
        <PriceButton {...button} coins={coupon.couponCoins} priceInCurrency={priceInCurrency} />
      )}
      <SafePurchaseText priceInCurrency={priceInCurrency} />
    </PurchaseBar>
  );
});

/**
 * The button's width is fixed at 120, and `flex: 1` gives the price what is left of the row.
 */
const styles = StyleSheet.create({
  error: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  price: { flex: 1, alignItems: 'flex-start' },
  merovaButton: { width: 120 },
});
