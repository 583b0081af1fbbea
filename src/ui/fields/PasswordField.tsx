/*
 * Wraps the common text field with an eye button, whose one state decides the masking, the icon
 * and the spoken name together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { PendrixTextInput, type TextFieldProps } from './PendrixTextInput';

/**
 * Both omitted props are set below from the hidden state, so a caller cannot pass them.
 */
interface Props extends Omit<TextFieldProps, 'secureTextEntry' | 'trailing'> {
  eyeTestID?: string;
}

/** A field that hides its text, with an eye that shows it. */
export function PasswordField({ eyeTestID, ...props }: Props) {
  const [isHidden, setIsHidden] = useState(true);
  const eye = (
    <PlatformTouchable
      aria-label={t(isHidden ? 'controls:password.show' : 'controls:password.hide')}
      disabled={props.disabled}
      testID={eyeTestID}
      onPress={() => setIsHidden(!isHidden)}
      style={styles.eye}
    >
      <Icon
        name={isHidden ? 'eye-outline' : 'eye-off-outline'}
        size={22}
        color={props.placeholderColor ?? theme.textMuted}
      />
    </PlatformTouchable>
  );
  // The order matters: a caller may replace the capitalisation and the autofill hint, which stand
  // before the spread, but the masking and the eye come after it and hold.
  return (
    <PendrixTextInput
      autoCapitalize="none"
      autoComplete="current-password"
      {...props}
      secureTextEntry={isHidden}
      trailing={eye}
    />
  );
}

const styles = StyleSheet.create({
  eye: { width: 44, height: 40, marginEnd: -10, alignItems: 'center', justifyContent: 'center' },
});
