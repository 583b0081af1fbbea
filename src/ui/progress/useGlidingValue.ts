import { useEffect } from 'react';
import { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

/** A shared value that starts at 0 and glides to `target` whenever that changes. Times are in milliseconds. */
export function useGlidingValue(target: number, duration: number, delay = 0) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withDelay(delay, withTiming(target, { duration, easing: Easing.out(Easing.cubic) })));
  }, [shown, target, duration, delay]);
  return shown;
}
