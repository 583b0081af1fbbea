import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { theme } from '@/editions/theme';
import { useGlidingValue } from '../progress/useGlidingValue';
import { ChartAxis, drawableOf, spokenColumn, type ChartColumn } from './ChartAxis';
import { ChartLabel, ColumnSlot } from './ChartLabel';
import { isMeasured, shareOf } from './chartMath';

/** One colour, or a gradient from top to bottom. */
type Fill = string | readonly [string, string];

export interface Bar extends ChartColumn {
  /** Replaces the chart's `color`. */
  color?: Fill;
  valueColor?: string;
  /** Stands centred on the bar's top, and may be wider than the bar: coins, a bubble. */
  above?: ReactNode;
}

interface Props {
  /** In reading order: the first stands at the right in Hebrew and Arabic. */
  bars: readonly Bar[];
  accessibilityLabel: string;
  /** Of the plot with its headroom, without the axis. */
  height?: number;
  /** Room above the tallest bar, for its value or picture. */
  headroom?: number;
  /** Top of the scale. By default the largest value, or the goal while no bar reaches it. */
  maxValue?: number;
  color?: Fill;
  /** The part of its column that a bar fills. */
  barShare?: number;
  /** Each bar starts to grow this many milliseconds after the one before. */
  stagger?: number;
  /** Draws a dashed line at this value. */
  goal?: number;

  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  onPressBar?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const GROW_MILLISEC = 300;

/** Vertical bars from zero, as wide as their container. For a long series, give it a width in a `ScrollView`. */
export function BarChart({
  bars,
  accessibilityLabel,
  height = 200,
  headroom = 24,
  maxValue,
  color = theme.accent,
  barShare = 0.45,
  stagger = 0,
  goal,

  labelStyle,
  valueStyle,
  onPressBar,
  style,
  testID,
}: Props) {
  const columns = drawableOf(bars);
  const top = maxValue ?? Math.max(0, ...[goal, ...columns.map((bar) => bar.value)].filter(isMeasured));
  const heightOf = (value: number | null) => shareOf(value, top) * (height - headroom);

  return (
    <View role="group" aria-label={accessibilityLabel} testID={testID} style={[styles.chart, style]}>
      <View style={[styles.plot, { height }]}>
        {!!goal && (
          <Svg width="100%" height={2} style={[styles.goal, { bottom: heightOf(goal) - 1 }]}>
            <Line x1="0" x2="100%" y1={1} y2={1} stroke={theme.textMuted} strokeOpacity={0.6} strokeDasharray="4 5" />
          </Svg>
        )}
        {columns.map((bar, index) => {
          const spoken = spokenColumn(bar);
          const content = (
            <>
              <ColumnSlot>
                {bar.above}
                {!!bar.valueLabel && (
                  <ChartLabel isValue style={[valueStyle, !!bar.valueColor && { color: bar.valueColor }]}>
                    {bar.valueLabel}
                  </ChartLabel>
                )}
              </ColumnSlot>
              <BarShape
                height={heightOf(bar.value)}
                share={barShare}
                fill={bar.color ?? color}
                delay={index * stagger}
              />
            </>
          );
          const columnStyle = [styles.column, !!bar.above && styles.raised];
          return onPressBar && spoken['aria-label'] ? (
            <Pressable
              key={index}
              {...spoken}
              role="button"
              onPress={() => onPressBar(bars.indexOf(bar))}
              style={columnStyle}
            >
              {content}
            </Pressable>
          ) : (
            <View key={index} {...spoken} style={columnStyle}>
              {content}
            </View>
          );
        })}
      </View>
      <ChartAxis columns={columns} labelStyle={labelStyle} />
    </View>
  );
}

function BarShape({ height, share, fill, delay }: { height: number; share: number; fill: Fill; delay: number }) {
  const shownHeight = useGlidingValue(height, GROW_MILLISEC, delay);
  const growth = useAnimatedStyle(() => ({ height: shownHeight.get() }));
  const isPlain = typeof fill === 'string';
  return (
    <Animated.View style={[styles.bar, { width: `${share * 100}%` }, isPlain && { backgroundColor: fill }, growth]}>
      {!isPlain && <LinearGradient colors={fill} style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch' },
  plot: { flexDirection: 'row', borderBottomWidth: 1, borderColor: theme.border },
  goal: { position: 'absolute' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  raised: { zIndex: 1 },
  bar: { maxWidth: 36, borderTopStartRadius: 7, borderTopEndRadius: 7, overflow: 'hidden' },
});
