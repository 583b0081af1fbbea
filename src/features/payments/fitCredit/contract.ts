import type { ServerResult } from '@/core/server/functions';

export const loadFitBalanceErrors = {
  LIMITATION_AMOUNT: 'limitation_amount',
  LIMITATION_LOADS_COUNT: 'limitation_loads_count',
  NOT_IN_PERIOD: 'not_in_period',
  NO_MORE_LOADS: 'no_more_loads',
  NOT_TUSLAN_USER: 'not_tuslan_user',
} as const;

/** A rung of the user's ladder: pay `userSum` shekels and get `givenCredit`. */
export interface LoadLevel {
  userSum: number;
  givenCredit: number;
  wasLoaded: boolean;
}

/** @provisional */
export interface LoadRefusal {
  /** The shekels, or the number of loads, that the user may not go beyond. */
  limit?: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/fitCredit/getData': {
      params: void;
      answer: { allLoadLevels?: LoadLevel[]; nextAvailableLoad?: LoadLevel | null };
    };
    /** A refusal's code is one of `loadFitBalanceErrors`. */
    'screens/fitCredit/startLoadFitCreditProcess': {
      params: void;
      answer: ServerResult<{ url?: string } | undefined, string | undefined, LoadRefusal>;
    };
  }
}
