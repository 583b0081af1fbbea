import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PendrixButton, type ButtonProps } from '@/ui/buttons/PendrixButton';
import { growingButton } from '@/ui/entry/look';

/** A large button on the edition's gradient: white, or with `isOutlined` the lesser of several. */
export function LandingButton({ isOutlined, ...buttonProps }: ButtonProps & { isOutlined?: boolean }) {
  return (
    <PendrixButton
      {...buttonProps}
      textColor={isOutlined ? theme.onAccent : theme.accentText}
      style={[growingButton, isOutlined ? styles.outlined : styles.filled]}
    />
  );
}

const styles = StyleSheet.create({
  filled: { backgroundColor: theme.surface },
  outlined: { borderWidth: 1.5, borderColor: theme.onAccent, backgroundColor: 'transparent' },
});
