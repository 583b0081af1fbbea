/*
 * Chooses between two buttons by whether children are given. Both get the same touch props, the
 * faint grey underlay included, so a press lays a colour over the content instead of fading it.
 * The filled one is a separate component, so the main colour is read just where it can be needed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, type ColorValue, type StyleProp, type TextStyle } from 'react-native';
import { FONT_SEMI } from '@/editions/fonts';
import { useMainColor } from '../useMainColor';
import { PendrixButton } from './PendrixButton';
import { PlatformTouchable, type TouchableProps } from './PlatformTouchable';

export const DEFAULT_BUTTON_HEIGHT = 40;

export interface ButtonFlatProps extends TouchableProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The user's main colour unless given. */
  btnColor?: ColorValue;
  delayPressIn?: number;
}

/** With children, a plain touch area that darkens when pressed; without, a small filled button that shows `text`. */
export function ButtonFlat({
  text,
  textStyle,
  btnColor,
  delayPressIn,
  underlayColor = 'rgba(169,169,169,0.2)',
  ...rest
}: ButtonFlatProps) {
  // The delay goes on under the name that React Native's Pressable knows.
  const touchProps = { ...rest, underlayColor, unstable_pressDelay: delayPressIn };
  // Tested against undefined, so even null children give the plain area, where text, textStyle and
  // btnColor have no effect.
  if (rest.children !== undefined) return <PlatformTouchable {...touchProps} />;
  return <FilledButton {...touchProps} text={text} textStyle={textStyle} btnColor={btnColor} />;
}

/**
 * As an observer it redraws when observable state read during its render changes. The fill goes in
 * through style, where PendrixButton finds it and picks a readable label colour if it is a string.
 */
const FilledButton = observer(function FilledButton({ btnColor, style, textStyle, ...buttonProps }: ButtonFlatProps) {
  const mainColor = useMainColor();
  return (
    <PendrixButton
      {...buttonProps}

      style={[styles.box, { backgroundColor: btnColor ?? mainColor }, style]}
      textStyle={[styles.label, textStyle]}
    />
  );
});

const styles = StyleSheet.create({
  box: { height: DEFAULT_BUTTON_HEIGHT, borderRadius: 4 },
  label: { fontFamily: FONT_SEMI, fontSize: 18 },
});
