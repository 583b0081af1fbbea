import { getRootStore } from '@/core/rootStore';
import { refreshBalance } from './refreshBalance';

/**
 * For a change that shows in the user's record. When its answer is lost the record is asked for, and this rejects only if
 * the change is not in it.
 *
 *     await unlessMade(httpCall('fitbit/disconnect').then(throwIfRefused), () => !user.isFitbit);
 */
export async function unlessMade<Result>(change: Promise<Result>, isMade: () => boolean): Promise<Result | undefined> {
  try {
    return await change;
  } catch (error) {
    const rootStore = getRootStore();
    if (!rootStore.changes.mayBeDone(error)) throw error;
    await refreshBalance(rootStore);
    if (!isMade()) throw error;
    return undefined;
  }
}
