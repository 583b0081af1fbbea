import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { Icon } from '@/ui/Icon';
import { Caption } from '@/ui/text/typography';
import { usePaymentLook } from './paymentLook';

/** Says that the payment is secure. */
export const LockRow = observer(function LockRow() {
  const { lock, lockText } = usePaymentLook();
  return (
    <View style={styles.lockRow}>
      <Icon {...lock} size={20} />
      <Caption style={[styles.lockText, lockText]}>{t('creditCardScreen:lockRow')}</Caption>
    </View>
  );
});

const styles = StyleSheet.create({
  lockRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  lockText: { flexShrink: 1 },
});
