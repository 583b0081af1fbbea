/*
 * Ties each groups route to the parameters it takes and to the screen it opens. The parameters are
 * types only, merged into the navigation's own interface, while the record below holds functions
 * that import a screen's module when they are called, so listing a screen here doesn't load it. A
 * new route needs an entry in the record, and one in the interface if it takes parameters.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { GroupId } from './contract';
import type { GroupsOwner, GroupsOwners } from './GroupsOwner';
import type { SegmentEntryParams } from './segment/StoreGroupsSegment';

/**
 * The file has imports and is therefore a module, so this adds to the existing `RouteParams`
 * instead of declaring a new module in its place.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [routes.GROUPS]: { groupId?: GroupId; isFromCommunityAddGroup?: boolean };
    [routes.GROUPS_SEGMENT]: SegmentEntryParams;
    [routes.SEARCH_GROUPS]: GroupsOwners;
    [routes.GROUP_NEW]: GroupsOwners;
    [routes.GROUP_NEW_MEROVA]: GroupsOwners;
    [routes.GROUP_DETAILS]: { groupId: GroupId; storeGroups?: GroupsOwner };
    [routes.GROUP_LEADER_BOARD_MEROVA]: { groupId?: GroupId };
    [routes.GROUP_SETTINGS_MEROVA]: { groupId?: GroupId; groupName?: string; groupPassword?: string };
    /**
     * Set, it makes the list start over and raises the flag of the modal shown after joining.
     */
    [routes.RUNNING_GROUPS]: { isFromPurchase?: boolean };
    /**
     * The card of the user's own group passes the same id twice, so equal ids mean that the user's
     * own group was opened.
     */
    [routes.RUNNING_GROUP]: { groupId: number; userMainGroup?: number };
    [routes.RUNNING_GROUP_PERMISSIONS]: { groupId: number; runningGroupSubscriptionPrice: number };
  }
}

export const groupScreens: Screens = {
  [routes.GROUPS]: async () => (await import('./board/ScreenGroups')).ScreenGroups,
  [routes.GROUPS_SEGMENT]: async () => (await import('./segment/ScreenGroupsSegment')).ScreenGroupsSegment,
  [routes.SEARCH_GROUPS]: async () => (await import('./search/ScreenSearchGroups')).ScreenSearchGroups,
  [routes.GROUP_NEW]: async () => (await import('./create/ScreenGroupNew')).ScreenGroupNew,
  // Both routes for a new group open the same screen, which is why their parameters have the same
  // type.
  [routes.GROUP_NEW_MEROVA]: async () => (await import('./create/ScreenGroupNew')).ScreenGroupNew,
  [routes.GROUP_DETAILS]: async () => (await import('./details/ScreenGroupDetails')).ScreenGroupDetails,
  [routes.GROUPS_MEROVA]: async () => (await import('./merova/ScreenGroupsMerova')).ScreenGroupsMerova,
  [routes.GROUP_LEADER_BOARD_MEROVA]: async () =>
    (await import('./merova/ScreenGroupLeaderBoardMerova')).ScreenGroupLeaderBoardMerova,
  [routes.GROUP_SETTINGS_MEROVA]: async () =>
    (await import('./merova/ScreenGroupSettingsMerova')).ScreenGroupSettingsMerova,
  [routes.COMMUNITY]: async () => (await import('./community/ScreenCommunity')).ScreenCommunity,
  [routes.PENDRIX_RUNNERS]: async () => (await import('./runners/ScreenPendrixRunners')).ScreenPendrixRunners,
  [routes.RUNNING_GROUPS]: async () => (await import('./running/ScreenRunningGroups')).ScreenRunningGroups,
  [routes.RUNNING_GROUP]: async () => (await import('./running/ScreenRunningGroup')).ScreenRunningGroup,
  [routes.RUNNING_GROUP_PERMISSIONS]: async () =>
    (await import('./running/ScreenRunningGroupPermissions')).ScreenRunningGroupPermissions,
};
