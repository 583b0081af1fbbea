import type { WinnerInfo, WinnerNews } from '@/features/competitions/contract';
import type { Call } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { competitionIds, findCompetition } from './competitions';

type Win = NonNullable<WinnerNews['competitionUserWon']> & { isSettled?: boolean; winnerInfo?: WinnerInfo };

/** The prizes that a member was awarded. Nobody starts with one. */
export const winsOf = slice((_member: Member): Win[] => []);

/** Awards a member first place in the finished demo competition, claimed in the way of its prize unless told otherwise. */
export function awardWin(world: World, member: Member, winType?: number): void {
  const competition = findCompetition(world, competitionIds.over);
  if (!competition) throw new Error('The finished demo competition is gone');
  const { competitionId, type, prize } = competition;
  winsOf(member).push({
    competitionId,
    competitionType: type,
    winnerPlace: 1,
    winType: winType ?? prize.winType,
    healthCoinsRewardAmount: prize.coins,
  });
}

/** What the home's data says of a win that the member has not answered. */
export function winnerNewsOf({ member, language }: Call): WinnerNews {
  const competitionUserWon = winsOf(member).find(({ isSettled }) => !isSettled);
  const winnerDetails = { userName: member.name[language], email: member.email, phone: member.phone };
  return competitionUserWon ? { competitionUserWon, winnerDetails } : {};
}
