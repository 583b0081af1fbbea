import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { Gradient } from '@/ui/layout/Gradient';
import { directionStyles } from '@/ui/text/direction';
import { Figure, Caption } from '../groups/typography';

const CHIP_GOLD = '#F6D27A';
const HIDDEN = '••••';

/** A card in the edition's colours, showing the digits of the saved one. */
export function CreditCardImage({ lastFourDigits, width }: { lastFourDigits?: string | null; width: number }) {
  return (
    <Gradient isHorizontal style={[styles.card, { width, height: width / 1.6 }]} testID="creditCard">
      <View style={styles.top}>
        <View style={styles.chip} />
        <Icon name="card-outline" size={24} color={theme.onAccent} />
      </View>
      <Figure isCentered isWithoutScale fontSize={width / 12} color={theme.onAccent} style={directionStyles.ltr}>
        {[HIDDEN, HIDDEN, HIDDEN, lastFourDigits || HIDDEN].join(' ')}
      </Figure>
    </Gradient>
  );
}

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
  card: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 16,
    boxShadow: theme.shadow.raised,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: { width: 34, height: 25, borderRadius: 6, backgroundColor: CHIP_GOLD },
  lockRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  lockText: { flexShrink: 1 },
});
