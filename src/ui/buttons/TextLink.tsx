/*
 * Puts one underlined text inside a PlatformTouchable, which does all the press handling, such as
 * disabled and isFinal. Without an underlayColor the text fades while pressed.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { TextMed } from '@/ui/text/texts';
import { PlatformTouchable, type TouchableProps } from './PlatformTouchable';

/**
 * Children are left out because text fills their place.
 */
export interface TextLinkProps extends Omit<TouchableProps, 'children'> {
  text: string;
  color?: ColorValue;
  textStyle?: StyleProp<TextStyle>;
}

/** An underlined line among other texts that can be pressed. In a button's place, use `PendrixButton`'s link variant. */
export function TextLink({ text, color = theme.accentText, textStyle, style, ...touchProps }: TextLinkProps) {
  return (
    <PlatformTouchable {...touchProps} style={[styles.touch, style]}>
      <TextMed isCentered isWithoutScale color={color} style={[styles.text, textStyle]}>
        {text}
      </TextMed>
    </PlatformTouchable>
  );
}

/**
 * The area is at least 40 high with the text in its middle, so a short line is still easy to hit.
 */
const styles = StyleSheet.create({
  touch: { minHeight: 40, justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
