/*
 * Renders a round icon button for use over the session's video, passing touch and accessibility
 * props through to the touchable.
 */
import { StyleSheet } from 'react-native';
import { HALVREN_DARK_BLUE_5, TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';

/** A control that reads on any frame of the video. */
export function RoundButton({ iconName, style, ...touchProps }: TouchableProps & { iconName: IconName }) {
  // Later styles win, so the caller's style can place the button or override even the disabled
  // look.
  return (
    <PlatformTouchable {...touchProps} style={[styles.disc, touchProps.disabled && styles.disabled, style]}>
      <Icon name={iconName} size={26} color={TEXT_WHITE} />
    </PlatformTouchable>
  );
}

/**
 * The radius of 29 is half of 58, which makes a circle; change them together.
 */
const styles = StyleSheet.create({
  disc: {
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 29,
    borderWidth: 1,
    borderColor: withOpacity(TEXT_WHITE, 0.6),
    backgroundColor: withOpacity(HALVREN_DARK_BLUE_5, 0.6),
  },
  disabled: { opacity: 0.45 },
});
