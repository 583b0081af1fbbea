/*
 * Draws a circle that grows and fades in a loop behind a button.
 */
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { PULSE_COLOR } from '@/editions/sets/measures';
import { useLoop } from '@/ui/motion/useLoop';

/**
 * A button 100 wide sends its ripple out to 140 before it vanishes.
 */
const PULSE: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0.7, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1.4 }] },
  },
  animationDuration: 2200,
  animationTimingFunction: 'ease-out',
};

/** A ripple that spreads from behind a round button `width` across. Its parent centres it. */
export function PulseCircle({ width, color = PULSE_COLOR }: { width: number; color?: string }) {
  const circle = { width, height: width, borderRadius: width / 2, backgroundColor: color };
  return <Animated.View style={[styles.circle, circle, useLoop(PULSE)]} />;
}

/**
 * Outside the animation the circle is fully transparent, and it lets touches through to the
 * button.
 */
const styles = StyleSheet.create({ circle: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
