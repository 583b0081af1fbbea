import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { FONT_BOLD } from '@/editions/fonts';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { useMainColor } from '@/ui/useMainColor';

/** The wide button of the race screens, filled with the user's main colour unless it has a `variant`. */
export const RaceButton = observer(function RaceButton({ style, ...buttonProps }: ButtonProps) {
  const mainColor = useMainColor();
  return (
    <PendrixButton
      backgroundColor={buttonProps.variant ? undefined : mainColor}
      textStyle={styles.label}
      {...buttonProps}
      style={[styles.button, style]}
    />
  );
});

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: '100%', maxWidth: 400 },
  label: { fontFamily: FONT_BOLD, fontSize: 20 },
});
