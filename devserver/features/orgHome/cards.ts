/*
 * Builds the cards of the organisation's home screen, each by a function of the call, so that
 * language, clock and member are those of the moment it runs. Several cards take their data from
 * the record builders of other features, and the rest are fixed texts and pictures. Because the
 * position in the array is the id, a card put in the middle renumbers those after it.
 */
import { type CardData, cardTypes } from '@/features/home/corvenaOrg/cards/contract';
import type { Call } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { slice, type World } from '../../world';
import { runningAuctionsOf } from '../auctions/demoAuctions';
import { auctionRecord } from '../auctions/records';
import { competitionIds, findCompetition } from '../competitions/competitions';
import { competitionCardOf, leadersCardOf } from '../competitions/records';
import { eventRecordOf, NEXT_EVENT } from '../messaging/demoEvents';
import { dayEntriesOf } from '../steps/historyHandlers';
import { weekStartOf } from '../steps/ledger';

const RATIO = 1.7;

/** The competition that the home's card shows. */
export const homeCompetitionOf = slice((_world: World): { competitionId: number } => ({
  competitionId: competitionIds.teamAverage,
}));

const TEXTS = {
  article: {
    he: 'חמש דרכים לשלב הליכה ביום העבודה',
    en: 'Five ways to walk more at work',
    ar: 'خمس طرق للمشي أكثر في العمل',
  },
  video: { he: 'מתיחות בוקר לכל הגוף', en: 'Full-body morning stretch', ar: 'تمارين إطالة صباحية لكل الجسم' },
};

/** The demo organisations' cards, in their order. A card's id is its place, from 1; one without data is not shown. */
export const CARDS: ((call: Call) => CardData | undefined)[] = [
  (call) => ({
    cardType: cardTypes.WEEKLY_BONUS,
    currentWeekStepsDataArr: dayEntriesOf(call, weekStartOf(call.world.now()), 'week'),
  }),
  (call) => {
    // The id sits in an object kept for the world and is read on each call, so a change to that
    // object shows on the next one.
    const competition = findCompetition(call.world, homeCompetitionOf(call.world).competitionId);
    // Passes undefined on when the competition is not found; the place stays taken, so the other
    // ids do not shift.
    return competition && { cardType: cardTypes.COMPETITIONS, ...competitionCardOf(competition, call) };
  },
  (call) => ({ cardType: cardTypes.LEADERS, ...leadersCardOf(call) }),
  ({ world, language }) => ({
    cardType: cardTypes.ARTICLES,
    title: TEXTS.article[language],
    image_big: pictureUrl(world, { of: ['running-shoe', 'briefcase', 'sun'], tone: 'mint', ratio: RATIO }),
    numOfQuestionsInArticle: 3,
  }),
  (call) => {
    // Only the first running auction gets a card; with none running, `auction` is undefined.
    const [auction] = runningAuctionsOf(call);
    if (!auction) return undefined;
    const { topImage, endAt, auctionName, bidValue } = auctionRecord(auction, call);
    // The auction's name goes out as `rewardText`, and its `bidValue` as the last bid in coins.
    return { cardType: cardTypes.AUCTION, topImage, endAt, rewardText: auctionName, lastAuctionBidCoins: bidValue };
  },
  ({ world, language }) => ({
    cardType: cardTypes.VIDEOS,
    title: TEXTS.video[language],
    imageBig: pictureUrl(world, { of: ['person-in-lotus-position-default', 'sun'], tone: 'peach', ratio: RATIO }),
    trainingAttributes: { difficulty: 2, durationInMinutes: 12 },
    totalReward: 10,
  }),
  (call) => ({ cardType: cardTypes.EVENTS, actualEvent: eventRecordOf(NEXT_EVENT, call) }),
  ({ world }) => ({
    cardType: cardTypes.UPDATES,
    redirectTo: { notificationName: 'PUBLIC_EVENTS' },
    imageUrl: pictureUrl(world, { of: ['megaphone', 'party-popper', 'wrapped-gift'], tone: 'rose', ratio: 1.1 }),
  }),
];
