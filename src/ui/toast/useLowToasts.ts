import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';

/** What stands in the middle of the screen, with its buttons where a toast would appear on a small phone. */
export const cards = observable.set<object>(undefined, { deep: false });

/** While the card is shown, toasts stand below it, at the very foot of the screen. */
export function useLowToasts(isCardShown: boolean) {
  useEffect(() => {
    if (!isCardShown) return undefined;
    const card = {};
    runInAction(() => cards.add(card));
    return () => runInAction(() => void cards.delete(card));
  }, [isCardShown]);
}
