import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import { type AuctionState, getAuctionState } from '../auctionState';
import { Bidding } from '../bidding/Bidding';
import type { AuctionBid, AuctionInfo } from '../contract';

type Flag =
  | 'showPopover'
  | 'showPopoverSprintExplanation'
  | 'isModalApproveBidIsVisible'
  | 'isModalAuctionErrorIsVisible'
  | 'isModalAuctionPhoneInputIsVisible'
  | 'isModalSprintAuctionInfoVisible'
  | 'isModalNotEligibleUserHalvrenVisible';

async function fetchAuction(auctionId: number): Promise<AuctionInfo> {
  const { auction } = await httpCall('screens/auctionInfo/getData', { auctionId });
  if (!auction) throw new Error(`The answer holds no auction ${auctionId}`);
  return auction;
}

/** One auction's page, in either layout. */
export class StoreAuctionInfo {
  /** Unknown until the auction has loaded. */
  state: AuctionState | undefined = undefined;
  /** The leading bid first. */
  bidListArray: AuctionBid[] = [];
  /** The auction's own step, until the user chooses another. */
  bidStep = 0;
  isDescriptionOpen = false;

  showPopover = false;
  showPopoverSprintExplanation = false;
  isModalApproveBidIsVisible = false;
  isModalAuctionErrorIsVisible = false;
  isModalAuctionPhoneInputIsVisible = false;
  isModalSprintAuctionInfoVisible = false;
  isModalNotEligibleUserHalvrenVisible = false;

  readonly bidding: Bidding = new Bidding(this);
  readonly load = new Load(
    'StoreAuctionInfo-getScreenData',
    () => fetchAuction(this.auctionId),
    (auction) => {
      this.bidListArray = auction.bids ?? [];
      this.bidStep = auction.bidStep;
      this.state = getAuctionState(auction);
    },
  );

  private isSmallSpinner = false;
  private clock: ReturnType<typeof setInterval> | undefined = undefined;

  constructor(
    readonly rootStore: RootStore,
    readonly auctionId: number,
  ) {
    makeAutoObservable(this, { rootStore: false, bidListArray: observableRef }, { autoBind: true });
  }

  onMount() {
    this.clock = setInterval(() => this.followClock(), 1000);
    return this.getScreenData();
  }

  dispose() {
    clearInterval(this.clock);
  }

  get auction(): AuctionInfo | undefined {
    return this.load.data;
  }

  get isFetching(): boolean {
    return this.load.isFetching && !this.isSmallSpinner;
  }

  get isFetchingSmallSpinner(): boolean {
    return this.load.isFetching && this.isSmallSpinner;
  }

  get highestBid(): number {
    return this.bidListArray[0]?.bidValue ?? 0;
  }

  get isLeading(): boolean {
    return isSameId(this.bidListArray[0]?.userId, this.rootStore.userInfoStore.userId);
  }

  get bidStepsOptions(): number[] {
    return this.auction?.extra?.bidStepsOptions ?? [];
  }

  /** What the user can bid here: in a sprint, only the coins earned during it. */
  get coinsUserCanUse(): number {
    const sprintCoins = this.auction?.coinsEffectiveFrom ? this.auction.userTotalCoins : undefined;
    return sprintCoins ?? this.rootStore.userInfoStore.coinsTotal;
  }

  /** Whether the smallest step is within reach. Here the server's figure counts outside sprints too. */
  get isEligibleToBid(): boolean {
    const coins = this.auction?.userTotalCoins || this.coinsUserCanUse;
    return coins >= this.highestBid + Math.min(...this.bidStepsOptions);
  }

  canAfford(step: number): boolean {
    return this.coinsUserCanUse >= this.highestBid + step;
  }

  /** A failure leaves the auction that is shown as it was. */
  getScreenData(isSmallSpinner = false) {
    this.isSmallSpinner = isSmallSpinner;
    return this.load.refresh();
  }

  /** Others bid meanwhile. A bid of the user's that is on its way asks by itself. */
  async catchUp() {
    if (!this.bidding.isSending) await this.getScreenData(true);
  }

  show(flag: Flag) {
    this[flag] = true;
  }

  hide(flag: Flag) {
    this[flag] = false;
  }

  toggletDescription() {
    this.isDescriptionOpen = !this.isDescriptionOpen;
    const { auctionId, auction } = this;
    sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_TOGGLE_MORE_INFO, { businessId: auction?.businessId, auctionId });
  }

  private async followClock() {
    const state = this.auction && getAuctionState(this.auction);
    if (state === this.state) return;
    this.state = state;
    // Someone may have bid since the last load, and only the server knows who won.
    await this.getScreenData(true);
    if (state === 'ended' && this.isLeading) await refreshBalance(this.rootStore);
  }
}

export const [StoreAuctionInfoProvider, useStoreAuctionInfo] = createStoreContext(
  (rootStore, { auctionId }: { auctionId: number }) => new StoreAuctionInfo(rootStore, auctionId),
);
