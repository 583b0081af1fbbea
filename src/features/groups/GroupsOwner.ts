import { goBack } from '@/navigation/actions';
import type { GroupId } from './contract';

/** A screen that lists the user's groups. It passes itself to the screens that change them. */
export interface GroupsOwner {
  /** The user's groups, as far as they are loaded. */
  readonly userGroups?: readonly { group_id: number }[];
  /** Reloads the list, and selects this group where the screen has a selection. */
  getScreenData(groupId?: GroupId): unknown;
  /** Reloads the list behind what the user is looking at. A group that they have just left themselves is not on show any more. */
  refresh(leftGroupId?: GroupId): unknown;
}

export interface GroupsOwners {
  storeGroups?: GroupsOwner;
  storeGroupsMerova?: GroupsOwner;
}

/** Goes back from a screen that has changed the groups. A user who has left it meanwhile keeps their selection. */
export function returnToGroups(owners: GroupsOwners, isStillHere: boolean, groupId?: GroupId) {
  const owner = owners.storeGroups ?? owners.storeGroupsMerova;
  if (!isStillHere) return void owner?.refresh();
  goBack();
  void owner?.getScreenData(groupId);
}
