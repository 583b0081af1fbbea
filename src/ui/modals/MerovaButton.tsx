import { PendrixButton, type ButtonProps } from '../buttons/PendrixButton';
import { MEROVA_ROW_WIDTH, merovaButtonLook } from './buttonLooks';

interface Props extends ButtonProps {
  /** Narrower, to stand beside a cancel button. */
  isInRow?: boolean;
  isSmallerFontSize?: boolean;
  height?: number;
}

/** The MEROVA edition's main button, on screens and in modals. */
export function MerovaButton({
  isInRow,
  isSmallerFontSize,
  height = merovaButtonLook.box.height,
  style,
  textStyle,
  ...buttonProps
}: Props) {
  return (
    <PendrixButton
      {...buttonProps}
      style={[merovaButtonLook.box, { height }, isInRow && { width: MEROVA_ROW_WIDTH }, style]}
      textStyle={[merovaButtonLook.label, isSmallerFontSize && { fontSize: 17 }, textStyle]}
    />
  );
}
