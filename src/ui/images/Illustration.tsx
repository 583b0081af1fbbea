import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { CommonImage } from './CommonImage';

interface IllustrationProps {
  /** A main picture and up to two small ones, such as `[trophy, partyPopper]`. */
  pictures: Scene;
  /** Its width and height. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const BLOB = 'M52 6C75 5 94 22 95 47C96 73 78 94 51 94C26 94 6 79 5 53C4 28 27 7 52 6Z';
const SPARKLE = 'M89 6Q89 13 96 13Q89 13 89 20Q89 13 82 13Q89 13 89 6Z';

/** A picture for a hero, an empty state or a modal: small pictures composed on shapes in the edition's colours. */
export function Illustration({ pictures: [main, second, third], size = 140, style, testID }: IllustrationProps) {
  return (
    <View aria-hidden testID={testID} style={[styles.frame, { width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" style={layoutDirection.isRtl && styles.mirrored}>
        <Path d={BLOB} fill={theme.tint} />
        <Circle cx={50} cy={50} r={34} fill={theme.surface} />
        <Circle cx={50} cy={50} r={34} fill={theme.highlight} opacity={0.3} />
        <Path d={SPARKLE} fill={theme.highlight} />
        <Circle cx={9} cy={80} r={3.5} fill={theme.accent} />
        <Circle cx={19} cy={92} r={2} fill={theme.highlight} />
      </Svg>
      <CommonImage source={main} style={styles.main} />
      {second !== undefined && <Badge source={second} style={styles.second} />}
      {third !== undefined && <Badge source={third} style={styles.third} />}
    </View>
  );
}

function Badge({ source, style }: { source: number; style: ViewStyle }) {
  return (
    <View style={[styles.badge, style]}>
      <CommonImage source={source} width="68%" height="68%" />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  main: { position: 'absolute', top: '22%', start: '22%', width: '56%', height: '56%' },
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  second: { top: '61%', start: '62%', width: '35%', height: '35%' },
  third: { top: '5%', start: '3%', width: '28%', height: '28%' },
});
