/*
 * Keeps the load of one group's details and the act of leaving it, both tied to the group id given
 * at construction.
 */
import { askAboutGroup } from '@/core/groups/askAboutGroup';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { GroupId } from '../contract';
import { LeaveGroup } from '../leave/LeaveGroup';

/** A Merova group's members and join code, and leaving it. */
class StoreGroupSettingsMerova {
  /**
   * The arrows read groupId when the load runs, not while the field is being set up.
   */
  readonly load = new Load('getScreenData - groupSettingsMerova', () =>
    askAboutGroup(this.groupId, () => httpCall('screens/groupDetails/getData', { groupId: this.groupId })),
  );

  /**
   * When isStillHere is false the callback ends there, and the user is not moved to the groups
   * screen.
   */
  readonly leaving = new LeaveGroup((isStillHere) => isStillHere && navigate(routes.GROUPS_MEROVA));

  constructor(readonly groupId: GroupId) {}

  onMount() {
    return this.load.run();
  }
}

export const [GroupSettingsMerovaStoreProvider, useGroupSettingsMerovaStore] = createStoreContext(
  (_rootStore, { groupId }: { groupId: GroupId }) => new StoreGroupSettingsMerova(groupId),
);
