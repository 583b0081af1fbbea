import { observable, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What stands in the middle of the screen, with its buttons where a toast would appear on a small phone. */
export const cards = observable.set<{ height: number }>(undefined, { deep: false });

/**
 * While the card is shown, toasts stand below it, at the very foot of the screen, or at its top when the card leaves them
 * no room. Give the result to the card as its `onLayout`.
 */
export function useLowToasts(isCardShown: boolean) {
  const [card] = useState(() => observable({ height: 0 }));
  useEffect(() => {
    if (!isCardShown) return undefined;
    runInAction(() => cards.add(card));
    return () => runInAction(() => void cards.delete(card));
  }, [isCardShown, card]);
  return ({ nativeEvent }: LayoutChangeEvent) =>
    runInAction(() => {
      card.height = nativeEvent.layout.height;
    });
}
