import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import type { Auction } from '../contract';

/** The auctions offered to the user, shared by every list of them. */
export class AuctionsStore {
  readonly load = new Load('AuctionsStore-fetchAuctions', () => httpCall('getauctionswithtopbids', {}));

  get auctions(): Auction[] {
    return this.load.data?.auctions ?? [];
  }

  /** The list that is shown stays while this runs, and when it fails. */
  fetchAuctions(): void {
    void this.load.refresh();
  }
}
