import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import block from '@/resources/pictures/home/gavel-block.svg';
import gavel from '@/resources/pictures/home/gavel-head.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';

const turned = (radians: number) => ({ transform: [{ rotate: `${radians}rad` }] });

/** Raised in 400 ms, held for 1,000 and struck in 700. */
const SWING: CSSAnimationProperties = {
  animationName: { '0%': turned(0), '19%': turned(0.4), '67%': turned(0.4), '100%': turned(-0.3) },
  animationDuration: 2100,
  animationTimingFunction: 'ease-in-out',
};

/** An auctioneer's hammer that swings about the end of its handle. */
export function HummerAnimation({ size }: { size: number }) {
  return (
    <View>
      <CommonImage source={block} width={size} height={size} />
      <Animated.View style={[styles.hammer, useLoop(SWING)]}>
        <CommonImage source={gavel} width={size} height={size} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ hammer: { position: 'absolute', inset: 0, transformOrigin: '88% 72%' } });
