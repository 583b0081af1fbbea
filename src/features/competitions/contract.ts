import type { Acknowledgement, ServerResult } from '@/core/server/functions';
import type { Gender } from '@/core/user/gender';

export interface CompetitionWinner {
  position?: number | string;
  groupName?: string;
  userName?: string;
}

export interface CompetitionProgress {
  isBeforeCompetition?: boolean;
  isCompetitionOver?: boolean;
  /** Present once the winners are known. */
  competitionWinners?: CompetitionWinner[];
}

/** The user's side and the other one. */
export interface CompetitionSides {
  type: number | string;
  /** It spans the organisation, and not just the user's group. */
  isFullSegment?: boolean;
  myGroupName?: string;
  myGroupMembersCount?: number;
  totalGroupsCount?: number;
  organizationName?: string;
  competitorsCountInOrg?: number;
}

export interface CompetitionPrize {
  couponImageUrl?: string;
  /** What the winners of a self-service organisation get. */
  healthCoinsRewardAmount?: number;
}

export interface CompetitionData extends CompetitionSides, CompetitionProgress, CompetitionPrize {
  competitionId: number;
  /** 0 on the last day, negative after it. */
  daysLeftInCompetition: number;
  myGroupId?: number;
  podiumImage?: string;
  podiumBigImage?: string;
  couponDescription?: string;
}

export interface CompetitionLeaderboardRow {
  rank: number;
  name?: string;
  steps?: number;
  imageUrl?: string;
  gender?: Gender | string;
  membersCount?: number;
  groupName?: string;
}

/** The user's own row, or their group's. */
export interface FloatingCardData {
  rank?: number;
  steps?: number;
  name?: string;
  imageUrl?: string;
  myGroupName?: string;
}

export interface CompetitionScreenData {
  competitionData: CompetitionData;
  floatingCardData?: FloatingCardData;
  /** In rank order from 1, without gaps. */
  leaderboard: CompetitionLeaderboardRow[];
  zeroStepsLeaderboard: CompetitionLeaderboardRow[];
}

/** A place on the podium: a group has `groupName` and `imageUrl`, a person `name`, `userImageUrl` and `gender`. */
export interface CompetitionLeader {
  position?: number | string;
  steps?: number;
  groupName?: string;
  imageUrl?: string;
  name?: string;
  userImageUrl?: string;
  gender?: Gender | string;
}

export interface CompetitionDescriptionData extends CompetitionSides, CompetitionPrize {
  couponTitle?: string;
  /** ISO 8601. */
  startDate?: string;
  endDate?: string;
  relationParticipantsType?: number;
  showCompetitionsRules?: boolean;
}

export interface SmartSentenceParams {
  isFirstPosition?: boolean;
  groupNameInSecondPosition?: string;
  personInSecondPosition?: boolean;
  /** The lead in first place, and otherwise the gap to the place worth aiming at. */
  deltaParam?: number;
  amountOfStepsParam?: number;
}

export interface CompetingMember {
  userId: number;
  name?: string;
  steps?: number;
  lastStepsBucketsSyncDate?: string;
}

interface MyGroupData {
  activeMembers?: CompetingMember[];
  notActiveMembers?: CompetingMember[];
  possibleMembersCount?: number;
  smartSentenceParams?: SmartSentenceParams;
}

interface PersonalStatus {
  startAvgSteps?: number;
  avgStepsInCompetition?: number;
  smartSentenceParams?: SmartSentenceParams;
}

/** The data of the home's competition card. */
export interface CompetitionCardData extends CompetitionProgress {
  competitionId: number;
  competitionType?: number | string;
  showOneWinner?: boolean;
  daysToEndCompetition: number;
  /** The user's place, or their group's; 0 without one. */
  position?: number;
  competitionLeaders?: CompetitionLeader[];
  groupImage?: string;
  podiumImage?: string;
  relationParticipantsType?: number;
  isSeenCompetitonDescriptionScreen?: boolean;
}

export interface Leader {
  name?: string;
  steps?: number;
  userImageUrl?: string;
}

/** The data of the home's leaders card. */
export interface LeadersCardData {
  currentUserPosition?: { position?: number; steps?: number };
  leaderboard?: Leader[];
  leaderNumberTen?: { steps?: number };
}

export const winTypes = { CONTACT_MANAGER: 1, GET_HEALTH_COINS: 2, GET_REWARD: 3 } as const;

interface CompetitionUserWon {
  competitionId: number;
  competitionType: number | string;
  winType: number;
  winnerPlace?: number;
  healthCoinsRewardAmount?: number;
}

/** What the server already knows of a winner. */
export interface WinnerDetails {
  userName?: string;
  email?: string;
  phone?: string;
}

export interface WinnerInfo extends Required<WinnerDetails> {
  street: string;
  city: string;
  houseNumber: string;
  apartment: string;
}

/** The part of the home's data that tells of a win which the user has not answered yet. */
export interface WinnerNews {
  competitionUserWon?: CompetitionUserWon;
  winnerDetails?: WinnerDetails;
}

interface MyStatusParams {
  competitionId: number;
  groupId: number | undefined;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/competitions/getCompetitionScreenData': {
      params: { competitionId: number; isFromEndCompetition?: boolean };
      answer: ServerResult<CompetitionScreenData>;
    };
    'screens/competitions/getIsSeenDescription': { params: { competitionId: number }; answer: boolean | null };
    'screens/competitions/setIsSeenDescription': { params: { competitionId: number }; answer: Acknowledgement };
    'screens/competition/competitionDescription': {
      params: { competitionId: number; isFromBeforeCompetition?: boolean };
      answer: ServerPayload<CompetitionDescriptionData>;
    };
    /** @provisional The answer's layout. */
    'screens/getMyGroupData': { params: MyStatusParams; answer: ServerResult<MyGroupData> };
    /** @provisional The answer's layout. */
    'screens/getMyPersonalCompetitionModalData': { params: MyStatusParams; answer: ServerResult<PersonalStatus> };
    /** @changing */
    'screens/homeCorvenaOrg/updateCompetitionWinnerFlow': {
      /** @provisional A prize that is to be delivered is declined by sending no `winnerInfo`. */
      params: { competitionId: number; winnerInfo?: WinnerInfo };
      /** `rewardStatus`: the prize had been given before. */
      answer: ServerPayload<{ rewardStatus?: boolean }>;
    };
  }
}
