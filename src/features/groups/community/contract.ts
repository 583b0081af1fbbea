/*
 * Describes the data of the community tab and adds its two calls to the app-wide `ServerFunctions`
 * interface by merging declarations. Most fields are optional, so code that reads them has to cope
 * with a missing value.
 */
import type { GroupType } from '../contract';

export interface CommunityEvent {
  name?: string;
  /** ISO 8601. */
  createdAt?: string;
  action?: string;
}

export interface CommunityGroup {
  groupId: number;
  groupType?: GroupType;
  name?: string;
  image?: string;
}

/** @provisional An outing that is bought like a coupon. */
export interface CommunityPublicEvent {
  couponTypeId: number;
  couponTitle?: string;
  image?: string;
  branchLocation?: string;
}

/**
 * The store builds its `figures` in this type before any answer is there, so an empty object has
 * to remain valid and a new field should be optional too.
 */
export interface CommunityData {
  totalCommunitySteps?: number;
  dailyAvg?: number;
  /** A signed percentage. */
  dailyImprove?: number;
  topEvents?: CommunityEvent[];
  dailyLeaderName?: string;
  dailyLeaderSteps?: number;
  fundraiserName?: string;
  fundraiserGoalShekels?: number;
  fundraiserCurrShekels?: number;
  fundraiserPercentage?: number;
  articleName?: string;
  articleCoins?: number;
  topPublicEvents?: CommunityPublicEvent[];
  topGroups?: CommunityGroup[];
  referralFriensCount?: number;
  referralCoinsEraned?: number;
}

/**
 * Null stands for steps that are not known yet. The second call takes no null, as the store makes
 * it once there are steps.
 */
declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/community/getData': { params: { dailySteps: number | null }; answer: CommunityData };
    'screens/community/getDailyImprove': {
      params: { dailySteps: number };
      /** @provisional */
      answer: { dailyImprove?: number };
    };
  }
}
