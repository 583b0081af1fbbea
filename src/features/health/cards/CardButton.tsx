import { StyleSheet } from 'react-native';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';

/** The button of the measurement cards. Disabled, it shows a lock in place of its text. */
export function CardButton({ text, disabled, style, ...buttonProps }: ButtonProps & { text: string }) {
  const face: ButtonProps = disabled ? { iconName: 'lock-closed', 'aria-label': text } : { text };
  return (
    <PendrixButton
      {...buttonProps}
      {...face}
      disabled={disabled}
      style={[styles.box, style]}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 170, paddingHorizontal: 30 },
  label: { fontSize: 17 },
});
