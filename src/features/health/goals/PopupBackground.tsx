import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import confetti from '@/resources/pictures/health/confetti.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';

/** Confetti behind the picture of a popup with good news. */
export function PopupBackground({ color = theme.tint, height = 170 }: { color?: string; height?: number }) {
  return (
    <View style={[styles.band, { height }]}>
      <Gradient colorFrom={color} colorTo={theme.surface} style={StyleSheet.absoluteFill} />
      <CommonImage source={confetti} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
});
