import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { tidyText } from '@/core/validation/tidyText';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FieldError } from '@/ui/fields/FieldError';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { Strong } from '@/ui/text/typography';
import { useCardPurchaseStore } from './StorePurchaseWithCreditCard';

/** The field for a discount code, where the server offers one. */
export const DiscountEntry = observer(function DiscountEntry() {
  const { load, discount, purchase } = useCardPurchaseStore();
  if (!load.data?.isDiscountAvailable) return null;
  const label = t('PurchaseWithCreditCard:discountCode.placeholder');
  return (
    <View style={styles.root}>
      <View style={styles.row}>
        <View style={styles.field}>
          <PendrixTextInput
            value={discount.discountInput}
            onChangeText={discount.setDiscountInput}
            onSubmitEditing={() => purchase.isRunning || discount.check.run()}
            placeholder={label}
            accessibilityLabel={label}
            iconName="pricetag-outline"
            autoCapitalize="characters"
            autoCorrect={false}
            testID="discountInput"
          />
        </View>
        <PendrixButton
          variant="outlined"
          text={t('PurchaseWithCreditCard:discountCode.apply')}
          isLoading={discount.check.isRunning}
          disabled={!tidyText(discount.discountInput) || purchase.isRunning}
          onPress={discount.check.run}
          style={styles.button}
          testID="applyDiscount"
        />
      </View>
      <FieldError text={discount.discountError} />
      {Boolean(discount.discountText) && <Strong color={theme.success}>{discount.discountText}</Strong>}
    </View>
  );
});

const styles = StyleSheet.create({
  root: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { minWidth: 96 },
  field: { flex: 1 },
});
