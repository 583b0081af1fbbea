import { openWebLink } from '@/core/links/openLink';
import { isOnOurServer } from '@/core/server/baseUrl';
import { getPendrixError } from '@/core/server/httpErrors';
import { whyFailed } from '@/core/server/whyFailed';
import { showFailureToast } from '@/core/toast/showFailureToast';

/**
 * Opens the page on which the user lets our server read a vendor's account: over https, or on our own server.
 * Rejects when it stays shut. The address identifies the user, so it is never part of the error.
 */
export async function openAuthorizationPage(url: string | undefined): Promise<void> {
  const isSafe = url && (/^https:\/\//i.test(url) || isOnOurServer(url));
  if (!isSafe) throw new Error('The authorisation address is missing or not secure.');
  if (!(await openWebLink(url))) throw new Error('The authorisation page did not open.');
}

/** Connecting once more does no harm, so a lost answer asks for just that. */
export const showConnectFailure = (error: unknown) =>
  showFailureToast(error, 'SmartWatch:connect.failed', 'Common:failed.noAnswer');

export const showDisconnectFailure = (error: unknown) =>
  showFailureToast(error, 'GarminLogin:disconnectError', 'Common:failed.noAnswer');

/** For a screen with a line of its own that offers support: returns whether that fits, and else tells the cause. */
export function mayOfferSupport(error: unknown): boolean {
  const isServersDoing = ['refused', 'ourFault'].includes(whyFailed(error)) && !getPendrixError(error);
  if (!isServersDoing) showDisconnectFailure(error);
  return isServersDoing;
}
