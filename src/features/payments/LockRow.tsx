import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { Caption } from '@/ui/text/typography';

/** Says that the payment is secure. */
export function LockRow() {
  return (
    <View style={styles.lockRow}>
      <Icon name="lock-closed" size={18} color={theme.textMuted} />
      <Caption style={styles.lockText}>{t('creditCardScreen:lockRow')}</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  lockRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  lockText: { flexShrink: 1 },
});
