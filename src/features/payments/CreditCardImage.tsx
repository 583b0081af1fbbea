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
/** Narrower than that, all of it is drawn smaller, and half of its number left out. */
const FULL_WIDTH = 190;
const HIDDEN = '••••';

/** A card in the edition's colours, showing the digits of the saved one. */
export function CreditCardImage({ lastFourDigits, width }: { lastFourDigits?: string | null; width: number }) {
  const scale = Math.min(1, width / FULL_WIDTH);
  const size = { width, height: width / 1.6, padding: 16 * scale, borderRadius: 16 * scale };
  return (
    // An iPhone cuts a gradient's own shadow.
    <View style={[styles.raised, { borderRadius: size.borderRadius }]}>
      <Gradient isHorizontal style={[styles.card, size]} testID="creditCard">
        <View style={[styles.top, getLtrRow()]}>
          <View style={[styles.chip, { width: 34 * scale, height: 25 * scale, borderRadius: 6 * scale }]} />
          <Icon name="card-outline" size={24 * scale} color={theme.onAccent} />
        </View>
        <Figure isCentered isWithoutScale fontSize={width / 12} color={theme.onAccent} style={directionStyles.ltr}>
          {[HIDDEN, HIDDEN, HIDDEN, lastFourDigits || HIDDEN].slice(scale < 1 ? 2 : 0).join(' ')}
        </Figure>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  raised: { alignSelf: 'center', boxShadow: theme.shadow.raised },
  card: { justifyContent: 'space-between' },
  top: { alignItems: 'center', justifyContent: 'space-between' },
  chip: { borderWidth: 1, borderColor: CHIP_EDGE, backgroundColor: CHIP_GOLD },
});
