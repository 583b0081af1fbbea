import type { Acknowledgement, ServerPayload, ServerResult } from '@/core/server/functions';
import type { Gender } from '@/core/user/gender';

/** A group's id. One that came from a link is text. */
export type GroupId = number | string;

/** What a member may do in a group. */
export const groupFeatures = {
  ADD_FRIEND: 'ADD_FRIEND',
  LEAVE_GROUP: 'LEAVE_GROUP',
  DELETE_GROUP: 'DELETE_GROUP',
} as const;

export type GroupFeatures = Partial<Record<keyof typeof groupFeatures, boolean>>;

export const groupTypes = { CREATED_BY_USER: 1, CREATED_BY_SYSTEM_FOR_COMPETITION: 2 } as const;

export type GroupType = (typeof groupTypes)[keyof typeof groupTypes];

export const GROUP_NAME_MAX_LENGTH = 15;
export const GROUP_DESCRIPTION_MAX_LENGTH = 75;

/** A group that the user belongs to. */
export interface UserGroup extends GroupFeatures {
  group_id: number;
  name?: string;
  /** Every group needs one: an invitation tells it, or says "the password is ---". */
  password?: string;
  /** ISO 8601. */
  created_at?: string;
  /** The address of the group's own picture. */
  image?: string;
}

/** @provisional */
export interface GroupMember {
  userId: number;
  name?: string;
  image?: string;
  gender?: Gender;
}

export interface GroupDetailsAnswer {
  name?: string;
  description?: string;
  /** As in the lists of groups. Invitations from the group's page tell it. */
  password?: string;
  groupMembers?: GroupMember[];
  groupFeatures?: GroupFeatures;
}

export interface GroupSearchResult {
  groupId: number;
  name?: string;
  membersCount?: number;
}

export interface CountedGroup {
  group_id: number;
  name?: string;
  /** The number of members. */
  count?: number;
}

/**
 * `PASSWORD_EMPTY` is raised by the app, never by the server.
 * @provisional
 */
export const joinGroupErrorCodes = {
  PASSWORD_EMPTY: -1,
  GROUP_DOESNT_EXIST: 1,
  INCORRECT_PASSWORD: 2,
  JOIN_GROUP_IS_NOT_ALLOWED: 3,
} as const;

export const newGroupErrorCodes = {
  NAME_ALREADY_EXISTS: 1,
  NAME_IS_EMPTY: 2,
  DESC_TOO_LONG: 3,
  NAME_TOO_LONG: 4,
} as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/groups/getUserGroupsData': { params: void; answer: CountedGroup[] };
    /**
     * The token stands in a link as it is: give it letters, digits, "-" and "_" only. The link does not name the edition, so
     * keep the `app-type` of this call with it.
     */
    'screens/groups/createWhatsAppInviteToGroupLink': {
      params: { groupId: GroupId; password?: string; segmentId?: number | null };
      answer: ServerResult<{ joinGroupToken: string }>;
    };
    /** A null `lastGroupId` asks for the first page. */
    'screens/searchGroups/getData': {
      params: { searchText: string; lastGroupId: number | null };
      answer: GroupSearchResult[];
    };
    /** A refusal's code is one of `joinGroupErrorCodes`. @changing */
    'screens/searchGroups/joinGroup': { params: { groupId: GroupId; password?: string }; answer: ServerResult };
    /** A refusal's code is one of `joinGroupErrorCodes`. @changing */
    'screens/searchGroups/joinGroup/v2': {
      params: { joinGroupToken: string };
      answer: ServerResult<{ groupId: number } | undefined>;
    };
    /** @changing @provisional */
    'screens/pendrixRunners/answer': { params: { isJoining: boolean }; answer: ServerResult };
    /** A refusal's code is one of `newGroupErrorCodes`. @changing */
    'screens/groupNew/createNewGroup': {
      params: { groupName: string; groupDescription: string };
      /** @provisional */
      answer: ServerResult<{ groupId: number } | undefined>;
    };
    'screens/groupDetails/getData': { params: { groupId: GroupId }; answer: GroupDetailsAnswer };
    /** An empty name or description leaves the stored one. @changing */
    'screens/groupDetails/setGroupDetails': {
      params: { groupId: GroupId; newDetails: { name: string; description: string } };
      answer: { newName: string; newDescription?: string };
    };
    /** @changing */
    'screens/groupDetails/leaveGroup': { params: { groupId: GroupId }; answer: Acknowledgement };
    'screens/getGroupDetails': {
      params: { groupId: GroupId };
      answer: ServerPayload<{ groupImageUrl?: string }>;
    };
    /** `groupImage` is Base64 text. @changing */
    'screens/editGroupDetails/saveGroupImage': {
      params: { groupId: GroupId; groupImage: string };
      answer: ServerPayload<{ newGroupImageUrl: string }>;
    };
    /** @changing */
    'screens/editGroupDetails/deleteGroupImage': { params: { groupId: GroupId }; answer: Acknowledgement };
  }
}
