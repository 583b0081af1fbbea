import { logException } from '@/core/logging/log';
import type { RootStore } from '@/shell/RootStore';

/** Writes the balance after a reward. Where the answer names only the coins that were earned, it is asked for. */
export function takeBalance(rootStore: RootStore, coinsTotal: number | undefined, isRewarded: boolean): void {
  if (coinsTotal) rootStore.userInfoStore.setCoinsTotal(coinsTotal);
  else if (isRewarded) void refreshBalance(rootStore);
}

/** Asks the server for the user's coins, through the home that waits below. Never rejects. */
export async function refreshBalance(rootStore: RootStore): Promise<void> {
  try {
    await rootStore.lifecycleHooks.reloadHome?.(rootStore);
  } catch (error) {
    logException(error, 'refreshBalance');
  }
}
