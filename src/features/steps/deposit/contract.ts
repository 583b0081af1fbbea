import type { Acknowledgement } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';

/** When an organisation race was started or stopped, in ISO 8601. */
export interface RaceTimes {
  raceDepositStart?: string;
  raceDepositEnd?: string;
}

export interface DepositRequest {
  /** The user has no steps yet, and has never made a deposit: the first is a gift, as for 150 steps. */
  isFirstDeposit: boolean;
  locationCoord?: LocationCoord;
  raceDataObj: RaceTimes;
  language: string;
}

export interface DepositSuccess {
  isSuccess: true;
  /** The coins that the steps earned. */
  coinsDelta: number;
  coinsTotal: number;
  /** The steps that were deposited. Without it the app shows those that it knew of. */
  totalSteps?: number;
  /** A line of praise above the coins. */
  successMsg?: string;
  dailyStepsGoalInCurrentMonthParams?: { numDaysMetStepsGoal: number };
}

export type DepositResult = (DepositSuccess | { isSuccess: false }) & { isRemovedIllegalStepsByAlgorithm?: boolean };

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** Uses up all steps that wait to be deposited. @changing */
    'screens/home/deposit': { params: DepositRequest; answer: DepositResult };
    /**
     * Takes the place of "screens/home/deposit" where the start data's `featureFlags` name "isSyncV3". The swipe of the
     * Corvena home sends no parameters.
     * @changing
     */
    'screens/home/depositFitnessData/v2': { params: DepositRequest | undefined; answer: DepositResult };
    /** @changing */
    'screens/organizationRace/setZeroStepsStartRaceData': {
      params: { coinsTotal: number; raceDataObj: RaceTimes };
      answer: Acknowledgement;
    };
  }
}
