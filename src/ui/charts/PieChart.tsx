import { arc, pie, type PieArcDatum } from 'd3-shape';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { TEXT_WHITE } from '@/editions/colors';
import { ChartLabel } from './ChartLabel';

export interface PieSlice {
  value: number;
  /** "transparent" leaves the slice open. */
  color: string;
  /** Written in the middle of the slice, or of the pie when the slice fills it. */
  label?: string;
}

interface Props {
  /** Clockwise from the top, in every language. */
  slices: readonly PieSlice[];
  size: number;
  accessibilityLabel: string;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const layOut = pie<PieSlice>()
  .sort(null)
  .value((slice) => slice.value);

/** A full disc, divided by the slices' values. */
export function PieChart({ slices, size, accessibilityLabel, labelStyle, testID }: Props) {
  const radius = size / 2;
  const sectors = layOut(slices.filter((slice) => slice.value > 0));
  const shape = arc<PieArcDatum<PieSlice>>().innerRadius(0).outerRadius(radius);

  return (
    <View accessible role="img" aria-label={accessibilityLabel} testID={testID} style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        <G transform={`translate(${radius} ${radius})`}>
          {sectors.map((sector) => (
            <Path key={sector.index} d={shape(sector) ?? ''} fill={sector.data.color} />
          ))}
        </G>
      </Svg>
      {sectors.map((sector) => {
        if (!sector.data.label) return null;
        const [translateX, translateY] = sectors.length > 1 ? shape.centroid(sector) : [0, 0];
        return (
          <View key={sector.index} style={[styles.centre, { transform: [{ translateX }, { translateY }] }]}>
            <ChartLabel isValue style={[styles.label, labelStyle]}>
              {sector.data.label}
            </ChartLabel>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  label: { fontSize: 14, color: TEXT_WHITE, marginBottom: 0 },
});
