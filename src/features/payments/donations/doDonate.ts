import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { getPendrixError } from '@/core/server/httpErrors';
import { outlastRepeat } from '@/core/server/outlastRepeat';
import { refreshBalance } from '@/core/user/refreshBalance';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { Fundraiser } from './contract';

/** What became of a donation: the coins that were given, or the server's reason for refusing them. */
export type Outcome = { coins: number; refusal?: undefined } | { refusal: string };

/** What the user has given to a fundraiser. */
interface Given {
  fundraiserId: number;
  myCoins: number;
}

/** The coins come on top of what was given before. */
interface Gift extends Given {
  coins: number;
}

/** A gift without an answer, until the fundraiser tells whether it has arrived. */
const unanswered = new WeakMap<RootStore, Gift>();

function forgetUnanswered(rootStore: RootStore): void {
  unanswered.delete(rootStore);
  rootStore.unfinished.delete(unanswered);
}

/** What the last answer told, and when. The fundraiser on the screen may have been loaded before it. */
const latest = new WeakMap<RootStore, Given & { coins?: number; time: number }>();

function findGiven(rootStore: RootStore, { fundraiserId, myCoins = 0 }: Fundraiser): number {
  const last = latest.get(rootStore);
  return isSameId(last?.fundraiserId, fundraiserId) ? Math.max(myCoins, last?.myCoins ?? 0) : myCoins;
}

const isCounted = (gift: Gift | undefined, { fundraiserId, myCoins = 0 }: Fundraiser) =>
  gift !== undefined && isSameId(fundraiserId, gift.fundraiserId) && myCoins >= gift.myCoins + gift.coins;

export const getUnanswered = () => unanswered.get(getRootStore());

/** A page has been opened on this fundraiser. If it counts the gift, the user knows, and the next one is another. */
export function noteShown(fundraiser: Fundraiser, gift = getUnanswered()): void {
  if (gift === getUnanswered() && isCounted(gift, fundraiser)) forgetUnanswered(getRootStore());
}

/** Nothing while it has not arrived, or nobody can tell: then it is still noted. */
async function findUnanswered(rootStore: RootStore): Promise<Outcome | undefined> {
  const gift = unanswered.get(rootStore);
  if (!gift) return undefined;
  const { activeFundraiser } = await httpCall('fundraising/getinfo');
  const { fundraiserId, myCoins } = activeFundraiser ?? {};
  if (fundraiserId === undefined || myCoins === undefined || !isSameId(fundraiserId, gift.fundraiserId))
    return undefined;
  forgetUnanswered(rootStore);
  const hasArrived = myCoins >= gift.myCoins + gift.coins;
  latest.set(rootStore, { fundraiserId, myCoins, coins: hasArrived ? gift.coins : undefined, time: Date.now() });
  return hasArrived ? { coins: gift.coins } : undefined;
}

async function send(rootStore: RootStore, coins: string | null, fundraiser: Fundraiser): Promise<Outcome> {
  // A page that stays open counts the gift by itself, perhaps unnoticed: there only another amount is another gift.
  if (Number(coins) !== unanswered.get(rootStore)?.coins) noteShown(fundraiser);
  // Nobody gives twice because the first answer was lost.
  const earlier = await findUnanswered(rootStore);
  if (earlier) return earlier;
  forgetUnanswered(rootStore);

  const { fundraiserId } = fundraiser;
  const gift = { fundraiserId, myCoins: findGiven(rootStore, fundraiser), coins: Number(coins) };
  const last = latest.get(rootStore);
  if (last?.coins === gift.coins) await outlastRepeat(last.time);
  try {
    const refusal = await httpCall('fundraising/donate', { coins, fundraiserId });
    if (typeof refusal === 'string' && refusal) return { refusal };
    latest.set(rootStore, { ...gift, myCoins: gift.myCoins + gift.coins, time: Date.now() });
    return { coins: gift.coins };
  } catch (error) {
    const refusal = getPendrixError(error);
    if (refusal) return { refusal };
    if (!rootStore.changes.mayBeDone(error)) throw error;
    unanswered.set(rootStore, gift);
    rootStore.unfinished.add(unanswered);
    const found = await findUnanswered(rootStore).catch(() => undefined);
    if (found) return found;
    if (unanswered.has(rootStore)) {
      void refreshBalance(rootStore);
      throw error;
    }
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
