import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { GroupId } from '../contract';

/** Leaving a group: the question, and the call. After a failure the user is still in the group and on its screen. */
export class LeaveGroup {
  isModalLeaveGroupVisible = false;

  readonly leave = new OneAtATime('leaveGroup', (groupId: GroupId) => this.leaveGroup(groupId));

  /** `onLeft` leads away from the group's screen, if the user is still there. */
  constructor(readonly onLeft: (isStillHere: boolean) => void) {
    makeAutoObservable(this, { onLeft: false }, { autoBind: true });
  }

  ask() {
    this.isModalLeaveGroupVisible = true;
  }

  dismiss() {
    this.isModalLeaveGroupVisible = false;
  }

  private async leaveGroup(groupId: GroupId) {
    const isStillHere = rememberScreen();
    throwIfRefused(await httpCall('screens/groupDetails/leaveGroup', { groupId }).finally(() => this.dismiss()));
    this.onLeft(isStillHere());
  }
}
