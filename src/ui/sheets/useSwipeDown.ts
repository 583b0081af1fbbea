import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SLOP = 10;
const CLOSING_DISTANCE = 100;
const CLOSING_SPEED = 800;

/** Lets a sheet follow a finger down, and closes it after a long or a quick swipe. */
export function useSwipeDown(onClose: () => unknown) {
  const drop = useSharedValue(0);
  const close = () => void onClose();

  const gesture = usePanGesture({
    activeOffsetY: SLOP,
    onUpdate: ({ translationY }) => {
      'worklet';
      drop.set(Math.max(0, translationY));
    },
    onDeactivate: ({ velocityY, canceled }) => {
      'worklet';
      if (!canceled && (drop.get() > CLOSING_DISTANCE || velocityY > CLOSING_SPEED)) scheduleOnRN(close);
      drop.set(withTiming(0));
    },
  });

  // The sheet is moved by `top`, because its entrance animation holds the transform.
  return { gesture, dragStyle: useAnimatedStyle(() => ({ top: drop.get() })) };
}
