import type { ServerResult } from '@/core/server/functions';
import type { CouponType } from '@/features/coupons/catalogue/couponType';

/** In ISO 8601. */
export interface AuctionTimes {
  startAt: string;
  endAt: string;
  /** Set for a sprint auction, where only the coins earned since then count. */
  coinsEffectiveFrom?: string | null;
}

/** An auction as the lists show it. */
export interface Auction extends AuctionTimes {
  auctionId: number;
  auctionName: string;
  businessId?: number | null;
  couponTypeId?: number | null;
  businessLogo?: string | null;
  /** The leading bidder, and the winner once it has ended. */
  userName?: string | null;
  /** The leading bid. */
  bidValue?: number | null;
  /** @provisional */
  topImage?: string | null;
  /** @provisional */
  businessName?: string | null;
}

export interface AuctionBid {
  bidId: number;
  userId: number | string;
  userName?: string | null;
  bidValue: number;
  bidTime: string;
}

/** An auction as its own page shows it. */
export interface AuctionInfo extends AuctionTimes {
  auctionTitle: string;
  auctionDescription?: string | null;
  topImage?: string | null;
  businessId: number;
  businessName?: string | null;
  businessLogo?: string | null;
  businessPhone?: string | null;
  siteUrl?: string | null;
  affilifateLink?: string | null;
  affiliateButtonText?: string | null;
  bidStep: number;
  /** The leading bid first. */
  bids?: AuctionBid[] | null;
  displayAttributes?: { isHideLogoBorder?: boolean };
  /** The user's coins that count for this auction. */
  userTotalCoins?: number | null;
  extra: {
    /** The three steps to choose from. Without them everyone is told that their coins don't suffice. */
    bidStepsOptions: number[];
    doesBusinessHasActiveCoupons?: boolean;
  };
}

export interface NewBid {
  auctionId: number;
  /** The leading bid as the user saw it. */
  maxBidClient: number;
  /** Without it the auction's own step is added. */
  bidStepFromClient?: number;
  phone?: string;
  isWithoutPhoneNumber: boolean;
}

export const auctionErrorCodes = {
  ERROR_TYPE_BID_ALREADY_EXISTS: 1,
  ERROR_TYPE_BID_ENDED: 2,
  ERROR_TYPE_BID_NOT_STARTED: 3,
  ERROR_TYPE_BIGGER_BID_EXISTS: 4,
  ERROR_TYPE_NOT_ENOUGH_COINS: 5,
  ERROR_TYPE_ALREADY_HIGHEST_BIDDER: 6,
  ERROR_TYPE_OTHER: 7,
  ERROR_TYPE_NOT_ENOUGH_COINS_FROM_EFFECTIVE_DATE: 8,
  ERROR_TYPE_NOT_HALVREN_USER: 9,
  ERROR_NOT_ALLOWED_TO_PURCHASE_HALVREN_USER: 10,
  ERROR_NEED_TO_PROVIDE_PHONE_NUMBER: 11,
} as const;

type BidsAfterAttempt = { auctionBids?: AuctionBid[] } | undefined;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional the answer's layout */
    getauctionswithtopbids: { params: { auctionIds?: number[] }; answer: { auctions?: Auction[] } };
    'screens/auctionInfo/getData': {
      params: { auctionId: number };
      answer: { auction?: AuctionInfo; carouselMoreCouponsFromBusiness?: CouponType[] };
    };
    /** A refusal's code is one of `auctionErrorCodes`. @changing */
    'screens/auctionInfo/newbid': { params: NewBid; answer: ServerResult<BidsAfterAttempt, number, BidsAfterAttempt> };
  }
}
