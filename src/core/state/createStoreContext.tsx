import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { getRootStore } from '@/core/rootStore';
import type { RootStore } from '@/shell/RootStore';
import { Load } from './Load';

type ScreenStore = object & {
  /** Runs when the screen has mounted: the place for the first load, timers and subscriptions. */
  onMount?(): unknown;
  /** Runs when the screen unmounts. The store's `Load` fields are cancelled without it. */
  dispose?(): void;
};

function release(store: ScreenStore): void {
  for (const field of Object.values(store)) if (field instanceof Load) field.cancel();
  store.dispose?.();
}

/**
 * A screen's own store: the provider makes it on mount from its props, hands it down, and disposes of it on unmount.
 *
 *     export const [BmiStoreProvider, useBmiStore] = createStoreContext((rootStore) => new StoreBMI(rootStore));
 */
export function createStoreContext<Store extends ScreenStore, Props extends object = object>(
  create: (rootStore: RootStore, props: Props) => Store,
) {
  const Context = createContext<Store | undefined>(undefined);

  function StoreProvider(props: Props & { children: ReactNode }) {
    const [store] = useState(() => create(getRootStore(), props));
    useEffect(() => {
      store.onMount?.();
      return () => release(store);
    }, [store]);
    return <Context value={store}>{props.children}</Context>;
  }

  function useStore(): Store {
    const store = useContext(Context);
    if (!store) throw new Error('A screen store was read outside its provider.');
    return store;
  }

  return [StoreProvider, useStore] as const;
}
