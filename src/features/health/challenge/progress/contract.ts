import type { ServerPayload, ServerResult } from '@/core/server/functions';
import type { GoalName } from '../goalTypes';

export interface ChallengeIds {
  challengeId: number;
  challengeTypeId: number;
}

export interface ChallengeDetails {
  goalType: number;
  level: number;
  challengeGoal: number;
  challengeUnitOfTime: string;
  /** The day or week that the user is in, from 1. */
  currentPeriod: number;
  challengePeriod: number;
  userPercentage: number;
  /** The average of all who take part. */
  challengePercentage: number;
}

export interface ChallengeScreenData {
  challengeDetails?: Partial<ChallengeDetails>;
  couponDetails?: { coins?: number; couponName?: string; couponImage?: string };
  tipParam?: string;
}

/** A run of a challenge's days or weeks, both ends included. */
export interface ChallengeWindow {
  viewStart: number;
  viewEnd: number;
}

export interface ChallengeGraphAnswer {
  unitOfTime: string;
  viewEnd: number | string;
  /** From `viewEnd` back. */
  dataForPeriod: { isGoalReached: boolean; completedAmount: number }[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/getParamsForDataDremwellChallenge': { params: void; answer: ServerResult<ChallengeIds> };
    'screens/getDataDremwellChallenge': {
      params: ChallengeIds & { language?: string | null };
      answer: ServerPayload<ChallengeScreenData>;
    };
    'screens/getDremwellChallengeHistoryGraphData': {
      params: ChallengeWindow & { goalType?: GoalName; unitOfTime?: string; timeInChallenge?: number };
      answer: ChallengeGraphAnswer;
    };
  }
}
