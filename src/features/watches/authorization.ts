import { openWebLink } from '@/core/links/openLink';
import { isOnOurServer } from '@/core/server/baseUrl';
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

export const showConnectFailure = (error: unknown) => showFailureToast(error, 'SmartWatch:connect.failed');
