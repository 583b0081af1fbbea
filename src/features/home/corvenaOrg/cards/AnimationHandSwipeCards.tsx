import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { isRightToLeft } from '@/core/i18n/locale';
import { Animation } from '@/platform/animation';
import pointingHand from '@/resources/animations/pointingHand.json';
import { useLoop } from '@/ui/motion/useLoop';

const REACH = 70;

/** A hand that swipes towards the next card, over the slider that is its parent. The tour shows it at its fifth step. */
export function AnimationHandSwipeCards() {
  const from = isRightToLeft() ? -REACH : REACH;
  const swipe = useLoop({
    animationName: {
      from: { opacity: 0, transform: [{ translateX: from }] },
      '20%': { opacity: 1, transform: [{ translateX: from }] },
      '80%': { opacity: 1, transform: [{ translateX: -from }] },
      to: { opacity: 0, transform: [{ translateX: -from }] },
    },
    animationDuration: 1900,
  });
  return (
    <View testID="handSwipeCards" style={styles.place}>
      <Animated.View style={swipe}>
        <Animation source={pointingHand} loop speed={0.8} style={styles.hand} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  hand: { width: 120, height: 120 },
  place: { position: 'absolute', start: 0, end: 0, bottom: '15%', alignItems: 'center', pointerEvents: 'none' },
});
