/*
 * Draws a rounded hexagon with a thinner outline inside it, a figure in its centre and, on
 * request, a medal over its lower edge. Everything follows from `size`: the drawing is scaled from
 * a 100 by 100 view box, the figure's font is a fraction of the size, and the medal is placed in
 * percentages.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { raceAssets } from './raceAssets';
import { RaceFigure } from './texts';

const HEXAGON =
  'M45 3.9Q50 1 55 3.9L87.4 22.6Q92.4 25.5 92.4 31.3V68.7Q92.4 74.5 87.4 77.4L55 96.1Q50 99 45 96.1L12.6 77.4Q7.6 74.5 7.6 68.7V31.3Q7.6 25.5 12.6 22.6Z';

interface Props {
  size: number;
  /** The heat's goal, formatted. */
  steps: string;
  color?: string;
  borderColor?: string;
  isWithMedal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A heat's emblem. */
export function CommonHexagon({ size, steps, color = theme.accent, borderColor, isWithMedal, style }: Props) {
  // One ink for the inner outline and the figure, derived from the fill so that both follow a
  // change of `color`.
  const ink = readableOn(color);
  // The inner outline shrinks around the centre: 50 * 0.84 + 8 = 50. A size of 100 gives the
  // figure a font size of 22.
  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Path d={HEXAGON} fill={color} stroke={borderColor} strokeWidth={3} />
          <Path
            d={HEXAGON}
            fill="none"
            stroke={ink}
            strokeOpacity={0.45}
            strokeWidth={2}
            transform="translate(8 8) scale(0.84)"
          />
        </Svg>
      </View>
      <RaceFigure color={ink} style={{ fontSize: size * 0.22 }}>
        {steps}
      </RaceFigure>
      {isWithMedal && <CommonImage testID="heatMedal" source={raceAssets.medal} style={styles.medal} />}
    </View>
  );
}

/**
 * The medal is centred, as 31% + 38% / 2 = 50%, and hangs 8% below the frame.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  medal: { position: 'absolute', start: '31%', bottom: '-8%', width: '38%', height: '38%' },
});
