import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { formatShekels } from '@/features/coupons/purchase/shekels';
import { Checkbox } from '@/ui/choices/Checkbox';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { FieldError } from '@/ui/fields/FieldError';
import { Body, Caption } from '@/ui/text/typography';
import { useCardPurchaseStore } from './StorePurchaseWithCreditCard';

/** The saved card or another, and whether to save that one. A choice that would be ignored is not offered. */
export const CardChoice = observer(function CardChoice() {
  const store = useCardPurchaseStore();
  const { lastFourDigits, requiredWay } = store;
  if (store.priceAfterDiscount === 0) return null;
  if (requiredWay) return <Caption>{t(`PurchaseWithCreditCard:way.${requiredWay}`)}</Caption>;
  return (
    <>
      {Boolean(lastFourDigits) && (
        <RadioGroup
          options={[
            { value: false, label: t('creditCardScreen:endsWith', { lastFourDigits }), testID: 'savedCard' },
            { value: true, label: t('PurchaseWithCreditCard:otherCard'), testID: 'otherCard' },
          ]}
          value={store.isOtherCard}
          onChange={store.setIsOtherCard}
          disabled={store.purchase.isRunning}
          accessibilityLabel={t('PurchaseWithCreditCard:cardChoice')}
        />
      )}
      {store.way !== 'savedCard' && !store.load.data?.isHideSaveCreditCardForLater && (
        <Checkbox value={store.isSaveForLater} onPress={store.toggleIsSaveForLater} testID="saveCard">
          <Body style={styles.label}>{t('PurchaseWithCreditCard:saveForLater')}</Body>
        </Checkbox>
      )}
    </>
  );
});

/** The tick that a payment needs, beside the sum that will be charged. */
export const Confirmation = observer(function Confirmation() {
  const store = useCardPurchaseStore();
  const price = formatShekels(store.sumToCharge);
  return (
    <>
      <Checkbox value={store.isConfirmed} onPress={store.toggleIsConfirmed} testID="confirmPayment">
        <Body style={styles.label}>{t('PurchaseWithCreditCard:confirm', { price })}</Body>
      </Checkbox>
      {store.isShowMustConfirmError && <FieldError isCentered text={t('PurchaseWithCreditCard:mustConfirm')} />}
    </>
  );
});

const styles = StyleSheet.create({ label: { flex: 1 } });
