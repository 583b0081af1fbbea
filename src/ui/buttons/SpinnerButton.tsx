/*
 * Sets a tall box and white label on PendrixButton. The spinner and icon props stand before the
 * spread, so a caller can replace them, while style and textStyle are merged over the defaults.
 */
import { StyleSheet } from 'react-native';
import { COLOR_MAIN_1 } from '@/editions/colors';
import { FONT_REGULAR } from '@/editions/fonts';
import { PendrixButton, type ButtonProps } from './PendrixButton';

/** The tall button of the sending forms. */
export function SpinnerButton({ style, textStyle, ...buttonProps }: ButtonProps) {
  return (
    <PendrixButton
      spinnerColor="white"
      iconColor="white"
      iconSize={24}
      {...buttonProps}
      style={[styles.box, style]}
      textStyle={[styles.label, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { height: 60, borderRadius: 10, backgroundColor: COLOR_MAIN_1 },
  label: { fontFamily: FONT_REGULAR, color: 'white' },
});
