import { httpCall } from '@/core/server/httpCall';
import { getPendrixError } from '@/core/server/httpErrors';
import type { Fundraiser } from './contract';

/** Resolves to the server's reason when it refuses, in its answer or with a failing status; else to nothing. */
export async function doDonate(coins: string | null, fundraiser?: Fundraiser | null): Promise<string | undefined> {
  if (!fundraiser) throw new Error('No fundraiser is open.');
  try {
    const answer = await httpCall('fundraising/donate', { coins, fundraiserId: fundraiser.fundraiserId });
    return typeof answer === 'string' && answer ? answer : undefined;
  } catch (error) {
    const reason = getPendrixError(error);
    if (!reason) throw error;
    return reason;
  }
}
