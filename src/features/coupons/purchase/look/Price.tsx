import { type ColorValue, StyleSheet, type TextStyle, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { TitleBig } from '@/ui/text/texts';
import type { PriceInCurrency } from '../../catalogue/couponType';
import { formatShekels } from '../shekels';

interface Props {
  coins?: number | null;
  priceInCurrency?: PriceInCurrency | null;
  color?: ColorValue;
  fontSize?: number;
  fontFamily?: TextStyle['fontFamily'];
  /** Sets the coin off from a button of its own colour. */
  hasRim?: boolean;
}

/**
 * A price, as it is written everywhere: "900", the coin, and "+ ₪149" where it also costs money. It reads left to right
 * in every language. One that is too long for its place takes two lines.
 */
export function Price(props: Props) {
  const { coins, priceInCurrency, color = theme.text, fontSize = 18, fontFamily = theme.fonts.bold, hasRim } = props;
  const ils = priceInCurrency?.ils;
  const text = [directionStyles.ltr, { fontFamily, lineHeight: fontSize + 8 }];
  return (
    <View testID="price" style={[styles.row, styles.wrapping, getLtrRow()]}>
      {coins != null && (
        <View style={[styles.row, getLtrRow()]}>
          <TitleBig
            isWithoutScale
            aria-label={t('displays:coins', { coins })}
            color={color}
            fontSize={fontSize}
            style={text}
          >
            {formatWithCommas(coins)}
          </TitleBig>
          <View style={hasRim && styles.rim}>
            <CoinImage size={fontSize} />
          </View>
        </View>
      )}
      {!!ils && (
        <TitleBig isWithoutScale color={color} fontSize={fontSize} style={text}>
          {`${coins != null ? '+ ' : ''}₪${formatShekels(ils)}`}
        </TitleBig>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: 5 },
  wrapping: { flexWrap: 'wrap' },
  rim: { padding: 1.5, borderRadius: 50, backgroundColor: theme.surface },
});
