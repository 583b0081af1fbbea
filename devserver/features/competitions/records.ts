/*
 * Builds the competition records for the client: the description, the full screen, and the home's
 * two cards. Description and screen share the terms of the competition, and the home's competition
 * card is cut from the screen's data, so the two can't disagree about ranks or winners. Rankings
 * come from the standings, computed anew for the call. Members of a self-service segment see coins
 * in place of the prize's picture and title.
 */
import { isGroupCompetition, relationParticipantsTypes } from '@/features/competitions/competitionTypes';
import type {
  CompetitionCardData,
  CompetitionDescriptionData,
  CompetitionScreenData,
  LeadersCardData,
} from '@/features/competitions/contract';
import { createTop3Leaders } from '@/features/competitions/podium/leaders';
import type { Call } from '../../api/feature';
import { contentUrl, pictureUrl } from '../../content/pictures';
import { colleaguesOf, type Member } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { userInfoOf } from '../../people/userInfo';
import { slice } from '../../world';
import { groupsOf, isTeam } from '../groups/groups';
import { standingsOf } from '../groups/leaderboardHandlers';
import { areWinnersKnown, type Competition } from './competitions';
import { rankingOf, teamOf } from './standings';

/**
 * Has the shape of a prize's own look, so it can replace one when the picture is made.
 */
const COINS_LOOK: Competition['prize']['look'] = [['coin', 'sparkles'], 'sun'];
const COINS_TITLE = { en: 'Coins for every winner', he: 'מטבעות לכל הזוכים', ar: 'عملات لكل الفائزين' };

/** The ids of the competitions whose description a member has read. */
export const seenDescriptionsOf = slice((_member: Member) => new Set<number>());

/** What the description and the standings both tell: the two sides and the prize. */
function termsOf({ type, relation, prize }: Competition, { world, member, language }: Call) {
  // Comes before the team's size is read, because looking up the team also enters the caller into
  // it. An organisation without teams ends the request with a 404.
  const team = teamOf(world, member);
  const [of, tone] = userInfoOf(world, member).isSelfServiceSegment ? COINS_LOOK : prize.look;
  return {
    type,
    isFullSegment: relation === relationParticipantsTypes.USER_VS_SEGMENT,
    myGroupName: team.name[language],
    myGroupMembersCount: team.joinedAt.size,
    totalGroupsCount: groupsOf(world, member).filter(isTeam).length,
    organizationName: organizationOf(world, member.segmentId).name[language],
    competitorsCountInOrg: colleaguesOf(world, member).length,
    couponImageUrl: pictureUrl(world, { of, tone, ratio: 1.43 }),
    healthCoinsRewardAmount: prize.coins,
  };
}

/**
 * The dates are the competition's full span, from the start of the first day to the end of the
 * last, and the title is picked in the caller's language after the choice between coins and prize.
 */
export function descriptionOf(competition: Competition, call: Call): CompetitionDescriptionData {
  const { relation, from, to, prize } = competition;
  const { isSelfServiceSegment } = userInfoOf(call.world, call.member);
  return {
    ...termsOf(competition, call),
    relationParticipantsType: relation,
    startDate: from.toISO(),
    endDate: to.toISO(),
    couponTitle: (isSelfServiceSegment ? COINS_TITLE : prize.title)[call.language],
    showCompetitionsRules: true,
  };
}

export function screenDataOf(competition: Competition, call: Call): CompetitionScreenData {
  const { competitionId, type, from, to, prize, numberOfWinners } = competition;
  const { world, language } = call;
  const { team, own, leaderboard, zeroStepsLeaderboard } = rankingOf(competition, call);
  // Taken from the ranking of those who have walked, so there may be fewer winners than places:
  // with two walkers and three places, two are named. The name goes under a group or a user key,
  // depending on the type. The list is worked out on each call but handed over below only once the
  // processing time has passed.
  const winners = leaderboard
    .slice(0, numberOfWinners)
    .map(({ rank: position, name }) =>
      isGroupCompetition(type) ? { position, groupName: name } : { position, userName: name },
    );

  // Days left are rounded down: 1.9 days become 1, the last day shows 0, and after the end the
  // number is negative. Before the start nobody has walked, so the leaderboard is empty and the
  // competitors are in the list without steps. The floating card is undefined when the caller has
  // no row.
  return {
    competitionData: {
      ...termsOf(competition, call),
      competitionId,
      isBeforeCompetition: world.now() < from,
      isCompetitionOver: world.now() > to,
      competitionWinners: areWinnersKnown(competition, world) ? winners : undefined,
      daysLeftInCompetition: Math.floor(to.diff(world.now(), 'days').days),
      myGroupId: team.groupId,
      podiumImage: contentUrl(world, 'competitions/podium-card.svg'),
      podiumBigImage: contentUrl(world, 'competitions/podium-big.svg'),
      couponDescription: `${prize.title[language]}\n${prize.terms[language]}`,
    },
    floatingCardData: own && {
      rank: own.rank,
      steps: own.steps,
      name: own.name,
      imageUrl: own.imageUrl,
      myGroupName: team.name[language],
    },
    leaderboard,
    zeroStepsLeaderboard,
  };
}

/** The data of the home's competition card. */
export function competitionCardOf(competition: Competition, call: Call): CompetitionCardData {
  // Computes the whole screen, ranking included, to fill one card; a change to the screen's data
  // therefore reaches the home too.
  const { competitionData, floatingCardData, leaderboard } = screenDataOf(competition, call);
  const { competitionId, isBeforeCompetition, isCompetitionOver, competitionWinners, podiumImage } = competitionData;
  // One winner is reported only when the published list has exactly one entry. While winners are
  // unknown the list is undefined and the comparison yields false.
  return {
    competitionId,
    competitionType: competition.type,
    relationParticipantsType: competition.relation,
    isBeforeCompetition,
    isCompetitionOver,
    competitionWinners,
    showOneWinner: competitionWinners?.length === 1,
    daysToEndCompetition: competitionData.daysLeftInCompetition,
    position: floatingCardData?.rank,
    competitionLeaders: createTop3Leaders(leaderboard, competition.type),
    groupImage: teamOf(call.world, call.member).imageUrl,
    podiumImage,
    isSeenCompetitonDescriptionScreen: seenDescriptionsOf(call.member).has(competitionId),
  };
}

/** The data of the home's leaders card: today's standings in the organisation. */
export function leadersCardOf(call: Call): LeadersCardData {
  const today = { from: call.world.now().startOf('day'), to: call.world.now().endOf('day') };
  // The ranking spans the caller's colleagues, not just the team, and a missing leaderboard is
  // treated as empty.
  const { leaderboard = [], currentUserPosition } = standingsOf(colleaguesOf(call.world, call.member), today, call);
  // Index 9 is the tenth place. With fewer than ten rows it is undefined, and so is the field made
  // from it below.
  const tenth = leaderboard[9];
  return {
    leaderboard: leaderboard.slice(0, 3).map(({ name, steps, userImageUrl }) => ({ name, steps, userImageUrl })),
    currentUserPosition,
    leaderNumberTen: tenth && { steps: tenth.steps },
  };
}
