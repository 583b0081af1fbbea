import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';

export const ROUND_BUTTON_SIZE = 40;

/** The outlined icon button in the corner of a card or a popup: close, back or help. */
export function RoundButton({ icon, style, ...touchProps }: { icon: IconName } & TouchableProps) {
  return (
    <PlatformTouchable hitSlop={4} {...touchProps} style={[styles.circle, style]}>
      <Icon name={icon} size={20} color={theme.text} isMirrored={icon === 'chevron-back'} />
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND_BUTTON_SIZE / 2,
    borderWidth: 1,
    borderColor: theme.border,
    backgroundColor: theme.surface,
  },
});
