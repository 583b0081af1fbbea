import { StyleSheet } from 'react-native';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_DARK_BLUE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { PendrixButton, type ButtonProps } from './PendrixButton';

interface Props extends Pick<ButtonProps, 'text' | 'onPress' | 'testID' | 'accessibilityLabel'> {
  isSending?: boolean;
}

/** The wide button that leads on through the MEROVA edition's first-run screens. */
export function ContinueButtonMerova({ isSending, ...buttonProps }: Props) {
  return <PendrixButton {...buttonProps} isLoading={isSending} style={styles.box} textStyle={styles.label} />;
}

const styles = StyleSheet.create({
  box: { height: 60, borderRadius: 13, backgroundColor: MEROVA_LIGHT_BLUE_6 },
  label: { fontFamily: FONT_SANS_REGULAR, fontSize: 20, color: MEROVA_TEXT_DARK_BLUE },
});
