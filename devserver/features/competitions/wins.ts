import { type WinnerInfo, type WinnerNews, winTypes } from '@/features/competitions/contract';
import type { Call } from '../../api/feature';
import type { Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { slice, type World } from '../../world';
import { areWinnersKnown, type Competition, competitionIds, competitionsOf, findCompetition } from './competitions';
import { rankingOf } from './standings';

type Win = NonNullable<WinnerNews['competitionUserWon']> & { isSettled?: boolean; winnerInfo?: WinnerInfo };

/** The prizes that a member was awarded. Nobody starts with one. */
export const winsOf = slice((_member: Member): Win[] => []);

function award(member: Member, { competitionId, type, prize }: Competition, winnerPlace: number, winType: number) {
  winsOf(member).push({
    competitionId,
    competitionType: type,
    winnerPlace,
    winType,
    healthCoinsRewardAmount: prize.coins,
  });
}

/** The competitions whose prizes a member has won or missed. Those that were over before the member came don't count. */
const settledFor = slice(
  (_member: Member, world: World) =>
    new Set(competitionsOf(world).filter((competition) => areWinnersKnown(competition, world))),
);

/** Once the winners of a competition are known, its prize awaits each of them on the home. */
function awardPrizes(call: Call): void {
  const { world, member } = call;
  const settled = settledFor(member, world);
  for (const competition of competitionsOf(world)) {
    if (settled.has(competition) || !areWinnersKnown(competition, world)) continue;
    settled.add(competition);
    const { own, leaderboard } = rankingOf(competition, call);
    const place = own && leaderboard.includes(own) ? own.rank : undefined;
    if (!place || place > competition.numberOfWinners) continue;
    const isPaidInCoins = userInfoOf(world, member).isSelfServiceSegment;
    award(member, competition, place, isPaidInCoins ? winTypes.GET_HEALTH_COINS : competition.prize.winType);
  }
}

/** Awards a member first place in the finished demo competition, claimed in the way of its prize unless told otherwise. */
export function awardWin(world: World, member: Member, winType?: number): void {
  const competition = findCompetition(world, competitionIds.over);
  if (!competition) throw new Error('The finished demo competition is gone');
  award(member, competition, 1, winType ?? competition.prize.winType);
}

/** What the home's data says of a win that the member has not answered. */
export function winnerNewsOf(call: Call): WinnerNews {
  awardPrizes(call);
  const { member, language } = call;
  const competitionUserWon = winsOf(member).find(({ isSettled }) => !isSettled);
  const winnerDetails = { userName: member.name[language], email: member.email, phone: member.phone };
  return competitionUserWon ? { competitionUserWon, winnerDetails } : {};
}
