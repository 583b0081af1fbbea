import { toHundredths } from '@/core/math';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { getPendrixError } from '@/core/server/httpErrors';
import { persistQuietly } from '@/core/user/persist';
import { stayHere } from '@/navigation/stayHere';
import type { Fundraiser } from './contract';

/** Resolves to the server's reason when it refuses, in its answer or with a failing status; else to nothing. */
async function send(coins: string | null, { fundraiserId }: Fundraiser): Promise<string | undefined> {
  try {
    const answer = await httpCall('fundraising/donate', { coins, fundraiserId });
    return typeof answer === 'string' && answer ? answer : undefined;
  } catch (error) {
    const reason = getPendrixError(error);
    if (!reason) throw error;
    return reason;
  }
}

/** Gives coins. Resolves to the server's reason when it refuses, else to nothing. */
export async function doDonate(coins: string | null, fundraiser?: Fundraiser | null): Promise<string | undefined> {
  if (!fundraiser) throw new Error('No fundraiser is open.');
  const refusal = await stayHere(() => send(coins, fundraiser));
  if (refusal) return refusal;

  // The answer names no balance, and the home that does is loaded later.
  const { userInfoStore } = getRootStore();
  userInfoStore.setCoinsTotal(Math.max(0, toHundredths(userInfoStore.coinsTotal - Number(coins))));
  void persistQuietly(userInfoStore);
  return undefined;
}
