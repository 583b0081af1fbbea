/*
 * Draws a round icon button, or the operator's picture in its place when a name for one is given.
 */
import { StyleSheet, View } from 'react-native';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';

/**
 * Also the least width of the slot in the card header, which keeps the title's place when that
 * slot is empty.
 */
export const ROUND_BUTTON_SIZE = 40;

interface Props extends TouchableProps {
  icon: IconName;
  /** The operator's picture of the button. */
  served?: ServedPictureName;
}

/** The outlined icon button in the corner of a card or a popup: close, back or help. */
export function RoundButton({ icon, served, ...touchProps }: Props) {
  const look = (
    <View style={styles.circle}>
      <Icon name={icon} size={20} color={theme.text} isMirrored={icon === 'chevron-back'} />
    </View>
  );
  // The slop of 4 on each side widens the touch area from 40 to 48; a caller's props can override
  // it.
  return (
    <PlatformTouchable hitSlop={4} {...touchProps}>
      {served ? <ServedPicture name={served} width={ROUND_BUTTON_SIZE} standIn={look} /> : look}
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
