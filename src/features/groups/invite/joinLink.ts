import { appTypes, getAppType } from '@/core/appTypes';
import { followOpeningLink } from '@/core/links/openingLink';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { identities } from '@/editions/identities';
import { getCurrentRoute, navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { untilNothingIsSpent } from '@/navigation/stayHere';
import { settings } from '@/platform/settings';

/** What every join link of this edition begins with. */
export const getJoinLinkStart = () => `${identities[settings.APP_EDITION].scheme}://joingroup?`;

type Invitation = { groupId: string; password: string } | { joinGroupToken: string };

/** The invitation in a link, or nothing when the link is not a complete join link of this edition. */
function extractGroupIdAndPasswordOrToken(url: string): Invitation | undefined {
  const start = getJoinLinkStart();
  if (!url.startsWith(start)) return undefined;
  const [data] = url.slice(start.length).split('#Intent');
  if (!data) return undefined;
  if (!data.includes('groupid')) return { joinGroupToken: data };

  const pieces = data.toLowerCase().split('&');
  const read = (prefix: string) => pieces.find((piece) => piece.startsWith(prefix))?.slice(prefix.length);
  const groupId = read('groupid=');
  const password = read('password=');
  return groupId && password ? { groupId, password } : undefined;
}

/** Resolves to where the group opens, or to nothing when the server refuses. */
async function join(invitation: Invitation): Promise<{ groupId?: string | number } | undefined> {
  if ('joinGroupToken' in invitation) {
    const answer = await httpCall('screens/searchGroups/joinGroup/v2', invitation);
    return answer.isSuccess && answer.extra ? { groupId: answer.extra.groupId } : undefined;
  }
  const answer = await httpCall('screens/searchGroups/joinGroup', invitation);
  // This older function may answer without `isSuccess`; only a plain refusal keeps the group closed.
  if (answer.isSuccess === false) return undefined;
  return getAppType() === appTypes.MEROVA ? {} : { groupId: invitation.groupId };
}

async function accept(invitation: Invitation): Promise<void> {
  await untilNothingIsSpent();
  const isStillHere = rememberScreen();
  const group = await join(invitation);
  await untilNothingIsSpent();
  if (!group || !isStillHere()) return;
  navigate(getAppType() === appTypes.MEROVA ? routes.GROUP_LEADER_BOARD_MEROVA : routes.GROUPS, group);
}

/**
 * Joins the group that a link invites to, and opens it. Any other link is ignored. Never rejects; resolves to false when
 * the server could not be asked.
 */
export async function checkDeepLinkForJoinGroup(url: string): Promise<boolean> {
  // The programme has finished: nothing but a logout leads out of that screen.
  if (getCurrentRoute() === routes.BLOCK_SEGMENT) return true;
  const invitation = extractGroupIdAndPasswordOrToken(url);
  try {
    if (invitation) await accept(invitation);
    return true;
  } catch (error) {
    logException(error, 'checkDeepLinkForJoinGroup');
    showFailureToast(error);
    return false;
  }
}

let isInitialUrlHandled = false;

/** Handles the link that started the app, once per run. Every home awaits it as it loads. Never rejects. */
export async function checkInitialUrl(): Promise<void> {
  if (isInitialUrlHandled) return;
  isInitialUrlHandled = true;
  await followOpeningLink(checkDeepLinkForJoinGroup);
}
