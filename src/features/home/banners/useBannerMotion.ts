import { useEffect, useEffectEvent, useState } from 'react';
import { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

interface Motion {
  hidden: number;
  shown: number;
  duration: number;
  delay: number;
}

/** How each banner comes and goes: the first two by their vertical offset, the last by its height. */
export const bannerMotions = {
  encourageSteps: { hidden: -150, shown: 0, duration: 350, delay: 500 },
  actualSteps: { hidden: 350, shown: 0, duration: 800, delay: 500 },
  growing: { hidden: 0, shown: 160, duration: 350, delay: 0 },
} satisfies Record<string, Motion>;

/** Opens a banner as it mounts. `closeBanner` takes it away, and then `onClosed` should clear the flag that shows it. */
export function useBannerMotion({ hidden, shown, duration, delay }: Motion, onClosed: () => void) {
  const value = useSharedValue(hidden);
  const [isClosing, setIsClosing] = useState(false);
  const finish = useEffectEvent(onClosed);

  useEffect(() => {
    if (!isClosing) return value.set(withDelay(delay, withTiming(shown, { duration, easing: Easing.ease })));
    value.set(withTiming(hidden, { duration, easing: Easing.linear }));
    const timer = setTimeout(() => finish(), duration);
    return () => clearTimeout(timer);
  }, [isClosing, value, hidden, shown, duration, delay]);

  return { value, isClosing, closeBanner: () => setIsClosing(true) };
}
