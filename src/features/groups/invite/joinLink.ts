import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { followOpeningLink } from '@/core/links/openingLink';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { identities } from '@/editions/identities';
import { getCurrentRoute, isHomeMounted, navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { untilNothingIsSpent } from '@/navigation/stayHere';
import { settings } from '@/platform/settings';
import { secureStorage } from '@/platform/storage';
import { type GroupId, joinGroupErrorCodes } from '../contract';
import { getJoinErrorKey } from '../joinErrors';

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

type Answer = ServerResult<{ groupId?: GroupId } | undefined>;

/** Resolves to the joined group, or to a refusal. */
async function join(invitation: Invitation): Promise<Answer> {
  if ('joinGroupToken' in invitation) return httpCall('screens/searchGroups/joinGroup/v2', invitation);
  const answer = await httpCall('screens/searchGroups/joinGroup', invitation);
  // This older function may answer without `isSuccess`; only a plain refusal counts as one.
  if (answer.isSuccess === false) return answer;
  return { isSuccess: true, extra: { groupId: invitation.groupId } };
}

/** An invitation whose password was changed is no wrong entry of the user's. */
const getRefusalText = (code: number | undefined) =>
  t(code === joinGroupErrorCodes.INCORRECT_PASSWORD ? 'Groups:invitation.refused' : getJoinErrorKey(code));

async function accept(invitation: Invitation): Promise<void> {
  await untilNothingIsSpent();
  const isStillHere = rememberScreen();
  const answer = await join(invitation);
  await untilNothingIsSpent();
  const isMerova = getAppType() === appTypes.MEROVA;
  const groupId = answer.isSuccess ? answer.extra?.groupId : undefined;
  if (groupId !== undefined) {
    if (isStillHere()) navigate(isMerova ? routes.GROUP_LEADER_BOARD_MEROVA : routes.GROUPS, { groupId });
    else showToast(t('Groups:invitation.joined'), 'success', true);
    return;
  }
  showToast(getRefusalText(answer.isSuccess ? undefined : answer.errorCode), 'error', true);
  if ('groupId' in invitation && isStillHere()) navigate(isMerova ? routes.GROUPS_MEROVA : routes.GROUPS, {});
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
    showFailureToast(error, 'Groups:searchGroup.ModalJoinGroupBody.default', 'Groups:invitation.maybeDone');
    return false;
  }
}

/** A link holds a group's password, and logging in restarts the app. */
const KEPT_LINK = 'keptInvitation';

/** Before there is a home, nobody can join: the first home to load follows the link. */
async function keepLink(url: string): Promise<void> {
  await secureStorage.set(KEPT_LINK, url);
  if (!getRootStore().userInfoStore.isUserLoggedIn) showToast(t('Groups:invitation.kept'), undefined, true);
}

/** A link that came while the app was open. */
export async function followLink(url: string): Promise<void> {
  if (!extractGroupIdAndPasswordOrToken(url)) return;
  if (isHomeMounted()) {
    await checkDeepLinkForJoinGroup(url);
    return;
  }
  try {
    await keepLink(url);
  } catch (error) {
    logException(error, 'followLink');
    showFailureToast(error);
  }
}

/** The link that started the app before a login: signing up leads through other apps, and may outlast this run. */
export const keepOpeningInvitation = () =>
  followOpeningLink(async (link) => {
    if (extractGroupIdAndPasswordOrToken(link)) await keepLink(link);
    return true;
  });

async function followKeptLink(): Promise<void> {
  try {
    const link = await secureStorage.get(KEPT_LINK);
    if (link && (await checkDeepLinkForJoinGroup(link))) await secureStorage.remove(KEPT_LINK);
  } catch (error) {
    logException(error, 'followKeptLink');
  }
}

let isInitialUrlHandled = false;

/**
 * Handles the link that started the app, and one that came before the login, once per run. Every home awaits it as it
 * loads. Never rejects.
 */
export async function checkInitialUrl(): Promise<void> {
  if (isInitialUrlHandled) return;
  isInitialUrlHandled = true;
  await followOpeningLink(checkDeepLinkForJoinGroup);
  await followKeptLink();
}
