import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { Gradient } from '@/ui/layout/Gradient';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { Figure } from '@/ui/text/typography';

const CHIP_GOLD = '#F6D27A';
/** Keeps the chip in sight on a yellow card. */
const CHIP_EDGE = 'rgba(0, 0, 0, 0.35)';
const HIDDEN = '••••';

/** A card in the edition's colours, showing the digits of the saved one. */
export function CreditCardImage({ lastFourDigits, width }: { lastFourDigits?: string | null; width: number }) {
  return (
    <Gradient isHorizontal style={[styles.card, { width, height: width / 1.6 }]} testID="creditCard">
      <View style={[styles.top, getLtrRow()]}>
        <View style={styles.chip} />
        <Icon name="card-outline" size={24} color={theme.onAccent} />
      </View>
      <Figure isCentered isWithoutScale fontSize={width / 12} color={theme.onAccent} style={directionStyles.ltr}>
        {[HIDDEN, HIDDEN, HIDDEN, lastFourDigits || HIDDEN].join(' ')}
      </Figure>
    </Gradient>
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
  top: { alignItems: 'center', justifyContent: 'space-between' },
  chip: { width: 34, height: 25, borderRadius: 6, borderWidth: 1, borderColor: CHIP_EDGE, backgroundColor: CHIP_GOLD },
});
