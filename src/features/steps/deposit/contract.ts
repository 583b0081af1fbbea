import type { Acknowledgement } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';

/** When an organisation race was started or stopped, in ISO 8601. */
export interface RaceTimes {
  raceDepositStart?: string;
  raceDepositEnd?: string;
}

export interface DepositRequest {
  /** Asks for the gift of a first deposit without steps. */
  isFirstDeposit: boolean;
  locationCoord?: LocationCoord;
  raceDataObj: RaceTimes;
  language: string;
}

export interface DepositSuccess {
  isSuccess: true;
  coinsDelta: number;
  coinsTotal: number;
  totalSteps?: number;
  successMsg: string;
  dailyStepsGoalInCurrentMonthParams?: { numDaysMetStepsGoal: number };
}

export type DepositResult = (DepositSuccess | { isSuccess: false }) & { isRemovedIllegalStepsByAlgorithm?: boolean };

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @changing */
    'screens/home/deposit': { params: DepositRequest; answer: DepositResult };
    /** The swipe of the Corvena home sends no parameters. @changing */
    'screens/home/depositFitnessData/v2': { params: DepositRequest | undefined; answer: DepositResult };
    /** @changing */
    'screens/organizationRace/setZeroStepsStartRaceData': {
      params: { coinsTotal: number; raceDataObj: RaceTimes };
      answer: Acknowledgement;
    };
  }
}
