import { t, type TextKey } from '@/core/i18n/t';
import { showGeneralAlert } from '@/core/logging/reportFailure';
import { getPendrixError } from '@/core/server/httpErrors';
import { type FailureReason, whyFailed } from '@/core/server/whyFailed';
import { showToast } from './showToast';

const CAUSES: Partial<Record<FailureReason, TextKey>> = {
  offline: 'Common:failed.offline',
  noAnswer: 'Common:failed.noAnswer',
  loggedOut: 'displays:failed.loggedOut',
};

/** The cause, where the user can do something about it. */
function findCause(error: unknown, maybeDoneText?: TextKey): TextKey | undefined {
  const reason = whyFailed(error);
  return reason === 'maybeDone' ? maybeDoneText : CAUSES[reason];
}

/** What the server or a known cause says of it, for a form with words of its own for the rest. */
export function findFailureText(error: unknown, maybeDoneText?: TextKey): string | undefined {
  const cause = findCause(error, maybeDoneText);
  return getPendrixError(error) ?? (cause && t(cause));
}

/** The words of `showFailureToast`, for a form that shows them under its fields, and can be sent again. */
export const getFailureKey = (error: unknown, ownText: TextKey = 'Common:Error'): TextKey =>
  findCause(error, 'Common:failed.noAnswer') ?? ownText;

/** The same, with the server's own text first. */
export const getFailureText = (error: unknown, ownText?: TextKey, segmentId?: number | null): string =>
  getPendrixError(error) ?? t(getFailureKey(error, ownText), null, segmentId);

/**
 * Says why something that the user started has failed. The server's own text goes first; a cause that the user can mend
 * comes next. `ownText` is for a refusal or a fault, `maybeDoneText` for a change whose answer was lost.
 */
export function showFailureToast(
  error?: unknown,
  ownText: TextKey = 'Common:Error',
  maybeDoneText: TextKey = 'Common:failed.maybeDone',
): void {
  const serverText = getPendrixError(error);
  if (serverText) return showGeneralAlert(serverText);
  const cause = findCause(error, maybeDoneText);
  if (cause) showToast(t(cause), 'error', true);
  else showToast(t(ownText), 'error');
}
