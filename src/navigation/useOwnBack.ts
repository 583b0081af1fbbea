import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backKey } from '@/platform/backKey';
import { useLatest } from './focus';

/** For a screen that must not simply be left: while it is in view the back key calls `onBack`, and iOS's swipe is off. */
export function useOwnBack(onBack?: () => unknown) {
  const latest = useLatest(onBack);
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useFocusEffect(
    useCallback(
      () =>
        backKey.subscribe(() => {
          latest.current?.();
          return true;
        }),
      [latest],
    ),
  );
}
