/*
 * Answers the auction requests of signed-in members: the list, one auction's page and a new bid.
 * The handlers work on the auction objects kept for the member's edition, so an accepted bid shows
 * up in later answers. A bid runs through an ordered list of rules before it is stored, and coins
 * change hands in the settling step, not when the bid is placed.
 */
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { auctionErrorCodes as codes, type NewBid } from '@/features/auctions/contract';
import { type Call, defineFeature, HttpFailure, refuse, succeed } from '../../api/feature';
import { couponTypeRecord } from '../coupons/catalogue/couponTypes';
import {
  auctionsOf,
  BID_STEPS,
  chargeWinners,
  type DemoAuction,
  findAuction,
  noteEarnings,
  usableCoinsOf,
} from './demoAuctions';
import { auctionInfoRecord, auctionRecord, bidRecords, offersBeside } from './records';

/**
 * The client sends the highest bid it has seen and a step on top of it: 620 with a step of 50 is a
 * bid of 670, and without a step the first one applies, giving 640.
 */
const valueOf = ({ maxBidClient, bidStepFromClient = BID_STEPS[0] }: NewBid) => maxBidClient + bidStepFromClient;

function findRefusal(auction: DemoAuction, bid: NewBid, call: Call): number | undefined {
  const { world, member } = call;
  const [leading] = auction.bids;
  const highestBid = leading?.bidValue ?? 0;
  const value = valueOf(bid);
  const isOfferedStep = BID_STEPS.some((step) => step === value - bid.maxBidClient);
  const isHalvren = member.segmentId === HALVREN_SEGMENT_ID;

  // The first broken rule decides the code, so the order matters. With 620 leading, a client that
  // saw 600 and adds 20 gets "already exists", while 570 plus 20 gets "bigger bid". Whatever
  // passes both rules was built on exactly 620. A members-only auction refuses everyone, with one
  // code for outsiders and another for Halvren members.
  const rules: [isBroken: boolean | undefined, code: number][] = [
    [world.now() >= auction.endAt, codes.ERROR_TYPE_BID_ENDED],
    [world.now() < auction.startAt, codes.ERROR_TYPE_BID_NOT_STARTED],
    [auction.isMembersOnly && !isHalvren, codes.ERROR_TYPE_NOT_HALVREN_USER],
    [auction.isMembersOnly, codes.ERROR_NOT_ALLOWED_TO_PURCHASE_HALVREN_USER],
    [leading?.bidder === member, codes.ERROR_TYPE_ALREADY_HIGHEST_BIDDER],
    [!isOfferedStep || bid.maxBidClient > highestBid, codes.ERROR_TYPE_OTHER],
    [value === highestBid, codes.ERROR_TYPE_BID_ALREADY_EXISTS],
    [bid.maxBidClient < highestBid, codes.ERROR_TYPE_BIGGER_BID_EXISTS],
    [value > member.coinsTotal, codes.ERROR_TYPE_NOT_ENOUGH_COINS],
    [value > usableCoinsOf(auction, call), codes.ERROR_TYPE_NOT_ENOUGH_COINS_FROM_EFFECTIVE_DATE],
    [auction.needsPhone && !bid.phone && !bid.isWithoutPhoneNumber, codes.ERROR_NEED_TO_PROVIDE_PHONE_NUMBER],
  ];
  return rules.find(([isBroken]) => isBroken)?.[1];
}

export const auctions = defineFeature({
  settle(call) {
    // Earnings are noted before the charge. With 50 coins earned and 640 then charged, noting
    // afterwards would see a lower total and lose the gain that sprints count.
    noteEarnings(call);
    chargeWinners(call);
  },

  signedIn: {
    getauctionswithtopbids: ({ auctionIds }, call) => ({
      auctions: auctionsOf(call)
        .filter(({ auctionId }) => !auctionIds || auctionIds.includes(auctionId))
        .map((auction) => auctionRecord(auction, call)),
    }),

    'screens/auctionInfo/getData'({ auctionId }, call) {
      const auction = findAuction(call, auctionId);
      if (!auction) throw new HttpFailure(404, `No auction has the id ${auctionId}.`);
      return {
        auction: auctionInfoRecord(auction, call),
        carouselMoreCouponsFromBusiness: offersBeside(auction, call).map((offer) => couponTypeRecord(offer, call)),
      };
    },

    'screens/auctionInfo/newbid'(bid, call) {
      const { world, member } = call;
      const auction = findAuction(call, bid.auctionId);
      if (!auction) return refuse(codes.ERROR_TYPE_OTHER);

      const errorCode = findRefusal(auction, bid, call);
      if (errorCode) return refuse(errorCode, { auctionBids: bidRecords(auction, call) });
      // The new bid goes to the front because the first entry is read as the leading one, both by
      // the rules above and when the winner is charged.
      auction.bids.unshift({ bidId: world.nextId(), bidder: member, bidValue: valueOf(bid), bidTime: world.now() });
      return succeed({ auctionBids: bidRecords(auction, call) });
    },
  },
});
