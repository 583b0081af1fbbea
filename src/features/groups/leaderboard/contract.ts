import type { GroupId, UserGroup } from '../contract';

export const periodTypes = { DAILY: 0, WEEKLY: 1, MONTHLY: 2 } as const;

export type PeriodType = (typeof periodTypes)[keyof typeof periodTypes];

/**
 * A day, week or month. Its first and last day are local dates such as "28.12.2026", or in the pattern of the user's
 * `dateFormat`; a day has no `periodTo`.
 */
export interface PeriodParams {
  periodType: PeriodType;
  periodFrom: string;
  periodTo: string | null;
}

export interface LeaderboardEntry {
  userId: number;
  name?: string;
  steps?: number;
  userImageUrl?: string;
}

/** One period's ranking, best first, and the user's place in it. */
export interface Standings {
  leaderboard?: LeaderboardEntry[];
  currentUserPosition?: { position?: number; steps?: number };
  isUserDepositInCurrentSession?: boolean;
}

export interface UserCompetition {
  competitionId: number;
  title?: string;
  password?: string;
  /** ISO 8601. */
  startAt?: string;
  endAt?: string;
}

export interface GroupsBoardParams extends PeriodParams {
  /** "ALL_APP_USERS" for the ranking of everyone, with `isAllAppUsers`. */
  groupId: GroupId;
  isAllAppUsers: boolean;
}

/** Whose ranking is asked for: one of the three is set. */
export interface SegmentScope {
  groupId?: number;
  competitionId?: number;
  isSegment?: true;
}

/** On entry the organisation's "sum by default" switch travels as it is, in place of a competition's id. */
export interface SumScope {
  competitionId: number | boolean;
  isSumCompetition: true;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/groups/getData': { params: GroupsBoardParams; answer: Standings & { userGroups?: UserGroup[] } };
    'screens/groups/getLeaderboard': { params: GroupsBoardParams; answer: Standings };
    'screens/groupsSegment/getData': {
      params: PeriodParams & (SegmentScope | SumScope);
      answer: Standings & { userSegmentGroups?: UserGroup[]; userCompetitions?: UserCompetition[] };
    };
    'screens/groupsSegment/getLeaderboard': { params: PeriodParams & SegmentScope; answer: Standings };
    'screens/groupsSegment/getSumLeaderboard': {
      params: PeriodParams & { competitionId: number };
      /**
       * The steps of the whole competition, up to the end of the period.
       * @provisional
       */
      answer: Standings;
    };
  }
}
