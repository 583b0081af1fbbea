/*
 * Builds a heading on a shared text base and lays the edition's look over it, then the caller's
 * style, so the caller has the last word. A long title shrinks before it is cut: from size 20 down
 * to 20 × 0.7 = 14.
 */
import { StyleSheet } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { MEROVA_TEXT_DARK_BLUE_2 } from '@/editions/colors';
import { FONT_EXTRA, FONT_REGULAR, FONT_SANS_BOLD } from '@/editions/fonts';
import { scaleText } from '@/editions/scale';
import { createText, type KitTextProps } from '../text/createText';
import { useTopBarTint } from './TopBarRow';

interface Props extends KitTextProps {
  isMerova?: boolean;
}

const Heading = createText({
  fontFamily: FONT_EXTRA,
  fontSize: 20,
  isUnscaled: true,
  textAlign: 'center',
  maxWidth: '100%',
});

/** A top bar's title: one line, in the colour that reads on the bar. */
export function HeadLine({ isMerova, style, ...textProps }: Props) {
  const color = useTopBarTint();
  // The app type is tested first, so `isMerova` changes nothing in TUSLAN; when neither applies,
  // the falsy value adds no style.
  const look = getAppType() === appTypes.TUSLAN ? styles.tuslan : isMerova && styles.merova;
  return (
    <Heading
      role="heading"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      color={color}
      {...textProps}
      style={[look, style]}
    />
  );
}

const styles = StyleSheet.create({
  tuslan: { fontFamily: FONT_REGULAR, fontSize: 24 },
  merova: { fontFamily: FONT_SANS_BOLD, fontSize: scaleText(20), color: MEROVA_TEXT_DARK_BLUE_2 },
});
