import type { LeadersCardData } from '../contract';

/** What the leaders card says of the user: whether they get an item of their own, and how far their next goal is. */
export function getDailyLeaders({ leaderboard = [], currentUserPosition: own, leaderNumberTen }: LeadersCardData) {
  const position = own?.position ?? Infinity;
  // While fewer than ten have walked, there is no tenth to catch up with.
  const isInTopTen = position <= 10 || !leaderNumberTen;
  const stepsToBeat = (isInTopTen ? leaderboard[0] : leaderNumberTen)?.steps;
  return {
    hideLastItem: leaderboard.length === 0 || position < 4 || position === Infinity,
    isFirstPlace: leaderboard.length === 0 || position === 1,
    isInTopTen,
    stepsNeeded: stepsToBeat === undefined ? undefined : stepsToBeat - (own?.steps ?? 0),
  };
}
