import type { StyleProp, TextStyle } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { FONT_BOLD, FONT_SEMI } from '@/editions/fonts';
import { useCountUp } from '../progress/useCountUp';
import { TextRegular } from '../text/texts';
import { getCoinsDecimal, getCoinsFont } from './coinFigures';

/** A coin amount with smaller decimals, sized by its length. It counts its way to each new amount. */
export function CoinsFigure({
  coins,
  style,
  testID,
}: {
  coins: number;
  style?: StyleProp<TextStyle>;
  testID?: string;
}) {
  // Rounded first, so that the whole part and the decimals agree: 2.999 is 3.
  const shown = Number(useCountUp(coins).toFixed(2));
  const whole = formatWithCommas(Math.trunc(shown));
  const isLong = whole.length >= (isRightToLeft() ? 9 : 6);
  const look = { color: TEXT_LIGHT_BLACK };
  return (
    <TextRegular testID={testID} style={[look, { fontFamily: FONT_SEMI }, getCoinsFont(whole), style]}>
      {whole}
      <TextRegular fontSize={isLong ? 11 : 13} style={[look, { fontFamily: FONT_BOLD }]}>
        {getCoinsDecimal(shown)}
      </TextRegular>
    </TextRegular>
  );
}
