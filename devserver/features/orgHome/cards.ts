import { type CardData, cardTypes } from '@/features/home/corvenaOrg/cards/contract';
import type { Call } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { slice, type World } from '../../world';
import { runningAuctionsOf } from '../auctions/demoAuctions';
import { auctionRecord } from '../auctions/records';
import { competitionIds, findCompetition } from '../competitions/competitions';
import { competitionCardOf, leadersCardOf } from '../competitions/records';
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
  event: { he: 'הליכת שקיעה בטיילת', en: 'Sunset walk by the sea', ar: 'مشي عند الغروب على الشاطئ' },
  place: { he: 'נמל תל אביב', en: 'Tel Aviv Port', ar: 'ميناء تل أبيب' },
};

/** The demo organisations' cards, in their order. A card's id is its place, from 1; one without data is not shown. */
export const CARDS: ((call: Call) => CardData | undefined)[] = [
  (call) => ({
    cardType: cardTypes.WEEKLY_BONUS,
    currentWeekStepsDataArr: dayEntriesOf(call, weekStartOf(call.world.now()), 'week'),
  }),
  (call) => {
    const competition = findCompetition(call.world, homeCompetitionOf(call.world).competitionId);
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
    const [auction] = runningAuctionsOf(call);
    if (!auction) return undefined;
    const { topImage, endAt, auctionName, bidValue } = auctionRecord(auction, call);
    return { cardType: cardTypes.AUCTION, topImage, endAt, rewardText: auctionName, lastAuctionBidCoins: bidValue };
  },
  ({ world, language }) => ({
    cardType: cardTypes.VIDEOS,
    title: TEXTS.video[language],
    imageBig: pictureUrl(world, { of: ['person-in-lotus-position-default', 'sun'], tone: 'peach', ratio: RATIO }),
    trainingAttributes: { difficulty: 2, durationInMinutes: 12 },
    totalReward: 10,
  }),
  ({ world, language }) => ({
    cardType: cardTypes.EVENTS,
    actualEvent: {
      title: TEXTS.event[language],
      location: TEXTS.place[language],
      time_display_long: world.now().plus({ days: 5 }).setLocale(language).toFormat("cccc, d.M '·' '19:00'"),
      coins: 20,
      image_url_small: pictureUrl(world, { of: ['beach-with-umbrella', 'running-shoe'], tone: 'sky', ratio: 1.3 }),
    },
  }),
  ({ world }) => ({
    cardType: cardTypes.UPDATES,
    imageUrl: pictureUrl(world, { of: ['megaphone', 'party-popper', 'wrapped-gift'], tone: 'rose', ratio: 1.1 }),
  }),
];
