/*
 * Assembles the community screen from the data of other features: steps, groups, coupons,
 * articles, referrals and the fundraiser. The main handler merges the organisation's step figures
 * with the member's daily improvement, recent activity and groups, and turns localized texts into
 * the caller's language. The daily improvement can also be asked for alone and is worked out by
 * the same function. The only state kept here is each member's answer to the running club, written
 * by one handler and read by another.
 */
import { formatSteps } from '@/core/format/numbers';
import { sumOf } from '@/core/math';
import type { CommunityData, CommunityEvent } from '@/features/groups/community/contract';
import { type Call, defineFeature, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import type { Localized } from '../../localized';
import { colleaguesOf, type Member } from '../../people/members';
import { slice } from '../../world';
import { NEWEST_ARTICLE } from '../content/articles';
import { rewardOf } from '../content/library';
import { findOffer } from '../coupons/catalogue/offers';
import { referralsOf } from '../coupons/referral/referrals';
import { COINS_PER_SHEKEL, fundraiserOf } from '../payments/fundraiserHandlers';
import { stepsBetween, stepsOnDay } from '../steps/ledger';
import { groupsJoinedBy } from './groups';
import { standingsOf } from './leaderboardHandlers';

/**
 * The offers appear in this order. An id for which findOffer has nothing drops out of the list, so
 * the screen may show fewer than three.
 */
const OUTING_COUPON_TYPE_IDS = [115, 113, 110];
const ACTIVITY_LINES = 3;

/**
 * The # is replaced with the formatted step count, so each translation must contain one.
 */
const WALKED: Localized = { en: 'walked # steps', he: '# צעדים היום', ar: '# خطوة اليوم' };

/** What a member said to the running club's invitation. */
const runnersAnswerOf = slice((_member: Member): { isJoining?: boolean } => ({}));

/** How the day's steps compare with the member's at this hour yesterday, in percent. */
function dailyImproveOf(dailySteps: number | null, { world, member }: Call): number {
  // The comparison stops at the same hour yesterday, because a whole day would make every morning
  // look like a decline.
  const yesterday = world.now().minus({ days: 1 });
  const usual = stepsBetween(world, member, yesterday.startOf('day'), yesterday);
  // With 6000 steps now and 5000 by this hour yesterday the result is 20; with 4000 it is -20. A
  // null or zero on either side gives 0, which also avoids a division by zero.
  return dailySteps && usual ? (dailySteps / usual - 1) * 100 : 0;
}

function activityOf({ world, member, language }: Call): CommunityEvent[] {
  const others = colleaguesOf(world, member).filter((other) => other !== member);
  // The entries are dated 4, 21 and 38 minutes before now, so the list runs from the latest to the
  // oldest. The first colleagues are taken as they come, without regard to their steps.
  return others.slice(0, ACTIVITY_LINES).map((person, index) => ({
    name: person.name[language],
    createdAt: world
      .now()
      .minus({ minutes: 4 + index * 17 })
      .toISO(),
    action: WALKED[language].replace('#', formatSteps(stepsOnDay(world, person))),
  }));
}

function stepFiguresOf(call: Call): CommunityData {
  const { world, member } = call;
  const people = colleaguesOf(world, member);
  const today = world.now().startOf('day');
  // Counts from the midnight that lies the given number of days back up to this moment, so today's
  // steps so far are included.
  const sumSince = (days: number) =>
    sumOf(people, (person) => stepsBetween(world, person, today.minus({ days }), world.now()));
  // standingsOf sorts by steps in descending order, so the first entry is the leader. In an empty
  // organisation the name and steps stay undefined.
  const leader = standingsOf(people, { from: today, to: today.endOf('day') }, call).leaderboard?.[0];
  return {
    totalCommunitySteps: sumSince(90),
    dailyAvg: sumSince(30) / 30 / people.length,
    dailyLeaderName: leader?.name,
    dailyLeaderSteps: leader?.steps,
  };
}

export const community = defineFeature({
  signedIn: {
    'screens/community/getData'({ dailySteps }, call) {
      const { world, member, language } = call;
      // The fundraiser counts in coins, and the screen shows shekels. The raised sum is rounded
      // down so that it never shows a shekel not yet reached, while the percentage uses the exact
      // coins.
      const fundraiser = fundraiserOf(world);
      const referrals = referralsOf(member, world);
      return {
        ...stepFiguresOf(call),
        dailyImprove: dailyImproveOf(dailySteps, call),
        topEvents: activityOf(call),
        topGroups: groupsJoinedBy(world, member).map(({ groupId, groupType, name, imageUrl }) => ({
          groupId,
          groupType,
          name: name[language],
          image: imageUrl,
        })),
        fundraiserName: fundraiser.name[language],
        fundraiserGoalShekels: fundraiser.destCoins / COINS_PER_SHEKEL,
        fundraiserCurrShekels: Math.floor(fundraiser.currCoins / COINS_PER_SHEKEL),
        fundraiserPercentage: (fundraiser.currCoins / fundraiser.destCoins) * 100,
        topPublicEvents: OUTING_COUPON_TYPE_IDS.flatMap((id) => findOffer(world, id) ?? []).map((offer) => ({
          couponTypeId: offer.couponTypeId,
          couponTitle: offer.title[language],
          image: pictureUrl(world, { of: offer.pictures, tone: offer.tone, ratio: 2.2 }),
          branchLocation: offer.business.branch?.city[language],
        })),
        articleName: NEWEST_ARTICLE.title[language],
        articleCoins: rewardOf(NEWEST_ARTICLE),
        referralFriensCount: referrals.friendsCount,
        referralCoinsEraned: referrals.coinsEarned,
      };
    },
    'screens/community/getDailyImprove': ({ dailySteps }, call) => ({ dailyImprove: dailyImproveOf(dailySteps, call) }),

    'screens/pendrixRunners/answer'({ isJoining }, { member }) {
      // The answer is written into the object kept for the member. The check for an answer
      // compares with undefined, so a refusal, stored as false, also counts as answered.
      runnersAnswerOf(member).isJoining = isJoining;
      return succeed();
    },
    'screens/home/getIsAnsweredPendrixRunners': (_params, { member }) => ({
      isPressedPendrixRunners: runnersAnswerOf(member).isJoining !== undefined,
    }),
  },
});
