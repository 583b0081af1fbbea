import type { GroupId } from './contract';

/** A screen that lists the user's groups. It passes itself to the screens that change them. */
export interface GroupsOwner {
  /** Reloads the list, and selects this group where the screen has a selection. */
  getScreenData(groupId?: GroupId): unknown;
}

export interface GroupsOwners {
  storeGroups?: GroupsOwner;
  storeGroupsMerova?: GroupsOwner;
}

export function reloadGroups({ storeGroups, storeGroupsMerova }: GroupsOwners, groupId?: GroupId): void {
  (storeGroups ?? storeGroupsMerova)?.getScreenData(groupId);
}
