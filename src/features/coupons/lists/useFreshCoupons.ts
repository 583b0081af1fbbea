import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback } from 'react';
import { useOnReturn, useWhenOutdated } from '@/navigation/focus';

interface FreshList {
  catchUp(): void;
  isFromElsewhere: boolean;
  countFromHere(): void;
}

/** Brings a list up to date for whoever returns to it, and for whoever the phone finds elsewhere meanwhile. */
export function useFreshCoupons(list: FreshList, catchUp: () => void = () => list.catchUp()) {
  useOnReturn(catchUp);
  useWhenOutdated(catchUp);
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => list.isFromElsewhere,
          (isFromElsewhere) => isFromElsewhere && list.countFromHere(),
          // Whoever has looked for the user may ask for the list at once.
          { fireImmediately: true, delay: 1 },
        ),
      [list],
    ),
  );
}
