import { toJS } from 'mobx';

/** A plain copy of the named fields of a store, which the caller may change before storing it. */
export function cloneStore<Store, Name extends keyof Store>(
  store: Store,
  names: readonly Name[],
): Partial<Pick<Store, Name>> {
  const copy: Partial<Pick<Store, Name>> = {};
  for (const name of names) copy[name] = toJS(store[name]);
  return copy;
}
