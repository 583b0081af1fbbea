/*
 * Answers the competition requests of signed-in members: the screen, the description, the personal
 * and group standings, and the claiming of a win. Most look up the competition through one helper,
 * which refuses unknown ids, and hand the rest to functions that build the records. Two pieces of
 * state are changed per member: the set of descriptions already seen and the member's wins, whose
 * settling may add coins.
 */
import { winTypes } from '@/features/competitions/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { chance } from '../../world';
import { ownGroup, peopleIn } from '../groups/groups';
import { type Competition, findCompetition } from './competitions';
import { descriptionOf, screenDataOf, seenDescriptionsOf } from './records';
import { isActive, resultOf, smartSentenceOf } from './standings';
import { winsOf } from './wins';

const NO_SUCH_COMPETITION = 1;
const NOT_A_WINNER = 2;

/**
 * Wraps the lookup, so that an answer function runs only with a competition that exists; an
 * unknown id becomes a refusal instead of an exception.
 */
function about<Extra>(competitionId: number, call: Call, answer: (competition: Competition, call: Call) => Extra) {
  const competition = findCompetition(call.world, competitionId);
  return competition ? succeed(answer(competition, call)) : refuse(NO_SUCH_COMPETITION);
}

function myGroupOf(competition: Competition, groupId: number, call: Call) {
  const { world, member, language } = call;
  const people = peopleIn(world, member, ownGroup(world, member, groupId));
  const named = ({ userId, name }: Member) => ({ userId, name: name[language] });
  // The caller counts as synced just now. A colleague's delay is drawn by user id: a draw of 0.7
  // gives floor(2.1), or 2 days.
  const daysSinceSync = (person: Member) => (person === member ? 0 : Math.floor(chance('sync', person.userId) * 3));
  // People are scored one by one, even in a team competition. The score follows the type: a total,
  // a daily average or an improvement in percent.
  const activeMembers = people.filter(isActive).map((person) => ({
    ...named(person),
    steps: resultOf(world, competition, [person]).score,
    lastStepsBucketsSyncDate: world
      .now()
      .minus({ days: daysSinceSync(person) })
      .toISO(),
  }));

  return {
    activeMembers: activeMembers.sort((first, second) => second.steps - first.steps),
    notActiveMembers: people.filter((person) => !isActive(person)).map(named),
    possibleMembersCount: people.length,
    smartSentenceParams: smartSentenceOf(competition, people, call),
  };
}

function personalStatusOf(competition: Competition, call: Call) {
  const { before, during } = resultOf(call.world, competition, [call.member]);
  return {
    startAvgSteps: before,
    avgStepsInCompetition: during,
    smartSentenceParams: smartSentenceOf(competition, [call.member], call),
  };
}

export const competitions = defineFeature({
  signedIn: {
    'screens/competitions/getCompetitionScreenData': ({ competitionId }, call) =>
      about(competitionId, call, screenDataOf),
    'screens/competition/competitionDescription'({ competitionId }, call) {
      const answer = about(competitionId, call, descriptionOf);
      // On success the envelope is reduced to its extra part; a refusal passes through unchanged.
      return answer.isSuccess ? { extra: answer.extra } : answer;
    },
    'screens/getMyPersonalCompetitionModalData': ({ competitionId }, call) =>
      about(competitionId, call, personalStatusOf),
    'screens/getMyGroupData': ({ competitionId, groupId = 0 }, call) =>
      about(competitionId, call, (competition) => myGroupOf(competition, groupId, call)),

    'screens/competitions/getIsSeenDescription': ({ competitionId }, { member }) =>
      seenDescriptionsOf(member).has(Number(competitionId)),

    'screens/competitions/setIsSeenDescription'({ competitionId }, { member }) {
      // Stored as a number, just as the lookup above converts it, since a set would treat "501"
      // and 501 as different entries.
      seenDescriptionsOf(member).add(Number(competitionId));
      return null;
    },

    'screens/homeCorvenaOrg/updateCompetitionWinnerFlow'({ competitionId, winnerInfo }, { member }) {
      const win = winsOf(member).find((other) => other.competitionId === competitionId);
      if (!win) return refuse(NOT_A_WINNER);
      // A repeated claim ends here with a status of true, so the coins below are added once per
      // win. The first claim is answered with false.
      if (win.isSettled) return { extra: { rewardStatus: true } };
      Object.assign(win, { isSettled: true, winnerInfo });
      // Wins of other types change no balance, and a missing amount adds 0.
      if (win.winType === winTypes.GET_HEALTH_COINS) member.coinsTotal += win.healthCoinsRewardAmount ?? 0;
      return { extra: { rewardStatus: false } };
    },
  },
  settings: () => ({
    COMPETITION_RULES_URL: 'https://corvena.example/competition-rules',
    SELF_SERVICE_COMPETITION_RULES_URL: 'https://corvena.example/self-service/competition-rules',
  }),
});
