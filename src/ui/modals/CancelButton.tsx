/*
 * Draws a modal's second button along one of two paths: MEROVA gets its own button with fixed
 * colours, the other editions a `PendrixButton` whose border and label follow one chosen colour.
 * What is not taken out of the props, such as `text`, `onPress` and `disabled`, goes on unchanged
 * to either button.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { BACKGROUND_WHITE } from '@/editions/colors';
import { readableOnWhite, readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { PendrixButton } from '../buttons/PendrixButton';
import { useMainColor } from '../useMainColor';
import { buttonLook } from './buttonLooks';
import type { OkButtonProps } from './OkButton';

interface Props extends Pick<
  OkButtonProps,
  'text' | 'onPress' | 'btnColor' | 'btnStyle' | 'textStyle' | 'isSmallerFontSize' | 'testID'
> {
  disabled?: boolean;
  isHideCancelButton?: boolean;
  /** Filled, in the CORVENA_ORG edition. */
  isFromGiftCodePopup?: boolean;
}

/** A modal's outlined second button; nothing without a text. */
export const CancelButton = observer(function CancelButton({
  btnColor,
  btnStyle,
  textStyle,
  isSmallerFontSize,
  isHideCancelButton,
  isFromGiftCodePopup,
  ...buttonProps
}: Props) {
  const mainColor = useMainColor();
  // Stands after the hook, which must run on each render. An empty text hides the button too.
  if (!buttonProps.text || isHideCancelButton) return null;
  // `btnColor`, `btnStyle` and `textStyle` have no effect on this path.
  if (getAppType() === appTypes.MEROVA) {
    return (
      <MerovaButton
        {...buttonProps}
        isInRow
        isSmallerFontSize={isSmallerFontSize}
        style={[styles.outline, styles.merova]}
        textColor="#061C3F"
      />
    );
  }

  // The edition's colour wins over the caller's, and the user's main colour comes last.
  const color = buttonLook.color ?? btnColor ?? mainColor;
  const isFilled = isFromGiftCodePopup && getIsCorvenaOrg();
  const outlinedText = readableOnWhite(color, theme.text);
  // Order matters: the fill must follow `styles.outline` to replace its white, and `btnStyle` can
  // override both. CORVENA_ORG ignores `textStyle`, so the label keeps the colour chosen to suit
  // its background.
  return (
    <PendrixButton
      {...buttonProps}
      style={[buttonLook.box, styles.outline, { borderColor: color }, isFilled && { backgroundColor: color }, btnStyle]}
      textStyle={[
        buttonLook.label,
        { color: isFilled ? readableOn(color) : outlinedText },
        !getIsCorvenaOrg() && textStyle,
      ]}
    />
  );
});

const styles = StyleSheet.create({
  outline: { borderWidth: 1, backgroundColor: BACKGROUND_WHITE },
  merova: { borderColor: '#CCEFFC' },
});
