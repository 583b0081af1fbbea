/*
 * Draws a controlled switch: a press hands the opposite of `value` to `onValueChange`, and nothing
 * moves until the parent passes the new `value` back. That prop then decides both the pair of
 * colours and the place to which the thumb slides. The remaining touchable props, the
 * accessibility label among them, go to the touchable as they are.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { isRightToLeft } from '@/core/i18n/locale';
import { byEdition } from '@/editions/byEdition';
import { getMainColorByAppType } from '@/editions/mainColor';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '../buttons/PlatformTouchable';
import { useMainColor } from '../useMainColor';

interface Props extends Pick<TouchableProps, 'disabled' | 'style' | 'testID'> {
  value: boolean;
  onValueChange: (value: boolean) => unknown;
  accessibilityLabel: string;
}

const THUMB_SIZE = 22;
const TRAVEL = 20;
const INSET = 3;
const OFF_COLORS = { track: 'gray', thumb: '#D4D4D4' };

/**
 * The organisation check comes first and is the only branch that uses `mainColor`; the others ask
 * for the edition's own colour. The appended 44 is a hex alpha, 68 of 255 or about 27%, so that
 * colour has to be written as six hex digits.
 */
function getOnColors(mainColor: string) {
  if (getIsCorvenaOrg()) return { track: mainColor, thumb: getMainColorByAppType(false) };
  const editionColor = getMainColorByAppType(true);
  return byEdition({
    default: { track: `${editionColor}44`, thumb: editionColor },
    // A wash of Merova's light blue looks more off than the grey does.
    MEROVA: { track: theme.accentText, thumb: theme.surface },
  });
}

/** An on/off switch in the edition's colour, drawn by us so that it looks and mirrors the same everywhere. */
export const Switch = observer(function Switch({ value, onValueChange, style, ...touchProps }: Props) {
  // Read even while the switch is off, since a hook has to run on every render.
  const mainColor = useMainColor();
  const { track, thumb } = value ? getOnColors(mainColor) : OFF_COLORS;
  // The thumb rests at the track's start, which is the right edge in a right-to-left layout.
  // `translateX` isn't mirrored with the layout, so the sign is turned by hand.
  const onOffset = isRightToLeft() ? -TRAVEL : TRAVEL;
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(value ? onOffset : 0, { duration: 150 }) }],
  }));

  return (
    <PlatformTouchable
      role="switch"
      aria-checked={value}
      hitSlop={8}
      {...touchProps}
      onPress={() => onValueChange(!value)}
      style={[touchProps.disabled && styles.disabled, style]}
    >
      <View style={[styles.track, { backgroundColor: track }]}>
        <Animated.View style={[styles.thumb, { backgroundColor: thumb }, sliding]} />
      </View>
    </PlatformTouchable>
  );
});

/**
 * The track is 22 + 20 + 2 * 3 = 48 wide, so a thumb moved by 20 keeps the same inset of 3 at
 * either end. Change the sizes through the constants to keep that true.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  track: { width: THUMB_SIZE + TRAVEL + 2 * INSET, padding: INSET, borderRadius: THUMB_SIZE },
  thumb: { width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: THUMB_SIZE, boxShadow: '0 1px 3px rgba(0,0,0,0.3)' },
});
