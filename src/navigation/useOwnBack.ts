import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backKey } from '@/platform/backKey';

/**
 * For a screen that must not be left backwards: while it is in view the back key calls `onBack`, if given, and iOS's
 * back swipe is off. Keep `onBack` stable.
 */
export function useOwnBack(onBack?: () => unknown) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useFocusEffect(
    useCallback(
      () =>
        backKey.subscribe(() => {
          onBack?.();
          return true;
        }),
      [onBack],
    ),
  );
}
