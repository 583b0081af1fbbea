import { StyleSheet, View, type ColorValue } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { TitleBig } from '@/ui/text/texts';
import type { PriceInCurrency } from '../../catalogue/couponType';

interface Props {
  coins: number;
  priceInCurrency?: PriceInCurrency | null;
  color?: ColorValue;
  fontSize?: number;
}

/** The shekels that stand before the coins of a mixed price. */
export const getPrice = (priceInCurrency?: PriceInCurrency | null) =>
  priceInCurrency?.ils ? `₪${priceInCurrency.ils} + ` : '';

/** A price as a sum, which reads left to right in every language. */
export function Price({ coins, priceInCurrency, color = theme.text, fontSize = 18 }: Props) {
  return (
    <View testID="price" style={[styles.row, getLtrRow()]}>
      <TitleBig color={color} fontSize={fontSize} style={[styles.text, directionStyles.ltr]}>
        {getPrice(priceInCurrency) + formatWithCommas(coins)}
      </TitleBig>
      <CoinImage size={fontSize + 3} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6 },
  text: { fontFamily: theme.fonts.bold },
});
