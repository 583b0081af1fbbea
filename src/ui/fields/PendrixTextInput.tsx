import { useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  type ColorValue,
  type KeyboardTypeOptions,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { toWesternDigits } from '@/core/validation/toWesternDigits';
import { theme } from '@/editions/theme';
import { directionStyles, getWrittenDirectionStyle } from '../text/direction';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

export interface TextFieldProps extends FieldFrameProps, Omit<TextInputProps, 'editable'> {
  textColor?: ColorValue;
  fontFamily?: string;
  fontSize?: number;
  /** A control or unit at the end of the box. */
  trailing?: ReactNode;
  ref?: Ref<TextInputInstance>;
}

const LEFT_TO_RIGHT_KEYBOARDS: KeyboardTypeOptions[] = [
  'email-address',
  'phone-pad',
  'number-pad',
  'decimal-pad',
  'numeric',
  'url',
];

/** The text field of every form: label, optional icon, and error line. The label is also its spoken name. */
export function PendrixTextInput(props: TextFieldProps) {
  const {
    label,
    errorText,
    errorTestID,
    variant,
    onFocusColor,
    placeholderColor = theme.textMuted,
    placeholderFont,
    width,
    container,
    iconName,
    imageSource,
    imageWidthPercentage,
    imageRatio,
    disabled,
    textColor = theme.text,
    fontFamily = theme.fonts.regular,
    fontSize = 17,
    trailing,
    accessibilityLabel,
    style,
    defaultValue = '',
    ...input
  } = props;
  const [isFocused, setIsFocused] = useState(false);
  // Phones write a field's text into it again whenever its look changes, as it does with the direction of what is typed. So it
  // is always given the latest, also where the caller only gives it one to start with.
  const [typed, setTyped] = useState(defaultValue);
  const value = input.value ?? typed;
  const isForWesternText = LEFT_TO_RIGHT_KEYBOARDS.includes(input.keyboardType ?? 'default');

  return (
    <FieldFrame {...props} isFocused={isFocused} isCentered={StyleSheet.flatten(style)?.textAlign === 'center'}>
      <TextInput
        allowFontScaling={false}
        aria-label={accessibilityLabel ?? (typeof label === 'string' ? label : input.placeholder)}
        aria-invalid={Boolean(errorText)}
        placeholderTextColor={placeholderColor}
        readOnly={disabled}
        // No dictionary knows the names and addresses that a phone can fill in.
        autoCorrect={input.autoComplete ? false : undefined}
        {...input}
        value={value}
        onChangeText={(text) => {
          setTyped(text);
          input.onChangeText?.(isForWesternText ? toWesternDigits(text) : text);
        }}
        onFocus={(event) => {
          setIsFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          input.onBlur?.(event);
        }}
        style={[
          styles.input,
          input.multiline && styles.multiline,
          value && isForWesternText ? directionStyles.ltr : getWrittenDirectionStyle(value),
          // Unlike a text's, an input's alignment is physical on every platform.
          { color: textColor, fontFamily, fontSize, textAlign: isRightToLeft() ? 'right' : 'left' },
          style,
        ]}
      />
      {trailing}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // The frame shows the focus, so the browser's own outline is off.
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  multiline: { minHeight: 110, paddingVertical: 12, textAlignVertical: 'top' },
});
