import type { ServerPayload, ServerResult } from '@/core/server/functions';

export const categoriesId = { morning: 1, afternoon: 2, evening: 3, empower: 4 } as const;

export type Category = keyof typeof categoriesId;

export interface MindfulnessSession {
  _id: string;
  title: string;
  categoryId: number;
  image_url?: string | null;
  duration_in_minutes: number;
  coins: number;
}

interface Reward {
  coinsTotal?: number;
  coinsGained: number;
}

/** @provisional */
export const mindfulnessErrorCodes = { UNKNOWN_SESSION: 1, ALREADY_REWARDED_TODAY: 2 } as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The answer's layout. */
    'screens/mindfulness/getMindfulnessSessionsListParams': {
      params: void;
      answer: ServerResult<{ sessions: MindfulnessSession[] }>;
    };
    /** A refusal's code is one of `mindfulnessErrorCodes`. @provisional The answer's layout. */
    'screens/mindfulness/getMindfulnessSession': {
      params: { id: string };
      answer: ServerResult<MindfulnessSession & { video_url: string }>;
    };
    /** A refusal's code is one of `mindfulnessErrorCodes`. @changing */
    'screens/mindfulness/giveCoinsForCompletedMindfulnessSession': {
      params: { id: string };
      answer: ServerPayload<Reward>;
    };
  }
}
