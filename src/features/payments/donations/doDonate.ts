import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { getPendrixError } from '@/core/server/httpErrors';
import { refreshBalance } from '@/core/user/refreshBalance';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { Fundraiser } from './contract';

/** What became of a donation: the coins that were given, or the server's reason for refusing them. */
export type Outcome = { coins: number; refusal?: undefined } | { refusal: string };

interface Gift {
  coins: number;
  fundraiserId: number;
  /** What the user had given before. */
  myCoins: number | undefined;
}

/** A gift without an answer, until the fundraiser tells whether it has arrived. */
const unanswered = new WeakMap<RootStore, Gift>();

async function findUnanswered(rootStore: RootStore): Promise<Outcome | undefined> {
  const gift = unanswered.get(rootStore);
  if (!gift) return undefined;
  const { activeFundraiser } = await httpCall('fundraising/getinfo');
  unanswered.delete(rootStore);
  if (!activeFundraiser || !isSameId(activeFundraiser.fundraiserId, gift.fundraiserId)) return undefined;
  const hasArrived = (activeFundraiser.myCoins ?? 0) >= (gift.myCoins ?? 0) + gift.coins;
  return hasArrived ? { coins: gift.coins } : undefined;
}

async function send(rootStore: RootStore, coins: string | null, fundraiser: Fundraiser): Promise<Outcome> {
  // Nobody gives twice because the first answer was lost.
  const earlier = await findUnanswered(rootStore);
  if (earlier) return earlier;

  const { fundraiserId, myCoins } = fundraiser;
  try {
    const refusal = await httpCall('fundraising/donate', { coins, fundraiserId });
    return typeof refusal === 'string' && refusal ? { refusal } : { coins: Number(coins) };
  } catch (error) {
    const refusal = getPendrixError(error);
    if (refusal) return { refusal };
    if (!rootStore.changes.mayBeDone(error)) throw error;
    unanswered.set(rootStore, { coins: Number(coins), fundraiserId, myCoins });
    const found = await findUnanswered(rootStore).catch(() => undefined);
    if (found) return found;
    if (unanswered.has(rootStore)) throw error;
    throw new Error('The donation has not arrived.');
  }
}

/** Gives coins, in the server's name a text of digits. */
export async function doDonate(coins: string | null, fundraiser?: Fundraiser | null): Promise<Outcome> {
  if (!fundraiser) throw new Error('No fundraiser is open.');
  const rootStore = getRootStore();
  const outcome = await stayHere(() => send(rootStore, coins, fundraiser));
  if (outcome.refusal === undefined) void refreshBalance(rootStore);
  return outcome;
}
