import { DateTime } from 'luxon';
import { sumOf } from '@/core/math';
import {
  isGroupCompetition,
  isImprovementCompetition,
  isOfType,
  relationParticipantsTypes,
} from '@/features/competitions/competitionTypes';
import type { CompetitionLeaderboardRow, SmartSentenceParams } from '@/features/competitions/contract';
import { type Call, HttpFailure } from '../../api/feature';
import { colleaguesOf, type Member } from '../../people/members';
import type { World } from '../../world';
import { addToGroup, type Group, groupsOf, isTeam, peopleIn } from '../groups/groups';
import { stepsBetween } from '../steps/ledger';
import type { Competition } from './competitions';

/** Improvement is measured against this many days before the start. */
const BASELINE_DAYS = 14;

/** Some demo colleagues never join in, so that there are empty rows and people to invite: one whole team, and one of the demo member's. */
export function isActive({ userId }: Member): boolean {
  const index = userId % 1000;
  return userId > 10_000 || (index % 6 !== 5 && index !== 18);
}

/** The member's team. Someone who has just signed up is dealt into the first one. */
export function teamOf(world: World, member: Member): Group {
  const teams = groupsOf(world, member).filter(isTeam);
  const team = teams.find(({ joinedAt }) => joinedAt.has(member.userId)) ?? teams[0];
  if (!team) throw new HttpFailure(404, 'The organisation has no teams.');
  addToGroup(world, member, team);
  return team;
}

/** How some people have done together: their daily averages before and during, and what the competition ranks by. */
export function resultOf(world: World, { type, from, to }: Competition, people: Member[]) {
  const walkers = people.filter(isActive);
  const end = DateTime.min(to, world.now());
  const days = Math.max(1, end.diff(from, 'days').days);
  const stepsEach = (start: DateTime, until: DateTime) =>
    sumOf(walkers, (walker) => stepsBetween(world, walker, start, until)) / (walkers.length || 1);

  const total = end > from ? stepsEach(from, end) : 0;
  const before = stepsEach(from.minus({ days: BASELINE_DAYS }), from) / BASELINE_DAYS;
  const during = total / days;
  const improvement = before && total ? (during / before - 1) * 100 : 0;
  const steps = isOfType(type, 'SUM_OF_STEPS_PERSONAL') ? total : during;
  return { before, during, days, hasWalked: total > 0, score: isImprovementCompetition(type) ? improvement : steps };
}

function competitorsOf({ type, relation }: Competition, { world, member, language }: Call) {
  if (isGroupCompetition(type)) {
    return groupsOf(world, member)
      .filter(isTeam)
      .map((team) => ({
        people: peopleIn(world, member, team),
        row: { name: team.name[language], imageUrl: team.imageUrl, membersCount: team.joinedAt.size },
      }));
  }
  const isInTeam = relation === relationParticipantsTypes.USER_VS_GROUP;
  return (isInTeam ? peopleIn(world, member, teamOf(world, member)) : colleaguesOf(world, member)).map((person) => ({
    people: [person],
    row: {
      name: person.name[language],
      imageUrl: person.info.userImageUrl ?? undefined,
      gender: person.gender,
      groupName: teamOf(world, person).name[language],
    },
  }));
}

/** The ranking, those without steps after it, and the row of the caller or of their team. */
export function rankingOf(competition: Competition, call: Call) {
  const team = teamOf(call.world, call.member);
  const entries = competitorsOf(competition, call)
    .map((competitor) => ({ ...competitor, result: resultOf(call.world, competition, competitor.people) }))
    .sort(({ result: a }, { result: b }) => Number(b.hasWalked) - Number(a.hasWalked) || b.score - a.score);
  const rows = entries.map(({ row, result }, index): CompetitionLeaderboardRow => ({
    ...row,
    rank: index + 1,
    steps: result.score,
  }));
  const rankedCount = entries.filter(({ result }) => result.hasWalked).length;

  return {
    team,
    leaderboard: rows.slice(0, rankedCount),
    zeroStepsLeaderboard: rows.slice(rankedCount),
    own: rows[entries.findIndex(({ people }) => people.includes(call.member))],
  };
}

/** The lead of a competitor in first place, or the way from its own place to the next that is worth reaching. */
export function smartSentenceOf(
  competition: Competition,
  people: Member[],
  call: Call,
): SmartSentenceParams | undefined {
  const { leaderboard, own } = rankingOf(competition, call);
  if (!own || leaderboard.length === 0) return undefined;
  const { rank: place, steps = 0 } = own;
  const gapTo = (rank: number) => Math.abs((leaderboard[rank - 1]?.steps ?? 0) - steps);
  const second = leaderboard[1];
  if (place === 1) {
    return {
      isFirstPosition: true,
      groupNameInSecondPosition: second?.name,
      personInSecondPosition: Boolean(second),
      deltaParam: gapTo(2),
    };
  }

  const goals = isGroupCompetition(competition.type) ? [3] : [20, 10];
  const deltaParam = gapTo(Math.min(goals.find((goal) => place > goal) ?? 1, leaderboard.length));
  const { before, days } = resultOf(call.world, competition, people);
  const stepsPerDay = isImprovementCompetition(competition.type) ? (deltaParam / 100) * before : deltaParam;
  return {
    isFirstPosition: false,
    deltaParam,
    amountOfStepsParam: Math.ceil(stepsPerDay * days * people.filter(isActive).length),
  };
}
