import type { RootStore } from '@/shell/RootStore';

let current: RootStore | undefined;

/** Makes the store that the shell built reachable from every layer. */
export function registerRootStore(rootStore: RootStore): void {
  current = rootStore;
}

/** The root store, or nothing while it is being built: for code that may run that early, such as texts and logs. */
export function findRootStore(): RootStore | undefined {
  return current;
}

/** The root store, for code outside components. */
export function getRootStore(): RootStore {
  if (!current) throw new Error('The root store is not built yet: call createRootStore() first.');
  return current;
}

/** The root store, for components. Wrap the component in `observer` to redraw when a field it reads changes. */
export function useRootStore(): RootStore {
  return getRootStore();
}
