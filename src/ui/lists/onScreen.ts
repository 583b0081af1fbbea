import { useFocusEffect } from '@react-navigation/native';
import { createContext, use, useCallback, type RefObject } from 'react';
import { Dimensions, type FlatList, type HostInstance } from 'react-native';
import { useLatest } from '@/navigation/focus';

type Measurable = Pick<HostInstance, 'measureInWindow'>;

/** A sideways list, and how far it has moved from its start. */
interface SidewaysRow {
  list: RefObject<Pick<FlatList, 'getNativeScrollRef'> | null>;
  moved: number;
}

/**
 * The row around a view, for iPhones right to left. There the row's offset counts from its right end, and React Native
 * measures what stands in the row as if it counted from the left.
 */
export const MisplacedRow = createContext<SidewaysRow | undefined>(undefined);

/** `measureInWindow`, also for what stands in such a row: its place within the row is right, and so is the row's own. */
function measure(view: Measurable, row: SidewaysRow | undefined, tell: Parameters<Measurable['measureInWindow']>[0]) {
  view.measureInWindow((x, y, width, height) => {
    const frame = row?.list.current?.getNativeScrollRef();
    const content = frame?.getInnerViewRef();
    if (!row || !frame || !content) {
      tell(x, y, width, height);
      return;
    }
    frame.measureInWindow((rowX, _rowY, rowWidth) =>
      content.measureInWindow((contentX, _contentY, contentWidth) =>
        tell(rowX + rowWidth + row.moved - contentWidth + (x - contentX), y, width, height),
      ),
    );
  });
}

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
  const row = use(MisplacedRow);
  // An effect, and no state: a home has dozens of these, which would all be redrawn when a screen opens over it.
  useFocusEffect(
    useCallback(() => {
      if (isPaused) return undefined;
      const timer = setInterval(() => {
        const view = latest.current.getView();
        if (!view) return;
        measure(view, row, (x, y, width, height) => {
          const frame = Dimensions.get('window');
          latest.current.onLook(visibleShare(x, width, frame.width) * visibleShare(y, height, frame.height));
        });
      }, LOOK_EVERY_MILLISEC);
      return () => clearInterval(timer);
    }, [isPaused, latest, row]),
  );
}
