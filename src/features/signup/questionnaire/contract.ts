import type { ServerResult } from '@/core/server/functions';
import type { Gender } from '@/core/user/gender';

export const smokingWorkshopTypes = { YES: 1, NO: 2, REMIND_ME: 3 } as const;

/**
 * The answers to Merova's health questionnaire. Numbers travel as the text that was typed or picked.
 * @provisional All names but `height`, `weight`, `isSmoking` and `smokingWorkshop`.
 */
export interface Answers {
  gender?: Gender;
  /** Kilograms. */
  weight?: string;
  /** Centimetres. */
  height?: string;
  /** From 1, not at all, to 5. */
  lifeStyleChangeImportance?: number;
  birthYear?: string;
  isSmoking?: boolean;
  /** One of `smokingWorkshopTypes`. */
  smokingWorkshop?: number;
  /** Per week. */
  trainingAmount?: string;
  /** Minutes, or "90+". */
  trainingDuration?: string;
  trainingIntensityLevel?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @changing */
    'screens/turningEighteenMerova': {
      params: { turningEighteenInfo: Pick<Answers, 'height' | 'weight' | 'isSmoking' | 'smokingWorkshop'> };
      answer: ServerResult;
    };
  }
}
