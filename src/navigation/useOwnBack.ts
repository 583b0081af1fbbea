import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backKey } from '@/platform/backKey';
import { useLatest } from './focus';

/** While its screen is in view and `isOpen`, the back key folds up what was unfolded, and does not leave the screen. */
export function useBackToFold(isOpen: boolean, fold: () => unknown) {
  const latest = useLatest(fold);
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return undefined;
      return backKey.subscribe(() => {
        latest.current();
        return true;
      });
    }, [isOpen, latest]),
  );
}

/**
 * For a screen that must not simply be left, or not while `isOn`: while it is in view the back key calls `onBack`, and
 * iOS's swipe is off.
 */
export function useOwnBack(onBack?: () => unknown, isOn = true) {
  const latest = useLatest(onBack);
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isOn }), [navigation, isOn]);
  useFocusEffect(
    useCallback(() => {
      if (!isOn) return undefined;
      return backKey.subscribe(() => {
        latest.current?.();
        return true;
      });
    }, [latest, isOn]),
  );
}
