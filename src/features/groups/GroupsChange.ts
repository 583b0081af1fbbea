import type { MyGroup } from '@/core/groups/contract';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';

type Answer = { isSuccess?: boolean } | null;

/**
 * Joins, makes or leaves a group. After a lost answer the list of the user's groups tells whether that was done: at once,
 * or else when the next attempt at the same is refused or fails.
 */
export class GroupsChange<Result extends Answer> {
  /** What was asked for without an answer. */
  private unanswered: string | undefined = undefined;

  /** `findResult` gives what the server would have answered if the groups show that it was done, and else nothing. */
  async make(
    what: string | number,
    send: () => Promise<Result>,
    findResult: (groups: MyGroup[]) => Result | undefined,
  ): Promise<Result> {
    if (this.unanswered !== String(what)) this.unanswered = undefined;
    try {
      const answer = await send();
      if (answer?.isSuccess !== false) return answer;
      const result = await this.lookFor(findResult);
      return result === undefined ? answer : result;
    } catch (error) {
      if (getRootStore().changes.mayBeDone(error)) this.unanswered = String(what);
      const result = await this.lookFor(findResult);
      if (result === undefined) throw error;
      return result;
    }
  }

  private async lookFor(findResult: (groups: MyGroup[]) => Result | undefined): Promise<Result | undefined> {
    if (this.unanswered === undefined) return undefined;
    try {
      const { myGroups = [] } = await httpCall('myGroups');
      return findResult(myGroups);
    } catch (error) {
      logException(error, 'GroupsChange-lookFor');
      return undefined;
    }
  }
}
