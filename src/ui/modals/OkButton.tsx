import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { readableOn } from '@/editions/contrast';
import { isIos } from '@/platform/device';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { PendrixButton } from '../buttons/PendrixButton';
import { useMainColor } from '../useMainColor';
import { buttonLook } from './buttonLooks';

export interface OkButtonProps {
  text?: string;
  onPress?: () => unknown;
  /** The user's main colour unless given; MEROVA and TUSLAN keep their own. */
  btnColor?: string;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** After the label. */
  btnTrailing?: ReactNode;
  isLoading?: boolean;
  disabled?: boolean;
  /** MEROVA and CORVENA_ORG only. */
  isHideOkBtn?: boolean;
  /** MEROVA only. */
  isWithCancel?: boolean;
  /** MEROVA only. */
  isSmallerFontSize?: boolean;
  /** CORVENA_ORG only. */
  isShortButton?: boolean;
  testID?: string;
}

/** A modal's confirming button in the edition's look. It fills its share of a `ModalButtonRow`. */
export const OkButton = observer(function OkButton({
  btnColor,
  btnStyle,
  textStyle,
  btnTrailing,
  isHideOkBtn,
  isWithCancel,
  isSmallerFontSize,
  isShortButton,
  ...buttonProps
}: OkButtonProps) {
  const mainColor = useMainColor();
  const isMerova = getAppType() === appTypes.MEROVA;
  if (!buttonProps.text || (isHideOkBtn && (isMerova || getIsCorvenaOrg()))) return null;

  const { backgroundColor, width } = StyleSheet.flatten(btnStyle) ?? {};
  const ownFill = typeof backgroundColor === 'string' ? backgroundColor : undefined;
  if (isMerova)
    return (
      <MerovaButton
        {...buttonProps}
        trailing={btnTrailing}
        isInRow={isWithCancel}
        isSmallerFontSize={isSmallerFontSize}
        style={btnStyle}
        textStyle={ownFill ? { color: readableOn(ownFill) } : null}
      />
    );

  const fill = ownFill ?? buttonLook.color ?? btnColor ?? mainColor;
  const isShort = isShortButton && getIsCorvenaOrg() && !isIos();
  // A share of the row would override the caller's own width.
  const { flex, ...box } = buttonLook.box;
  return (
    <PendrixButton
      {...buttonProps}
      trailing={btnTrailing}
      style={[box, width ? styles.sized : { flex }, isShort && styles.short, { backgroundColor: fill }, btnStyle]}
      textStyle={[buttonLook.label, { color: readableOn(fill) }, textStyle]}
    />
  );
});

const styles = StyleSheet.create({
  sized: { flexShrink: 1 },
  short: { maxWidth: '70%' },
});
