import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** The contents of a Lottie file. */
  source: object;
  /** True by default; false holds the current frame. */
  isPlaying?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
