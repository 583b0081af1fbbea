import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl } from '@/core/links/supportMail';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { persistQuietly } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { rememberScreen } from '@/navigation/rememberScreen';
import { openAuthorizationPage } from '../authorization';
import { ALREADY_CONNECTED } from '../contract';

const getGraminAuthUrl = async () => (await httpCall('garmin/getGraminAuthUrl')).url;

// The link lives on the server, so failing to store the flag does not undo it.
async function recordLink(user: UserInfoStore, isLinked: boolean): Promise<void> {
  user.setIsGarmin(isLinked);
  await persistQuietly(user);
}

/** Opens Garmin's authorisation page, unless the account turns out to be linked already. */
export async function loginToGarmin(user: UserInfoStore): Promise<void> {
  const isStillHere = rememberScreen();
  const url = await getGraminAuthUrl();
  if (url === ALREADY_CONNECTED) await recordLink(user, true);
  else if (isStillHere()) await openAuthorizationPage(url);
}

/** Notices a link that was made in the browser. */
export async function trySetGarminConnected(user: UserInfoStore): Promise<void> {
  if (!user.isGarmin && (await getGraminAuthUrl()) === ALREADY_CONNECTED) await recordLink(user, true);
}

/** The server offers an authorisation page to those whose account is not linked, and to them alone. */
async function isUnlinked(): Promise<boolean> {
  const url = await getGraminAuthUrl();
  return Boolean(url) && url !== ALREADY_CONNECTED;
}

/** Rejects when the server fails or refuses, unless the account turns out to be unlinked all the same. */
export async function disconnectGarmin(user: UserInfoStore): Promise<void> {
  try {
    extraOf(await httpCall('screens/garmin/disconnectGarmin'));
  } catch (error) {
    // The answer may have been lost on its way: now, or at an earlier press, and then this one is refused.
    if (!(await isUnlinked().catch(() => false))) throw error;
  }
  await recordLink(user, false);
}

/** Starts a mail that asks support to remove a link which the server cannot remove by itself. */
export function mailGarminRemovalRequest({ segmentId }: UserInfoStore): Promise<boolean> {
  return openLink(
    getMailToUrl({
      ...getMailSender(),
      subject: t('help:help.howToRemoveGarminWatch.mailConnection.subject'),
      body: t('help:help.howToRemoveGarminWatch.mailConnection.description', null, segmentId),
    }),
  );
}
