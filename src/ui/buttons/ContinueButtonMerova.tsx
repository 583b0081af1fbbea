/*
 * Wraps PendrixButton with a look chosen by edition and passes isSending on as its loading state,
 * which swaps the label for a spinner and ignores presses.
 */
import { StyleSheet } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_DARK_BLUE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { PendrixButton, type ButtonProps } from './PendrixButton';

/**
 * No style or textStyle is let in, so the look spread last has nothing of a caller's to overwrite.
 */
interface Props extends Pick<ButtonProps, 'text' | 'onPress' | 'isFinal' | 'testID' | 'accessibilityLabel'> {
  isSending?: boolean;
}

/** The wide button that leads on through Merova's first-run screens. Editions that borrow one keep their own look. */
export function ContinueButtonMerova({ isSending, ...buttonProps }: Props) {
  // The empty default adds no props, which leaves PendrixButton's own box and label.
  const look = byEdition({ default: {}, MEROVA: { style: styles.box, textStyle: styles.label } });
  return <PendrixButton {...buttonProps} {...look} isLoading={isSending} />;
}

const styles = StyleSheet.create({
  box: { height: 60, borderRadius: 13, backgroundColor: MEROVA_LIGHT_BLUE_6 },
  label: { fontFamily: FONT_SANS_REGULAR, fontSize: 20, color: MEROVA_TEXT_DARK_BLUE },
});
