import { makeAutoObservable } from 'mobx';
import { logEventHttpError } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { getRootStore } from '../rootStore';
import type { MyGroup } from './contract';

/** The groups that the user belongs to. */
export class GroupsStore {
  groups: MyGroup[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Refreshes `groups`. Never rejects: after a failure the caller goes on with the old list. */
  async fetchMyGroups(): Promise<void> {
    try {
      const { myGroups = [] } = await getRootStore().changes.ask(() => httpCall('myGroups'));
      this.groups = myGroups;
    } catch (error) {
      logEventHttpError(error, 'fetchMyGroups');
    }
  }
}
