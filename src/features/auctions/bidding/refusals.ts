/*
 * Turns the numeric code of a refused bid into what the user gets to see. getRefusal looks the
 * code up in REFUSALS, keyed by auctionErrorCodes, and answers either the content of the error
 * modal or the name of a separate modal.
 */
import type { TextKey } from '@/core/i18n/t';
import { auctionErrorCodes as codes } from '../contract';
import type { SceneName } from '../look/pictures';

export interface BidError {
  text: TextKey;
  secondText?: TextKey;
  picture?: SceneName;
}

/** What answers a refusal: the error modal with this content, or a modal of its own. */
type Refusal = BidError | 'notEligible' | 'phoneNumber';

/**
 * ERROR_TYPE_OTHER (7) has no entry in REFUSALS, so it comes here through the fallback in
 * getRefusal.
 */
const OTHER: BidError = { text: 'AuctionInfo:modalAuctionError.errorCode7' };
/**
 * Serves code 5 as it is. Code 8 spreads it, so a change here reaches both.
 */
const NOT_ENOUGH_COINS: BidError = { text: 'AuctionInfo:modalAuctionError.errorCode5', picture: 'emptyWallet' };

/**
 * The number key doesn't make the compiler ask for new codes: one left out gets OTHER.
 */
const REFUSALS: Record<number, Refusal> = {
  [codes.ERROR_TYPE_BID_ALREADY_EXISTS]: { text: 'AuctionInfo:modalAuctionError.errorCode1' },
  [codes.ERROR_TYPE_BID_ENDED]: { text: 'AuctionInfo:modalAuctionError.errorCode2' },
  [codes.ERROR_TYPE_BID_NOT_STARTED]: { text: 'AuctionInfo:modalAuctionError.errorCode3' },
  [codes.ERROR_TYPE_BIGGER_BID_EXISTS]: {
    text: 'AuctionInfo:modalAuctionError.errorCode4',
    picture: 'auctionHammerErrorImg',
  },
  [codes.ERROR_TYPE_NOT_ENOUGH_COINS]: NOT_ENOUGH_COINS,
  [codes.ERROR_TYPE_ALREADY_HIGHEST_BIDDER]: { text: 'AuctionInfo:modalAuctionError.errorCode6' },
  [codes.ERROR_TYPE_NOT_ENOUGH_COINS_FROM_EFFECTIVE_DATE]: {
    ...NOT_ENOUGH_COINS,
    secondText: 'AuctionInfo:modalAuctionError.errorCode5.secondText',
  },
  [codes.ERROR_TYPE_NOT_HALVREN_USER]: 'notEligible',
  [codes.ERROR_NOT_ALLOWED_TO_PURCHASE_HALVREN_USER]: 'notEligible',
  [codes.ERROR_NEED_TO_PROVIDE_PHONE_NUMBER]: 'phoneNumber',
};

/** An unknown or missing code is the general error. */
export const getRefusal = (errorCode: number): Refusal => REFUSALS[errorCode] ?? OTHER;
