import type { ViewStyle } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';

type Pose = Pick<ViewStyle, 'transform'>;

/** Moves between two poses in the one rhythm that the heart and the bonus coins share. */
export const heartbeat = (from: Pose, to: Pose): CSSAnimationProperties => ({
  animationName: { from, to },
  animationDuration: 700,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
});
