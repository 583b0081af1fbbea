import { makeAutoObservable } from 'mobx';
import { askAboutGroup, RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import type { Acknowledgement } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { findFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { GroupId } from '../contract';
import { GroupsChange } from '../GroupsChange';

const beingLeft = new Set<string>();

/** Whether the user is on their way out of it: then nobody has removed them. */
export const isBeingLeft = (groupId: GroupId) => beingLeft.has(String(groupId));

/** Leaving a group: the question, and the call. After a failure the user is still on the group's screen. */
export class LeaveGroup {
  isModalLeaveGroupVisible = false;

  readonly leave = new OneAtATime('leaveGroup', (groupId: GroupId, groupName?: string) =>
    this.leaveGroup(groupId, groupName),
  );

  private readonly leaving = new GroupsChange<Acknowledgement>();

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

  private async leaveGroup(groupId: GroupId, groupName?: string) {
    const isStillHere = rememberScreen();
    beingLeft.add(String(groupId));
    try {
      await askAboutGroup(groupId, async () => throwIfRefused(await this.sendLeave(groupId)));
    } catch (error) {
      if (!(error instanceof RemovedFromGroupError)) {
        if (isStillHere()) throw error;
        logException(error, 'leaveGroup');
        const text = findFailureText(error, 'Common:failed.maybeDone') ?? t('Common:Error');
        return showToast(newsOf(groupName, text), 'error', true);
      }
      // They are out of it all the same.
      if (isStillHere()) showToast(t('Groups:noLongerMember'), 'error', true);
    } finally {
      beingLeft.delete(String(groupId));
      this.dismiss();
    }
    this.onLeft(isStillHere());
  }

  private sendLeave(groupId: GroupId) {
    return this.leaving.make(
      groupId,
      () => httpCall('screens/groupDetails/leaveGroup', { groupId }),
      (groups) => (groups.some(({ group_id }) => isSameId(group_id, groupId)) ? undefined : null),
    );
  }
}
