import { getRootStore } from '@/core/rootStore';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';

/**
 * Loads the user's coupons whenever they come into view, when their day ends and when the connection is back; also after a
 * lost answer, which may have taken one off the list, or a heart.
 */
export function useUpToDate(load: () => unknown) {
  useOnReturn(load);
  useWhenOutdated(load);
  useOnChange(() => getRootStore().changes.isOneUnanswered && load());
}
