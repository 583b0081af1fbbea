import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { isOnOurServer } from '@/core/server/baseUrl';
import { showToast } from '@/ui/toast/showToast';

/**
 * Opens the page on which the user lets our server read a vendor's account: over https, or on our own server.
 * Rejects when it stays shut. The address identifies the user, so it is never part of the error.
 */
export async function openAuthorizationPage(url: string | undefined): Promise<void> {
  const isSafe = url && (/^https:\/\//i.test(url) || isOnOurServer(url));
  if (!isSafe) throw new Error('The authorisation address is missing or not secure.');
  if (!(await openWebLink(url))) throw new Error('The authorisation page did not open.');
}

export const showConnectFailure = () => showToast(t('SmartWatch:connect.failed'));
