import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  uri: string;
  /** Where it starts, in seconds. Read when the video has loaded. */
  startAt?: number;
  /** Unless paused, it plays as soon as it has loaded. */
  isPaused?: boolean;
  /** The system's own controls. */
  hasControls?: boolean;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Milliseconds between two calls of `onProgress`. */
  progressInterval?: number;
  /** The position in seconds, while it plays and when it stops. */
  onProgress?: (currentTime: number) => void;
  /** Once per video, with its length in seconds. */
  onLoad?: (duration: number) => void;
  onEnd?: () => void;
  /**
   * A call, an alarm, another app or pulled-out headphones have stopped it, and it does not go on by itself. With the
   * system's controls the user's own pause counts, too.
   */
  onInterrupt?: () => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const DEFAULT_PROGRESS_INTERVAL_MS = 1000;
