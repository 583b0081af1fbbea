import type { ServerResult } from '@/core/server/functions';

/** @provisional What a user's invitation says. */
export interface Invitation {
  referralCode: string;
  coinsToFriend: number;
  /** The friend who joins gets coins too, and the message says so. */
  isBonusToInstaller?: boolean;
}

/** @provisional */
export interface Referrals extends Invitation {
  friendsCount: number;
  coinsEarned: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/referral/getData': { params: void; answer: ServerResult<Referrals> };
  }
}
