import type { ServerResult } from '@/core/server/functions';

/** @provisional What a user's invitation says. */
export interface Invitation {
  referralCode: string;
  /** What a friend who joins with the code gets. */
  coinsToFriend: number;
  /** The invitation names these coins. */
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
