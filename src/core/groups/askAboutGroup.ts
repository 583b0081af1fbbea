import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { whyFailed } from '@/core/server/whyFailed';

/** The user was removed from the group that was asked about. */
export class RemovedFromGroupError extends RefusalError {
  constructor(readonly groupId: number | string) {
    super(undefined);
  }
}

/**
 * Asks the server about a group. It may refuse for many reasons, so only the list of the user's groups tells whether they
 * were removed from this one.
 */
export async function askAboutGroup<Answer>(groupId: number | string, ask: () => Promise<Answer>): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    if (whyFailed(error) === 'refused' && (await isUnlisted(groupId))) throw new RemovedFromGroupError(groupId);
    throw error;
  }
}

async function isUnlisted(groupId: number | string): Promise<boolean> {
  try {
    const { myGroups } = await httpCall('myGroups');
    return myGroups !== undefined && !myGroups.some(({ group_id }) => isSameId(group_id, groupId));
  } catch (error) {
    logException(error, 'askAboutGroup-myGroups');
    return false;
  }
}
