import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Dimensions, type HostInstance } from 'react-native';
import { useLatest } from '@/navigation/focus';

type Measurable = Pick<HostInstance, 'measureInWindow'>;

const LOOK_EVERY_MILLISEC = 500;

/** How much of a view must show for it to count as seen. */
export const SEEN_SHARE = 0.5;

/** How much of a stretch lies within the window, 0 to 1. One longer than the window counts as whole once it fills it. */
function visibleShare(start: number, length: number, windowLength: number): number {
  const inside = Math.min(start + length, windowLength) - Math.max(start, 0);
  return inside > 0 ? inside / Math.min(length, windowLength) : 0;
}

/**
 * Tells twice a second how much of a view is inside the window, while its screen is in front.
 * Measuring works within any nesting of scroll views; scroll offsets differ per platform in right-to-left layout.
 */
export function useWatchOnScreen(
  getView: () => Measurable | null | undefined,
  onLook: (share: number) => void,
  isPaused = false,
) {
  const latest = useLatest({ getView, onLook });
  // An effect, and no state: a home has dozens of these, which would all be redrawn when a screen opens over it.
  useFocusEffect(
    useCallback(() => {
      if (isPaused) return undefined;
      const timer = setInterval(() => {
        latest.current.getView()?.measureInWindow((x, y, width, height) => {
          const frame = Dimensions.get('window');
          latest.current.onLook(visibleShare(x, width, frame.width) * visibleShare(y, height, frame.height));
        });
      }, LOOK_EVERY_MILLISEC);
      return () => clearInterval(timer);
    }, [isPaused, latest]),
  );
}
