import type { ServerPayload, ServerResult } from '@/core/server/functions';
import type { Gender } from '@/core/user/gender';

/** Kilograms and centimetres. */
export interface PhysicalStats {
  weight: number;
  height: number;
  bmi: number;
}

/** The coins that entering a BMI earned, and why. */
export interface BmiBonus {
  coins?: number;
  isFirstInAwhileInsertBonus?: boolean;
  isImprovmentBonus?: boolean;
}

export type BmiPeriod = 'LAST_THREE_MONTHS' | 'LAST_YEAR' | 'ALL_PERIOD';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The answer's layout. */
    'screens/bmi/getData': {
      params: void;
      answer: ServerResult<{ height?: number; weight?: number; gender?: Gender; birthYear?: number }>;
    };
    /** @changing @provisional The answer's layout. */
    'screens/bmi/updateBmiStats': {
      params: { physicalStats: PhysicalStats; gender: Gender; birthYear: number };
      answer: ServerResult<BmiBonus & { coinsTotal?: number }>;
    };
    'screens/bmiResults/getScreenData': {
      params: { period: BmiPeriod };
      /** In any order. */
      answer: ServerPayload<{ bmiHistory: { week: string; bmi: number | string }[] }>;
    };
  }
}
