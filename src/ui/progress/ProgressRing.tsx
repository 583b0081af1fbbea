import { useId, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle, Defs, G, LinearGradient, Stop } from 'react-native-svg';
import { theme } from '@/editions/theme';
import { shareOf } from '../charts/chartMath';
import { spokenProgress } from './spokenProgress';
import { useGlidingValue } from './useGlidingValue';

interface Props extends PropsWithChildren {
  /** 0 to 100. More fills the ring; anything that is not a number leaves it empty. */
  percentage: number | null | undefined;
  /** Outer diameter. */
  size: number;
  accessibilityLabel: string;
  strokeWidth?: number;
  /** One colour, or the two ends of a gradient. */
  color?: string | readonly [string, string];
  trackColor?: string;
  /** Fill of the disc inside the ring. */
  innerColor?: string;
  /** Where the ring starts, in degrees clockwise from the top. */
  rotation?: number;
  /** Less than 360 leaves the ring open, like a gauge. */
  arcSweepAngle?: number;
  duration?: number;
  delay?: number;
  testID?: string;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that fills clockwise, with its children in the middle. */
export function ProgressRing({
  percentage,
  size,
  accessibilityLabel,
  strokeWidth = 8,
  color = theme.accent,
  trackColor = theme.tint,
  innerColor = 'none',
  rotation = 0,
  arcSweepAngle = 360,
  duration = 900,
  delay,
  testID,
  children,
}: Props) {
  const gradientId = useId();
  const [colorFrom, colorTo] = typeof color === 'string' ? [color, color] : color;
  const centre = size / 2;
  const radius = centre - strokeWidth / 2;
  const circumference = 2 * Math.PI * radius;
  const arcLength = (circumference * arcSweepAngle) / 360;
  const share = shareOf(percentage, 100);
  const shown = useGlidingValue(share, duration, delay);
  const fill = useAnimatedProps(() => ({
    strokeDashoffset: arcLength * (1 - shown.get()),
    // A line of no length would still show its round ends as a dot.
    strokeOpacity: shown.get() > 0 ? 1 : 0,
  }));
  const ring = {
    cx: centre,
    cy: centre,
    r: radius,
    strokeWidth,
    strokeLinecap: 'round',
    strokeDasharray: [arcLength, 2 * circumference],
  } as const;

  return (
    <View testID={testID} style={[styles.ring, { width: size, height: size }]}>
      <View {...spokenProgress(accessibilityLabel, share)} style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          <Defs>
            <LinearGradient id={gradientId} x1="1" y1="0" x2="0" y2="0">
              <Stop offset={0} stopColor={colorFrom} />
              <Stop offset={1} stopColor={colorTo} />
            </LinearGradient>
          </Defs>
          <G transform={`rotate(${rotation - 90} ${centre} ${centre})`}>
            <Circle {...ring} fill={innerColor} stroke={trackColor} />
            <AnimatedCircle
              {...ring}
              fill="none"
              stroke={typeof color === 'string' ? color : `url(#${gradientId})`}
              animatedProps={fill}
            />
          </G>
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
