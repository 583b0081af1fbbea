import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';
import type { Acknowledgement } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { GroupId } from '../contract';
import { GroupsChange } from '../GroupsChange';

/** Leaving a group: the question, and the call. After a failure the user is still on the group's screen. */
export class LeaveGroup {
  isModalLeaveGroupVisible = false;

  readonly leave = new OneAtATime(
    'leaveGroup',
    (groupId: GroupId) => this.leaveGroup(groupId),
    (error) => {
      showFailureToast(error);
      this.onFailed?.(error);
    },
  );

  private readonly leaving = new GroupsChange<Acknowledgement>();

  /** `onLeft` leads away from the group's screen, if the user is still there. */
  constructor(
    readonly onLeft: (isStillHere: boolean) => void,
    private readonly onFailed?: (error: unknown) => void,
  ) {
    makeAutoObservable<this, 'onFailed'>(this, { onLeft: false, onFailed: false }, { autoBind: true });
  }

  ask() {
    this.isModalLeaveGroupVisible = true;
  }

  dismiss() {
    this.isModalLeaveGroupVisible = false;
  }

  private async leaveGroup(groupId: GroupId) {
    const isStillHere = rememberScreen();
    const answer = this.leaving.make(
      groupId,
      () => httpCall('screens/groupDetails/leaveGroup', { groupId }),
      (groups) => (groups.some(({ group_id }) => isSameId(group_id, groupId)) ? undefined : null),
    );
    throwIfRefused(await answer.finally(() => this.dismiss()));
    this.onLeft(isStillHere());
  }
}
