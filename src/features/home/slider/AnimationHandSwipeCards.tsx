import hand from 'fluentui-emoji/icons/flat/backhand-index-pointing-up-default.svg';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { isRightToLeft } from '@/core/i18n/locale';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '../motion/useLoop';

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
        <CommonImage source={hand} width={72} height={72} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', start: 0, end: 0, bottom: '15%', alignItems: 'center', pointerEvents: 'none' },
});
