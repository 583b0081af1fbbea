/*
 * Gives PendrixButton a fixed width, fill and bold label; the height stays PendrixButton's 50, so
 * a radius of 50 rounds the ends fully. The spinner is dark blue, unlike the white label, unless a
 * caller says otherwise.
 */
import { StyleSheet } from 'react-native';
import { TEXT_WHITE, TUSLAN_DARK_BLUE, TUSLAN_ORANGE } from '@/editions/colors';
import { FONT_BOLD } from '@/editions/fonts';
import { scaleText } from '@/editions/scale';
import { PendrixButton, type ButtonProps } from './PendrixButton';

/** Tuslan's orange pill. */
export function TuslanButton({ style, textStyle, ...buttonProps }: ButtonProps) {
  return (
    <PendrixButton
      spinnerColor={TUSLAN_DARK_BLUE}
      iconSize={28}
      {...buttonProps}
      style={[styles.box, style]}
      textStyle={[styles.label, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 250, borderRadius: 50, alignSelf: 'center', backgroundColor: TUSLAN_ORANGE },
  label: { fontFamily: FONT_BOLD, fontSize: scaleText(18), color: TEXT_WHITE },
});
