/*
 * Sets the plain variant, the text colour and the underlined label after the spread, so a caller's
 * own values for these props can't replace them.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';

/** The way to say no, under a main button. */
export function UnderlinedButton({ color, ...buttonProps }: ButtonProps & { color: string }) {
  return <PendrixButton {...buttonProps} variant="plain" textColor={color} textStyle={styles.label} />;
}

const styles = StyleSheet.create({
  label: { fontFamily: theme.fonts.regular, textDecorationLine: 'underline' },
});
