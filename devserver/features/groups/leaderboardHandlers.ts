/*
 * Ranks people by steps for the group, organisation and competition boards. Each request first
 * settles who takes part and which span of time counts, then standingsOf sums the steps and sorts.
 * The period arrives as text and is read in the fixed time zone of the devserver. Competition
 * boards also cut the span to the competition's own dates, and group boards check that the member
 * belongs to the group.
 */
import { DateTime } from 'luxon';
import { DATE_FORMAT, toLuxonPattern } from '@/core/format/datePatterns';
import type { GroupsBoardParams, PeriodParams, SegmentScope, Standings } from '@/features/groups/leaderboard/contract';
import { type Call, defineFeature, HttpFailure } from '../../api/feature';
import type { Localized } from '../../localized';
import { colleaguesOf, type Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { slice, TIME_ZONE, type World } from '../../world';
import { stepsBetween } from '../steps/ledger';
import { groupsJoinedBy, isTeam, ownGroup, peopleIn, toUserGroup } from './groups';

interface Span {
  from: DateTime;
  to: DateTime;
}

interface StepCompetition {
  competitionId: number;
  title: Localized;
  password: string;
  from: DateTime<true>;
  to: DateTime<true>;
  /** By a person's place in the organisation; 0 is the demo member. */
  hasMember(index: number): boolean;
}

/** The competitions whose circles stand on the organisation's leaderboard screen. */
const stepCompetitionsOf = slice((world: World): StepCompetition[] => [
  {
    competitionId: 301,
    title: { en: 'The Big Walk', he: 'הצעדה הגדולה', ar: 'المسيرة الكبرى' },
    password: 'bigwalk',
    from: world.now().minus({ days: 40 }).startOf('day'),
    to: world.now().plus({ days: 20 }).endOf('day'),
    // Takes every second person from index 0, so the demo member takes part.
    hasMember: (index) => index % 2 === 0,
  },
]);

/** Merova always writes "DD.MM.YYYY"; the other editions write the member's own pattern. */
function readPeriod({ periodFrom, periodTo }: PeriodParams, { world, member, edition }: Call): Span {
  // An empty pattern of the member's own falls back to the default one, as Merova's dates do.
  const pattern = (edition !== 'MEROVA' && userInfoOf(world, member).dateFormat) || DATE_FORMAT;
  const read = (text: string) => {
    // The zone is given so that a day starts and ends at the same moments wherever the server
    // runs. Text that doesn't fit the pattern ends in a 400.
    const date = DateTime.fromFormat(text, toLuxonPattern(pattern), { zone: TIME_ZONE });
    if (!date.isValid) throw new HttpFailure(400, `"${text}" is not a date of the form ${pattern}.`);
    return date;
  };
  // An empty end means a single day. The end moves to the last millisecond of its day, so the
  // steps of that day count in full.
  return { from: read(periodFrom), to: read(periodTo || periodFrom).endOf('day') };
}

/** Ranks people by the steps that they walked in a span of time. */
export function standingsOf(people: Member[], { from, to }: Span, { world, member, language }: Call): Standings {
  // The map makes a new array, so sorting leaves the caller's list alone. Equal steps keep the
  // order of people, and positions aren't shared: two members with 5000 each stand first and
  // second.
  const leaderboard = people
    .map((person) => ({
      userId: person.userId,
      name: person.name[language],
      userImageUrl: person.info.userImageUrl ?? undefined,
      steps: stepsBetween(world, person, from, to),
    }))
    .sort((first, second) => second.steps - first.steps);
  // Undefined when the member isn't among the ranked people, for example in a competition they
  // don't take part in. The board then has no position for them.
  const own = leaderboard.find(({ userId }) => userId === member.userId);
  return {
    leaderboard,
    currentUserPosition: own && { position: leaderboard.indexOf(own) + 1, steps: own.steps },
    isUserDepositInCurrentSession: true,
  };
}

function groupsBoard(params: GroupsBoardParams, call: Call): Standings {
  const { world, member } = call;
  // Membership is checked only for a single group. A board of all users ignores the group id, so
  // any value may stand there.
  const people = params.isAllAppUsers
    ? colleaguesOf(world, member)
    : peopleIn(world, member, ownGroup(world, member, params.groupId));
  return standingsOf(people, readPeriod(params, call), call);
}

/** A sum board counts from the competition's first day, whatever the period's start. */
function competitionBoard(competitionId: number | boolean, period: PeriodParams, call: Call, isSum: boolean) {
  // The value true stands for the first competition in the list; a number must match an id
  // exactly.
  const competition = stepCompetitionsOf(call.world).find(
    (other) => competitionId === true || other.competitionId === competitionId,
  );
  if (!competition) throw new HttpFailure(404, `No competition has the id ${competitionId}.`);
  const { from, to } = readPeriod(period, call);
  // The index is the place in the full list of colleagues, so no other filter may come before this
  // one.
  const people = colleaguesOf(call.world, call.member).filter((_, index) => competition.hasMember(index));
  // For a competition that began 40 days ago, a period from 60 days ago is cut to 40, and one from
  // 10 days ago stays at 10. A sum board starts at 40 in both cases.
  const start = isSum ? competition.from : DateTime.max(from, competition.from);
  // A period that ends before the competition begins leaves the start after the end, so the board
  // is empty. Otherwise the end is cut to the competition's last day.
  return standingsOf(start < to ? people : [], { from: start, to: DateTime.min(to, competition.to) }, call);
}

function segmentBoard(params: PeriodParams & SegmentScope, call: Call): Standings {
  // A competition takes precedence over a group when both are given.
  if (params.competitionId) return competitionBoard(params.competitionId, params, call, false);
  // Without a group the board covers the whole organisation, and the 0 only fills the field, since
  // the flag keeps it from being looked up.
  return groupsBoard({ ...params, groupId: params.groupId ?? 0, isAllAppUsers: !params.groupId }, call);
}

/**
 * The getData requests return a board together with the lists for choosing another, while the
 * getLeaderboard ones return the board alone when the choice changes. On the segment screen the
 * presence of isSumCompetition selects the sum board, and only teams are listed as groups.
 */
export const leaderboards = defineFeature({
  signedIn: {
    'screens/groups/getData': (params, call) => ({
      ...groupsBoard(params, call),
      userGroups: groupsJoinedBy(call.world, call.member).map((group) => toUserGroup(group, call.language)),
    }),
    'screens/groups/getLeaderboard': groupsBoard,

    'screens/groupsSegment/getData': (params, call) => ({
      ...('isSumCompetition' in params
        ? competitionBoard(params.competitionId, params, call, true)
        : segmentBoard(params, call)),
      userSegmentGroups: groupsJoinedBy(call.world, call.member)
        .filter(isTeam)
        .map((group) => toUserGroup(group, call.language)),
      userCompetitions: stepCompetitionsOf(call.world).map(({ competitionId, title, password, from, to }) => ({
        competitionId,
        title: title[call.language],
        password,
        startAt: from.toISO(),
        endAt: to.toISO(),
      })),
    }),
    'screens/groupsSegment/getLeaderboard': segmentBoard,
    'screens/groupsSegment/getSumLeaderboard': (params, call) =>
      competitionBoard(params.competitionId, params, call, true),
  },
});
