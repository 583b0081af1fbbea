import { useEffect, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { resistAtEdges, restingIndex } from './swipeMath';

interface Options {
  index: number;
  count: number;
  /** How far the finger moves on the screen to go one slide on: negative left to right, positive right to left. */
  travel: number;
  isEnabled: boolean;
  onSwipe: (index: number) => void;
}

const SETTLE = { duration: 280, easing: Easing.out(Easing.cubic) };
const SLOP = 12;

/** A position in slides that follows a sideways drag, and otherwise rests on `index`. */
export function useSwipePosition({ index, count, travel, isEnabled, onSwipe }: Options) {
  const position = useSharedValue(index);
  const dragStart = useSharedValue(index);
  const [isDragging, setIsDragging] = useState(false);

  useEffect(() => {
    if (!isDragging) position.set(withTiming(index, SETTLE));
  }, [position, index, isDragging]);

  const release = (target: number) => {
    onSwipe(target);
    setIsDragging(false);
  };

  const gesture = usePanGesture({
    enabled: isEnabled && count > 1 && travel !== 0,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-SLOP, SLOP],
    onActivate: () => {
      'worklet';
      cancelAnimation(position);
      dragStart.set(position.get());
      scheduleOnRN(setIsDragging, true);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      position.set(resistAtEdges(dragStart.get() + translationX / travel, count));
    },
    onDeactivate: ({ velocityX, canceled }) => {
      'worklet';
      const target = canceled ? index : restingIndex(position.get(), velocityX / travel, count);
      // Settles at once, without waiting for the script thread to draw the new index.
      position.set(withTiming(target, SETTLE));
      scheduleOnRN(release, target);
    },
  });

  return { position, gesture, isDragging };
}
