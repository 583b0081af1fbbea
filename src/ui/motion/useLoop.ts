import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';
import { getEnvironmentParameter } from '@/core/environment';
import { appState } from '@/platform/appState';

const getIsInForeground = () => appState.current === 'active';

/** The style that repeats an animation while someone can see it. Each return to the screen starts it afresh. */
export function useLoop(animation: CSSAnimationProperties): CSSAnimationProperties | undefined {
  const isFocused = useIsFocused();
  const isInForeground = useSyncExternalStore(appState.subscribe, getIsInForeground);
  const isStill = useReducedMotion() || getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE');
  return isFocused && isInForeground && !isStill ? { ...animation, animationIterationCount: 'infinite' } : undefined;
}
