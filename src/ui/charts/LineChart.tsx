import { curveLinear, curveMonotoneX, line } from 'd3-shape';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Circle, Line, Path, Rect } from 'react-native-svg';
import { clamp } from '@/core/math';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { ChartAxis, drawableOf, spokenColumn, type ChartColumn } from './ChartAxis';
import { ChartLabel, ColumnSlot } from './ChartLabel';
import { isLabelled, isMeasured, paddedRange, shareOf } from './chartMath';

interface Props {
  /** In reading order. The line runs on across a point without a value. */
  points: readonly ChartColumn[];
  accessibilityLabel: string;
  /** Of the plot, without the axis. */
  height?: number;
  /** The scale; a value outside it is drawn at its edge. By default it fits the values. */
  range?: { min: number; max: number };
  /** Coloured ranges of values behind the line. */
  bands?: readonly { from: number; to: number; color: string }[];
  /** The values at which a faint line crosses the plot. */
  grid?: readonly number[];
  color?: string;
  isCurved?: boolean;
  /** A long series writes fewer labels, so that each keeps this much room. */
  minLabelWidth?: number;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const MARKER_RADIUS = 4;
const EDGE_ROOM = 2 * MARKER_RADIUS;
/** A point nearer to the top than this has its value written under it. */
const VALUE_ROOM = 26;

/** A line through one marked point per period, as wide as its container. */
export function LineChart({
  points: entries,
  accessibilityLabel,
  height = 200,
  range: givenRange,
  bands,
  grid,
  color = theme.accentText,
  isCurved,
  minLabelWidth = 44,
  labelStyle,
  style,
  testID,
}: Props) {
  const [width, setWidth] = useState(0);
  const points = drawableOf(entries);
  const range = givenRange ?? paddedRange(points.map((point) => point.value).filter(isMeasured));
  const columnWidth = width / points.length;
  const labelEvery = columnWidth > 0 ? Math.ceil(minLabelWidth / columnWidth) : 1;

  // The columns of views mirror by themselves; the drawing does not.
  const x = (index: number) => ((layoutDirection.isRtl ? points.length - 1 - index : index) + 0.5) * columnWidth;
  const y = (value: number) => (1 - shareOf(value, range.max, range.min)) * height;
  const markerY = (value: number) => clamp(y(value), EDGE_ROOM, height - EDGE_ROOM);
  const markers = points.flatMap(({ value }, index): [number, number][] =>
    isMeasured(value) ? [[x(index), markerY(value)]] : [],
  );
  const path = line().curve(isCurved ? curveMonotoneX : curveLinear)(markers);

  return (
    <View
      role="group"
      aria-label={accessibilityLabel}
      testID={testID}
      style={[styles.chart, style, width === 0 && styles.unmeasured]}
    >
      <View style={[styles.plot, { height }]} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
        <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
          {bands?.map(({ from, to, color: fill }) => (
            <Rect key={from} y={y(to)} width={width} height={y(from) - y(to)} fill={fill} />
          ))}
          {grid?.map((value) => (
            <Line key={value} x2={width} y1={y(value)} y2={y(value)} stroke={theme.surface} strokeOpacity={0.5} />
          ))}
          {path && <Path d={path} fill="none" stroke={color} strokeWidth={3} strokeLinejoin="round" />}
          {markers.map(([cx, cy], index) => (
            <Circle key={index} cx={cx} cy={cy} r={MARKER_RADIUS} fill={theme.surface} stroke={color} strokeWidth={2} />
          ))}
        </Svg>
        {points.map((point, index) => (
          <View key={index} {...spokenColumn(point)} style={styles.column}>
            {isMeasured(point.value) && !!point.valueLabel && isLabelled(index, points.length, labelEvery) && (
              <ColumnSlot style={{ marginTop: valueTop(markerY(point.value)) }}>
                <ChartLabel isValue>{point.valueLabel}</ChartLabel>
              </ColumnSlot>
            )}
          </View>
        ))}
      </View>
      <ChartAxis columns={points} labelEvery={labelEvery} labelStyle={labelStyle} />
    </View>
  );
}

const valueTop = (markerY: number) => (markerY < VALUE_ROOM ? markerY + 2 * MARKER_RADIUS : markerY - VALUE_ROOM);

const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch' },
  // Until the width is known, every label would show, one over the other.
  unmeasured: { opacity: 0 },
  plot: { flexDirection: 'row', borderRadius: 12, overflow: 'hidden', backgroundColor: theme.background },
  column: { flex: 1, alignItems: 'center' },
});
