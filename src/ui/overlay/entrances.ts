import { css } from 'react-native-reanimated';

const timing = { animationDuration: 200, animationTimingFunction: 'ease-out' } as const;

/** How an overlay's parts come into view: styles for an `Animated.View`. */
export const entrances = css.create({
  fade: { ...timing, animationName: { from: { opacity: 0 } } },
  grow: { ...timing, animationName: { from: { opacity: 0, transform: [{ scale: 0.94 }] } } },
  rise: { ...timing, animationName: { from: { transform: [{ translateY: '100%' }] } } },
});
