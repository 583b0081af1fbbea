import { toDateTime } from '@/core/format/dates';
import { type AuctionState, getAuctionState } from '../auctionState';
import type { Auction } from '../contract';

const ENDED_LIMIT = 30;

const dayOf = (time: string | undefined) => toDateTime(time).startOf('day').toMillis();

/** Running auctions by their end, coming ones by their day, then the latest that ended. Ties keep the server's order. */
export function sortAuctionsByTime(auctions: readonly Auction[]): Auction[] {
  const now = Date.now();
  const group = (state: AuctionState, rank: (auction: Auction) => number) =>
    auctions.filter((auction) => getAuctionState(auction, now) === state).sort((a, b) => rank(a) - rank(b));

  return [
    // An auction whose end is not known comes last.
    ...group('running', ({ endAt }) => toDateTime(endAt).toMillis() || Number.MAX_VALUE),
    ...group('coming', ({ startAt }) => dayOf(startAt)),
    ...group('ended', ({ endAt }) => -dayOf(endAt)).slice(0, ENDED_LIMIT),
  ];
}
