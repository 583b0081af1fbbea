import type { ServerResult } from '@/core/server/functions';

/** Times of day by weekday: "1" is Sunday and "7" Saturday. */
export type TrainingSchedule = Record<string, { start?: string; end?: string }[]>;

export interface RunningGroup {
  groupId: number;
  groupName?: string;
  image?: string;
  location?: string;
  schedule?: TrainingSchedule;
}

export interface RunningGroupsPage {
  groups: RunningGroup[];
  /** In shekels. */
  price: number;
  /** The user's own group. */
  mainRunningGroupInfo?: RunningGroup;
  /** ISO 8601. */
  userRunningGroupNextEventDate?: string;
  /** In minutes. */
  userRunningGroupNextEventDuration?: number;
}

export interface RunningGroupDetails {
  groupImage?: string;
  groupName?: string;
  location?: string;
  trainerName?: string;
  description?: string;
  /** ISO 8601. */
  nextEventDate?: string;
  price: number;
  isUserRegisteredToGroup: boolean;
  schedule?: TrainingSchedule;
}

/** A shorter page is the last. */
export const RUNNING_GROUPS_PAGE_SIZE = 6;

/** @provisional */
export const runningGroupPurchaseErrorCodes = {
  HALVREN_NOT_ELIGIBLE: 1,
  GROUP_NOT_ACTIVE: 2,
  USER_ALREADY_IN_GROUP: 3,
  USER_ALREADY_IN_DIFFERENT_GROUP: 4,
  THE_GROUP_IS_ALREADY_FULL: 5,
} as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * A null `lastGroupId` asks for the first page.
     * @provisional
     */
    'screens/runningGroups/getScreenData': {
      params: { lastGroupId: number | null };
      answer: ServerResult<RunningGroupsPage>;
    };
    'screens/runningGroup/getScreenData': { params: { groupId: number }; answer: ServerResult<RunningGroupDetails> };
    /** Without an `errorCode` the user may join. `errorCode` is one of `runningGroupPurchaseErrorCodes`. */
    'screens/runningGroup/validateIsCanJoinGroup': { params: { groupId: number }; answer: { errorCode?: number } };
  }
}
