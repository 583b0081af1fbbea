import { logException } from '@/core/logging/log';
import type { RootStore } from '@/shell/RootStore';

/** Asks the server for the user's coins, through the home that waits below. Never rejects. */
export async function refreshBalance(rootStore: RootStore): Promise<void> {
  try {
    await rootStore.lifecycleHooks.reloadHome?.(rootStore);
  } catch (error) {
    logException(error, 'refreshBalance');
  }
}
