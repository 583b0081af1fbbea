/*
 * Turns ranking rows into podium records and looks up who stands at a place.
 */
import { type CompetitionType, isGroupCompetition } from '../competitionTypes';
import type { CompetitionLeader, CompetitionLeaderboardRow, CompetitionWinner } from '../contract';

/** The podium's records, from the first rows of the ranking. */
export function createTop3Leaders(
  rows: CompetitionLeaderboardRow[],
  competitionType: CompetitionType,
): CompetitionLeader[] {
  // Takes the rows as they come, without sorting, so the caller must pass them ranked. The
  // position is the row's rank, not its index.
  return rows
    .slice(0, 3)
    .map(({ rank: position, name, imageUrl, gender, steps }) =>
      isGroupCompetition(competitionType)
        ? { position, groupName: name, imageUrl, steps }
        : { position, name, userImageUrl: imageUrl, gender, steps },
    );
}

export interface Contenders {
  competitionType: CompetitionType;
  competitionLeaders: CompetitionLeader[] | undefined;
  /** When given, only these are named. */
  competitionWinners?: CompetitionWinner[];
}

/**
 * Positions may be strings, so they are compared as numbers. With a shared rank the first entry
 * wins.
 */
export const findAtPlace = <Entry extends { position?: number | string }>(
  entries: Entry[] | undefined,
  place: number,
) => entries?.find(({ position }) => Number(position) === place);

export function getName(place: number, { competitionType, competitionLeaders, competitionWinners }: Contenders) {
  const [winner, leader] = [findAtPlace(competitionWinners, place), findAtPlace(competitionLeaders, place)];
  // Once winners are given, even as an empty list, a place without one stays unnamed and does not
  // fall back to the leader.
  if (isGroupCompetition(competitionType)) return (competitionWinners ? winner : leader)?.groupName;
  return competitionWinners ? winner?.userName : leader?.name;
}
