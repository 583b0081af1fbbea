import { useSyncExternalStore } from 'react';
import { useRootStore } from '@/core/rootStore';
import type { ActionState } from './rootReducer';

/** One slice of the action store; the component redraws when it changes. Dispatch through `rootStore.reduxStore`. */
export function useActionState<Name extends keyof ActionState>(slice: Name): ActionState[Name] {
  const { reduxStore } = useRootStore();
  return useSyncExternalStore(reduxStore.subscribe, () => reduxStore.getState()[slice]);
}
