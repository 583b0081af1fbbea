import { toDateTime } from '@/core/format/dates';
import type { AuctionTimes } from './contract';

export type AuctionState = 'coming' | 'running' | 'ended';

/** Where an auction stands by the phone's clock. */
export function getAuctionState({ startAt, endAt }: AuctionTimes, now = Date.now()): AuctionState {
  if (now >= toDateTime(endAt).toMillis()) return 'ended';
  return now < toDateTime(startAt).toMillis() ? 'coming' : 'running';
}
