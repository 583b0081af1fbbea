import { StyleSheet, View, type ColorValue } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { TitleBig } from '@/ui/text/texts';
import type { PriceInCurrency } from '../../catalogue/couponType';
import { formatShekels } from '../shekels';

interface Props {
  coins: number;
  priceInCurrency?: PriceInCurrency | null;
  color?: ColorValue;
}

/** The shekels that stand before the coins of a mixed price. */
const getPrice = (priceInCurrency?: PriceInCurrency | null) =>
  priceInCurrency?.ils ? `₪${formatShekels(priceInCurrency.ils)} + ` : '';

/** A price as a sum, which reads left to right in every language. */
export function Price({ coins, priceInCurrency, color = theme.text }: Props) {
  return (
    <View testID="price" style={[styles.row, getLtrRow()]}>
      <TitleBig color={color} style={[styles.text, directionStyles.ltr]}>
        {getPrice(priceInCurrency) + formatWithCommas(coins)}
      </TitleBig>
      <View style={styles.rim}>
        <CoinImage size={21} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6 },
  // Sets the coin off from a button of its own colour.
  rim: { padding: 1.5, borderRadius: 50, backgroundColor: theme.surface },
  text: { fontFamily: theme.fonts.bold },
});
