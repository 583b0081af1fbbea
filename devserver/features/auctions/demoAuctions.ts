import type { DateTime } from 'luxon';
import { sumOf, toHundredths } from '@/core/math';
import type { Edition } from '@/platform/settings/types';
import { hasDemoPast, type Member, membersOf } from '../../people/members';
import { slice, type World } from '../../world';
import { notify } from '../messaging/notificationHandlers';
import { type Prize, PRIZES } from './prizes';

/** The first is the auctions' own step. */
export const BID_STEPS = [20, 50, 100] as const;

const SPRINT_COINS_PER_DAY = 32.5;
const MINUTES_BETWEEN_BIDS = 97;
const IDS_PER_ROUND = 100;

export interface DemoAuction extends Prize {
  startAt: DateTime<true>;
  endAt: DateTime<true>;
  coinsEffectiveFrom?: DateTime<true>;
  /** The winner has been charged. */
  isPaid: boolean;
  /** The leading bid first. */
  bids: { bidId: number; bidder: Member; bidValue: number; bidTime: DateTime<true> }[];
}

interface Caller {
  world: World;
  member: Member;
}

function open(prize: Prize, world: World, edition: Edition): DemoAuction {
  const now = world.now();
  const [start, end] = prize.hours;
  const rivals = membersOf(world)
    .filter((member) => member.edition === edition)
    .slice(prize.auctionId);
  const lastBidAt = now.plus({ hours: Math.min(end, 0), minutes: -12 });
  return {
    ...prize,
    startAt: now.plus({ hours: start }),
    endAt: now.plus({ hours: end }),
    isPaid: end <= 0,
    coinsEffectiveFrom: prize.sprintDays ? now.minus({ days: prize.sprintDays, hours: 1 }) : undefined,
    bids: prize.bidValues.flatMap((bidValue, index) => {
      const bidder = rivals[index];
      const bidTime = lastBidAt.minus({ minutes: index * MINUTES_BETWEEN_BIDS });
      return bidder ? { bidId: index + 1, bidder, bidValue, bidTime } : [];
    }),
  };
}

const auctionsByEdition = slice((_world: World) => new Map<Edition, DemoAuction[]>());

/** The auctions of a member's edition: each edition bids apart. Once all have ended, the next round opens. */
export function auctionsOf({ world, member: { edition } }: Caller): DemoAuction[] {
  const auctions = auctionsByEdition(world).get(edition) ?? PRIZES.map((prize) => open(prize, world, edition));
  if (auctions.every(({ endAt }) => endAt <= world.now())) {
    const firstId = IDS_PER_ROUND * Math.ceil(Math.max(...auctions.map(({ auctionId }) => auctionId)) / IDS_PER_ROUND);
    const prizes = PRIZES.filter(({ hours: [, end] }) => end > 0);
    auctions.push(...prizes.map((prize) => ({ ...open(prize, world, edition), auctionId: firstId + prize.auctionId })));
  }
  auctionsByEdition(world).set(edition, auctions);
  return auctions;
}

/** Only the winner pays, once the auction is over, and reads of it in the feed. */
export function chargeWinners(caller: Caller): void {
  const now = caller.world.now();
  for (const auction of auctionsOf(caller)) {
    if (auction.isPaid || now < auction.endAt) continue;
    auction.isPaid = true;
    const [winning] = auction.bids;
    if (!winning) continue;
    const { bidder, bidValue } = winning;
    bidder.coinsTotal = Math.max(0, bidder.coinsTotal - bidValue);
    const { auctionId, title, endAt } = auction;
    const text = {
      he: `זכית במכרז ב־${bidValue} מטבעות!|^${title.he}^`,
      en: `You won the auction with ${bidValue} coins!|^${title.en}^`,
      ar: `فزت بالمزاد مقابل ${bidValue} عملة!|^${title.ar}^`,
    };
    notify(bidder, caller.world, { look: ['trophy', 'sun'], text, details: { type: 'AUCTION', auctionId } }, endAt);
  }
}

export const findAuction = (caller: Caller, auctionId: number) =>
  auctionsOf(caller).find((auction) => auction.auctionId === auctionId);

export function runningAuctionsOf(caller: Caller): DemoAuction[] {
  const now = caller.world.now();
  return auctionsOf(caller).filter(({ startAt, endAt }) => startAt <= now && now < endAt);
}

/** On a home the hammer takes the place of other shortcuts, which these editions are left to show. */
const HOMES_WITHOUT_AUCTIONS: Edition[] = ['KESTRANE', 'SORVIK_LIFE'];

export const activeAuctionIdsOf = (caller: Caller) =>
  HOMES_WITHOUT_AUCTIONS.includes(caller.member.edition)
    ? []
    : runningAuctionsOf(caller).map(({ auctionId }) => auctionId);

/** What a member has earned since the first call, in whatever way. */
const earningsOf = slice((member: Member) => ({
  lastTotal: member.coinsTotal,
  gains: [] as { at: number; coins: number }[],
}));

export function noteEarnings({ world, member }: Caller): void {
  const earnings = earningsOf(member);
  const coins = member.coinsTotal - earnings.lastTotal;
  if (coins > 0) earnings.gains.push({ at: world.now().toMillis(), coins });
  earnings.lastTotal = member.coinsTotal;
}

/** The member's coins that count for this auction: in a sprint, only those earned since it began to count. */
export function usableCoinsOf({ sprintDays, coinsEffectiveFrom }: DemoAuction, caller: Caller): number {
  const { world, member } = caller;
  if (!sprintDays || !coinsEffectiveFrom) return member.coinsTotal;
  noteEarnings(caller);
  const gains = earningsOf(member).gains.filter(({ at }) => at >= coinsEffectiveFrom.toMillis());
  const madeUp = hasDemoPast(member, world) ? sprintDays * SPRINT_COINS_PER_DAY : 0;
  return Math.min(member.coinsTotal, toHundredths(madeUp + sumOf(gains, ({ coins }) => coins)));
}
