import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { GroupsOwner } from '../GroupsOwner';

/** The groups of the Merova tab. A reload keeps the list in view. */
export class StoreGroupsMerova implements GroupsOwner {
  readonly load = new Load('getScreenData - screenGroups', () => httpCall('screens/groups/getUserGroupsData'));

  get userGroups() {
    return this.load.data ?? [];
  }

  readonly refresh = () => this.load.refresh();
  readonly getScreenData = this.refresh;
}

export const [GroupsMerovaStoreProvider, useGroupsMerovaStore] = createStoreContext(() => new StoreGroupsMerova());
