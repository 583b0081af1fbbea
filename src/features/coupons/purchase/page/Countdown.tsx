/*
 * Wraps the shared Timer in an animated view. A shared value holds the sideways offset, which an
 * effect runs down to zero after mounting, while the timer's callback sets the state that takes
 * the whole view off the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getScreenDimensions } from '@/editions/scale';
import { layoutDirection } from '@/platform/layoutDirection';
import { Timer } from '@/ui/timers/Timer';

const SLIDE_MILLISEC = 820;

/** The time left of an offer. It slides in from the side, and leaves when it reaches zero. */
export function Countdown({ endAt }: { endAt: string }) {
  const [isOver, setIsOver] = useState(false);
  // On a screen 400 wide the row starts at -300, or at 300 in a right-to-left layout, so it comes
  // in from the side where reading starts.
  const offset = useSharedValue(getScreenDimensions().width * (layoutDirection.isRtl ? 0.75 : -0.75));
  useEffect(() => offset.set(withTiming(0, { duration: SLIDE_MILLISEC })), [offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  if (isOver) return null;
  return (
    <Animated.View style={slide}>
      <Timer
        isCouponTimer
        isCouponInfoScreen
        timerEndAt={endAt}
        containerStyle={styles.row}
        callback={(seconds) => setIsOver(seconds <= 0)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'center' } });
