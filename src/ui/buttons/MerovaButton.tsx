/*
 * Gives PendrixButton a fixed shape, fill and label, then lays the caller's own styles on top. The
 * label's colour is set here, so PendrixButton does not work one out from the fill.
 */
import { StyleSheet } from 'react-native';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_BLACK } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { PendrixButton, type ButtonProps } from './PendrixButton';

interface Props extends ButtonProps {
  /** Narrower, to stand beside a cancel button. */
  isInRow?: boolean;
  isSmallerFontSize?: boolean;
  height?: number;
}

/** The MEROVA edition's main button, on screens and in modals. */
export function MerovaButton({ isInRow, isSmallerFontSize, height = 64, style, textStyle, ...buttonProps }: Props) {
  // Later styles win: isInRow cuts the width from 200 to 150, and a caller's style can still
  // replace that or the height.
  return (
    <PendrixButton
      {...buttonProps}
      style={[styles.box, { height }, isInRow && styles.inRow, style]}
      textStyle={[styles.label, isSmallerFontSize && { fontSize: 17 }, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 200, flexShrink: 1, paddingHorizontal: 8, borderRadius: 11, backgroundColor: MEROVA_LIGHT_BLUE_6 },
  inRow: { width: 150 },
  label: { fontFamily: FONT_SANS_REGULAR, fontSize: 20, color: MEROVA_TEXT_BLACK },
});
