import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { RefusalOfPurchase } from '@/features/coupons/purchase/refusals/RefusalOfPurchase';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { useIsSmallWindow } from '@/ui/layout/useIsSmallWindow';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { CreditCardImage } from '../CreditCardImage';
import { LockRow } from '../LockRow';
import { usePaymentLook } from '../paymentLook';
import { PaymentTopBar } from '../PaymentTopBar';
import { CouponInfo } from './CouponInfo';
import { DiscountEntry } from './DiscountEntry';
import { CardChoice, Confirmation } from './PurchaseChoices';
import {
  CardPurchaseStoreProvider,
  type StorePurchaseWithCreditCard,
  useCardPurchaseStore,
} from './StorePurchaseWithCreditCard';

function getPayText({ priceAfterDiscount, way }: StorePurchaseWithCreditCard) {
  // A discount code may pay for everything.
  if (priceAfterDiscount === 0) return t('PurchaseWithCreditCard:nothingToPay');
  return t(way === 'savedCard' ? 'PurchaseWithCreditCard:payNow' : 'PurchaseWithCreditCard:enterCard');
}

const Purchase = observer(function Purchase() {
  const store = useCardPurchaseStore();
  const { payButton } = usePaymentLook();
  const isSavedCard = store.way === 'savedCard';
  const isSmallWindow = useIsSmallWindow();
  useFreshLoad(store.load);
  return (
    <LoadState load={store.load}>
      <FormScroll contentContainerStyle={[styles.page, isSmallWindow && styles.denser]}>
        <CreditCardImage
          width={isSmallWindow ? 96 : 190}
          lastFourDigits={isSavedCard ? store.lastFourDigits : undefined}
        />
        <CouponInfo />
        <DiscountEntry />
        <CardChoice />
      </FormScroll>
      <ClearOfToasts style={styles.footer}>
        <Confirmation />
        <PendrixButton
          isFinal
          text={getPayText(store)}
          {...payButton}
          isLoading={store.isBusy}
          onPress={store.pay}
          testID="pay"
        />
        <LockRow />
      </ClearOfToasts>
    </LoadState>
  );
});

const Refusal = observer(function Refusal() {
  const store = useCardPurchaseStore();
  const { storeCouponInfo } = store.params;
  return (
    storeCouponInfo && <RefusalOfPurchase store={storeCouponInfo} press={{ repeat: store.pay, isBusy: store.isBusy }} />
  );
});

/** Takes a payment in money, from the saved card or on the hosted page. */
export function ScreenPurchaseWithCreditCard({ params }: ScreenProps<'PURCHASE_WITH_CREDIT_CARD'>) {
  return (
    <CardPurchaseStoreProvider params={params}>
      <ScreenRoot>
        <PaymentTopBar title={t('PurchaseWithCreditCard:TopBar.title')} />
        <Purchase />
        <Popups>
          <Refusal />
        </Popups>
      </ScreenRoot>
    </CardPurchaseStoreProvider>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  denser: { gap: 12, paddingVertical: 12 },
  footer: { gap: 10, paddingHorizontal: 20, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.border },
});
