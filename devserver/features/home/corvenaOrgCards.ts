import { articlesContentTypes } from '@/features/content/contract';
import { type CardData, cardTypes } from '@/features/home/corvenaOrg/cards/contract';
import type { Call } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { slice, type World } from '../../world';
import { runningAuctionsOf } from '../auctions/demoAuctions';
import { auctionRecord } from '../auctions/records';
import { competitionIds, findCompetition } from '../competitions/competitions';
import { competitionCardOf, leadersCardOf } from '../competitions/records';
import { NEWEST_ARTICLE } from '../content/articles';
import type { Item } from '../content/item';
import { itemsOfType, rewardOf } from '../content/library';
import { eventRecordOf, NEXT_EVENT } from '../messaging/demoEvents';
import { dayEntriesOf } from '../steps/historyHandlers';
import { weekStartOf } from '../steps/ledger';

const RATIO = 1.7;

const pictureOf = (world: World, { pictures, tone }: Item) => pictureUrl(world, { of: pictures, tone, ratio: RATIO });

/** The competition that the home's card shows. */
export const homeCompetitionOf = slice((_world: World): { competitionId: number } => ({
  competitionId: competitionIds.teamAverage,
}));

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
    title: NEWEST_ARTICLE.title[language],
    image_big: pictureOf(world, NEWEST_ARTICLE),
    totalReward: rewardOf(NEWEST_ARTICLE),
  }),
  (call) => {
    const [auction] = runningAuctionsOf(call);
    if (!auction) return undefined;
    const { topImage, endAt, auctionName, bidValue } = auctionRecord(auction, call);
    return { cardType: cardTypes.AUCTION, topImage, endAt, rewardText: auctionName, lastAuctionBidCoins: bidValue };
  },
  (call) => {
    const [training] = itemsOfType(articlesContentTypes.TRAINING);
    if (!training?.video) return undefined;
    return {
      cardType: cardTypes.VIDEOS,
      title: training.title[call.language],
      imageBig: pictureOf(call.world, training),
      trainingAttributes: { difficulty: training.video.difficulty, durationInMinutes: training.video.minutes },
      totalReward: rewardOf(training),
    };
  },
  (call) => {
    const { title, location, time_display_long, coins, price, image_url_small } = eventRecordOf(NEXT_EVENT, call);
    const actualEvent = { title, location, time_display_long, coins, price, image_url_small };
    return { cardType: cardTypes.EVENTS, actualEvent };
  },
  ({ world }) => ({
    cardType: cardTypes.UPDATES,
    redirectTo: { notificationName: 'PUBLIC_EVENTS' },
    imageUrl: pictureUrl(world, { of: ['megaphone', 'party-popper', 'wrapped-gift'], tone: 'rose', ratio: 1.1 }),
  }),
];
