/*
 * Turns auctions into the records that the client reads, with texts in the caller's language and
 * times as ISO strings. The list record and the page record share their business, picture and time
 * fields; the first adds the leading bid, the second the full bid history, the terms and the
 * caller's usable coins.
 */
import type { Auction, AuctionBid, AuctionInfo } from '@/features/auctions/contract';
import type { Call } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import type { Localized } from '../../localized';
import { BUSINESSES, businessRecord } from '../coupons/catalogue/businesses';
import { offersOf } from '../coupons/catalogue/offers';
import { BID_STEPS, type DemoAuction, usableCoinsOf } from './demoAuctions';

const TERMS: Localized = {
  he: 'ההצעה הגבוהה ביותר בסיום המכרז זוכה בפרס, ורק הזוכה משלם במטבעות. ניצור קשר עם הזוכה בתוך שלושה ימי עסקים כדי לתאם את המסירה.',
  en: 'The highest bid when the auction closes takes the prize, and only the winner pays. We will contact the winner within three working days to arrange the hand-over.',
  ar: 'يفوز بالجائزة صاحب أعلى مزايدة عند انتهاء المزاد، ولا يدفع العملات سوى الفائز. سنتواصل مع الفائز خلال ثلاثة أيام عمل لتنسيق التسليم.',
};

const AFFILIATE_BUTTON: Localized = { he: 'לפרטים על הפרס', en: 'More about the prize', ar: 'المزيد عن الجائزة' };

/**
 * Keeps the order of the bids, so the first record is the leading one. Refused and accepted bids
 * are answered with these records too.
 */
export const bidRecords = ({ bids }: DemoAuction, { language }: Call): AuctionBid[] =>
  bids.map(({ bidId, bidder, bidValue, bidTime }) => ({
    bidId,
    bidValue,
    userId: bidder.userId,
    userName: bidder.name[language],
    bidTime: bidTime.toISO(),
  }));

/** The coupons that the auction's business sells. */
export const offersBeside = ({ business }: DemoAuction, { world }: Call) =>
  offersOf(world).filter((offer) => offer.business.businessId === BUSINESSES[business].businessId);

/**
 * Fields that the list and the page must agree on. The date from which coins count is present for
 * sprints and undefined for other auctions.
 */
function sharedFields(auction: DemoAuction, call: Call) {
  const business = businessRecord(BUSINESSES[auction.business], call);
  return {
    businessId: business.business_id,
    businessName: business.name,
    businessLogo: business.image_url,
    topImage: pictureUrl(call.world, { of: auction.pictures, tone: auction.tone, ratio: 1.9 }),
    startAt: auction.startAt.toISO(),
    endAt: auction.endAt.toISO(),
    coinsEffectiveFrom: auction.coinsEffectiveFrom?.toISO(),
  };
}

/** An auction as the lists get it, in the caller's language. */
export function auctionRecord(auction: DemoAuction, call: Call): Auction {
  // Without bids there is no leading record, and the name and value below stay undefined rather
  // than becoming 0.
  const [leading] = bidRecords(auction, call);
  return {
    ...sharedFields(auction, call),
    auctionId: auction.auctionId,
    auctionName: auction.title[call.language],
    couponTypeId: 900 + auction.auctionId,
    userName: leading?.userName,
    bidValue: leading?.bidValue,
  };
}

/** An auction as its page gets it. */
export function auctionInfoRecord(auction: DemoAuction, call: Call): AuctionInfo {
  const { language } = call;
  const { phone, site_url: siteUrl } = businessRecord(BUSINESSES[auction.business], call);
  // The coins shown are those usable in this auction, the same figure that a new bid is checked
  // against. In a nine-day sprint a member with a demo past has 9 × 32.5 = 292.5 plus later gains,
  // capped at the balance. The default step is the first of the offered ones, as it is for a bid
  // sent without a step.
  return {
    ...sharedFields(auction, call),
    auctionTitle: auction.title[language],
    auctionDescription: TERMS[language],
    businessPhone: phone,
    siteUrl,
    affilifateLink: `${siteUrl}/prize`,
    affiliateButtonText: AFFILIATE_BUTTON[language],
    bidStep: BID_STEPS[0],
    bids: bidRecords(auction, call),
    displayAttributes: { isHideLogoBorder: false },
    userTotalCoins: usableCoinsOf(auction, call),
    extra: { bidStepsOptions: [...BID_STEPS], doesBusinessHasActiveCoupons: offersBeside(auction, call).length > 0 },
  };
}
