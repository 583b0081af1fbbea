import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import { useServedAnimation } from '@/ui/served/servedAnimation';

/** Confetti that keeps falling in its parent, for as long as the screen is in view. */
export function Confetti() {
  const source = useServedAnimation('winnersConfetti', confetti);
  const isInView = useIsFocused();
  if (!isInView || !source) return null;
  return (
    <View aria-hidden testID="confetti" style={styles.layer}>
      <Animation source={source} loop speed={0.7} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', opacity: 0.9, pointerEvents: 'none' },
});
