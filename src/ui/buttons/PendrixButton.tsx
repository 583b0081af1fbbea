import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type ColorValue, type StyleProp, type TextStyle } from 'react-native';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Icon, type IconName } from '../Icon';
import { createText } from '../text/createText';
import { PlatformTouchable, type TouchableProps } from './PlatformTouchable';

const variants = {
  filled: { box: { backgroundColor: theme.accent }, color: theme.onAccent },
  outlined: { box: { borderWidth: 1.5, borderColor: theme.accentText }, color: theme.accentText },
  plain: { box: {}, color: theme.accentText },
  link: { box: {}, color: theme.accentText },
};

export interface ButtonProps extends Omit<TouchableProps, 'children'> {
  text?: ReactNode;
  /** "filled" unless given; the others are for the lesser of two actions. */
  variant?: keyof typeof variants;
  textStyle?: StyleProp<TextStyle>;
  backgroundColor?: ColorValue;
  textColor?: ColorValue;
  /** Shows a spinner in place of the label, and ignores presses. */
  isLoading?: boolean;
  spinnerColor?: ColorValue;
  iconName?: IconName;
  iconColor?: ColorValue;
  iconSize?: number;
  /** A small picture before the label. */
  smallImage?: ReactNode;
  /** After the label: a price, a count. */
  trailing?: ReactNode;
}

const Label = createText({
  fontFamily: theme.fonts.semi,
  fontSize: 18,
  isUnscaled: true,
  textAlign: 'center',
  flexShrink: 1,
});

/** The labelled button that all others are made of. With only `text` and `onPress` it has the edition's look. */
export function PendrixButton({
  text,
  variant = 'filled',
  textStyle,
  backgroundColor,
  textColor,
  isLoading = false,
  spinnerColor,
  iconName,
  iconColor,
  iconSize = 22,
  smallImage,
  trailing,
  style,
  onPress,
  ...touchProps
}: ButtonProps) {
  const look = variants[variant];
  const ownFill = backgroundColor ?? StyleSheet.flatten(style)?.backgroundColor;
  const defaultColor = variant === 'filled' && typeof ownFill === 'string' ? readableOn(ownFill) : look.color;
  const color = textColor ?? StyleSheet.flatten(textStyle)?.color ?? defaultColor;

  return (
    <PlatformTouchable
      underlayColor="rgba(0,0,0,0.12)"
      // On Android "busy" would stand in place of the text.
      aria-label={isLoading && typeof text === 'string' ? text : undefined}
      {...touchProps}
      aria-busy={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={[
        styles.box,
        look.box,
        touchProps.disabled && styles.disabled,
        style,
        backgroundColor ? { backgroundColor } : null,
      ]}
    >
      {/* Hidden, not removed, so that a busy button keeps its width. */}
      <View style={[styles.content, isLoading && styles.hidden]}>
        {iconName && <Icon name={iconName} size={iconSize} color={iconColor ?? color} />}
        {smallImage}
        {text ? <Label style={[variant === 'link' && styles.underlined, textStyle, { color }]}>{text}</Label> : null}
        {trailing}
      </View>
      {isLoading && <ActivityIndicator aria-hidden color={spinnerColor ?? color} style={StyleSheet.absoluteFill} />}
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  box: { height: 50, justifyContent: 'center', paddingHorizontal: 12, borderRadius: theme.radius.button },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  disabled: { opacity: 0.5 },
  hidden: { opacity: 0 },
  underlined: { textDecorationLine: 'underline' },
});
