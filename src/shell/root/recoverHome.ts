import { getRootStore } from '@/core/rootStore';
import { discardRestoredHome } from '@/features/home/store/homeRecord';

/** A stored home that cannot be drawn would fail at every start, before the answer that replaces it: draws without it. */
export function recoverHome(retry: () => void): void {
  if (discardRestoredHome(getRootStore())) retry();
}
