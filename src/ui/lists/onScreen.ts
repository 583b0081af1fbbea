import { Dimensions, type HostInstance } from 'react-native';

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
 * Tells twice a second how much of a view is inside the window, until the returned function is called.
 * Measuring works within any nesting of scroll views; scroll offsets differ per platform in right-to-left layout.
 */
export function watchOnScreen(getView: () => Measurable | null | undefined, onLook: (share: number) => void) {
  const timer = setInterval(() => {
    getView()?.measureInWindow((x, y, width, height) => {
      const frame = Dimensions.get('window');
      onLook(visibleShare(x, width, frame.width) * visibleShare(y, height, frame.height));
    });
  }, LOOK_EVERY_MILLISEC);
  return () => clearInterval(timer);
}
