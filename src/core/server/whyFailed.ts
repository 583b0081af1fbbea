import { findRootStore } from '@/core/rootStore';
import { isConnectionUp } from './connection';
import { getHttpStatus, isAnswerLost } from './httpErrors';
import { RefusalError } from './refusal';

/**
 * What a user can be told of a failure: the phone is offline, no answer came, a change got no answer and may have been
 * made, the session has ended, the server refused, or something broke on our side.
 */
export type FailureReason = 'offline' | 'noAnswer' | 'maybeDone' | 'loggedOut' | 'refused' | 'ourFault';

export function whyFailed(error: unknown): FailureReason {
  const rootStore = findRootStore();
  if (isAnswerLost(error)) {
    if (rootStore?.changes.mayBeDone(error)) return 'maybeDone';
    return isConnectionUp() ? 'noAnswer' : 'offline';
  }
  if (error instanceof RefusalError) return error.isWithoutWord ? 'ourFault' : 'refused';
  const status = getHttpStatus(error);
  // Without a status it is no answer of the server's: a film or a picture that did not load, for instance.
  if (status === undefined) return isConnectionUp() ? 'ourFault' : 'offline';
  if (status === 401 && rootStore?.userInfoStore.token) return 'loggedOut';
  return status >= 400 && status < 500 ? 'refused' : 'ourFault';
}
