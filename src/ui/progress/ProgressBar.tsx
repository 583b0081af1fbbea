import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { theme } from '@/editions/theme';
import { shareOf } from '../charts/chartMath';
import { spokenProgress } from './spokenProgress';
import { useGlidingValue } from './useGlidingValue';

interface Props extends PropsWithChildren {
  /** 0 to 100. More fills the bar; anything that is not a number leaves it empty. */
  percentage: number | null | undefined;
  /** Without it, the texts around the bar say how far it has come. Within a button they have to. */
  accessibilityLabel?: string;
  color?: string;
  /** 0 draws the bar without animation. */
  duration?: number;
  delay?: number;
  /** The track: its height, colour and border. */
  style?: StyleProp<ViewStyle>;
  /** The row that lays the children over the track. */
  overlayStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A bar that fills from the start of the line. */
export function ProgressBar({
  percentage,
  accessibilityLabel,
  color = theme.accent,
  duration = 1000,
  delay,
  style,
  overlayStyle,
  testID,
  children,
}: Props) {
  const share = shareOf(percentage, 100);
  const shown = useGlidingValue(share, duration, delay);
  const growth = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));

  return (
    <View
      {...(accessibilityLabel !== undefined && spokenProgress(accessibilityLabel, share))}
      testID={testID}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: color }, growth]} />
      {children != null && <View style={[styles.overlay, overlayStyle]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    height: 12,
    borderRadius: 26,
    overflow: 'hidden',
    backgroundColor: theme.tint,
  },
  fill: { borderRadius: 26 },
  overlay: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
});
