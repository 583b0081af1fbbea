import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback } from 'react';
import { getRootStore } from '@/core/rootStore';
import { useLatest } from '@/navigation/focus';
import { isFar } from './CouponList';

/** Calls back when the phone finds its user elsewhere while the enclosing screen is in view: mostly just after a return. */
export function useOnMoved(onMoved: () => unknown) {
  const latest = useLatest(onMoved);
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => getRootStore().userInfoStore.locationCoord,
          (position, before) => isFar(position, before) && latest.current(),
        ),
      [latest],
    ),
  );
}
