import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { followOpeningLink } from '@/core/links/openingLink';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { isConnectionUp } from '@/core/server/connection';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { isAnswerLost } from '@/core/server/httpErrors';
import { whyFailed } from '@/core/server/whyFailed';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { hideErrorToast, showToast } from '@/core/toast/showToast';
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

/** An invitation that is being followed, perhaps not for the first time. */
interface Attempt {
  url: string;
  /** Whether the user is still on the screen on which the link found them: if not, a toast tells of the group. */
  isStillHere: () => boolean;
  /** An earlier try got no answer, and the user may be in the group by now. */
  isMaybeDone: boolean;
}

async function accept(invitation: Invitation, { isStillHere, isMaybeDone }: Attempt): Promise<void> {
  const answer = await join(invitation);
  await untilNothingIsSpent();
  const isMerova = getAppType() === appTypes.MEROVA;
  const groupId = answer.isSuccess ? answer.extra?.groupId : undefined;
  if (groupId !== undefined) {
    // It may still say that there is no connection.
    hideErrorToast();
    if (isStillHere()) navigate(isMerova ? routes.GROUP_LEADER_BOARD_MEROVA : routes.GROUPS, { groupId });
    else showToast(t('Groups:invitation.joined'), 'success', true);
    return;
  }
  const refusal = getRefusalText(answer.isSuccess ? undefined : answer.errorCode);
  showToast(isMaybeDone ? t('Groups:invitation.maybeDone') : refusal, 'error', true);
  if ('groupId' in invitation && isStillHere()) navigate(isMerova ? routes.GROUPS_MEROVA : routes.GROUPS, {});
}

/** A link holds a group's password, and logging in restarts the app. */
const KEPT_LINK = 'keptInvitation';

/** The invitation that got no answer in this run. It is kept on the phone too, for the next one. */
let waiting: Attempt | undefined;

/** The phone may not have noticed that its connection was gone, and then says nothing of its return either. */
const RETRY_MS = 30_000;

/** Resolves to false when the server could not be asked. Never rejects. */
async function follow(attempt: Attempt): Promise<boolean> {
  const invitation = extractGroupIdAndPasswordOrToken(attempt.url);
  const isRetry = waiting === attempt;
  waiting = undefined;
  try {
    if (invitation) await accept(invitation, attempt);
    return true;
  } catch (error) {
    logException(error, 'checkDeepLinkForJoinGroup');
    if (!isAnswerLost(error)) {
      showFailureToast(error, 'Groups:searchGroup.ModalJoinGroupBody.default');
      return false;
    }
    waiting = { ...attempt, isMaybeDone: attempt.isMaybeDone || whyFailed(error) === 'maybeDone' };
    if (isConnectionUp()) setTimeout(() => void followWaitingLink(), RETRY_MS);
    if (isRetry) return false;
    showToast(t('Groups:invitation.waiting'), 'error', true);
    await secureStorage.set(KEPT_LINK, attempt.url).catch((reason: unknown) => logException(reason, 'keepLink'));
    return false;
  }
}

/**
 * Joins the group that a link invites to, and opens it. Any other link is ignored. Without an answer the link is followed
 * again once the connection is back. Never rejects; resolves to false when the server could not be asked.
 */
export async function checkDeepLinkForJoinGroup(url: string): Promise<boolean> {
  // The programme has finished: nothing but a logout leads out of that screen.
  if (getCurrentRoute() === routes.BLOCK_SEGMENT) return true;
  await untilNothingIsSpent();
  return follow({ url, isStillHere: rememberScreen(), isMaybeDone: false });
}

/** Follows an invitation again that got no answer. */
export async function followWaitingLink(): Promise<void> {
  if (!waiting) return;
  await untilNothingIsSpent();
  if (waiting && (await follow(waiting))) await forgetKeptLink();
}

/** Never rejects. */
export const forgetKeptLink = () =>
  secureStorage.remove(KEPT_LINK).catch((error: unknown) => logException(error, 'forgetKeptLink'));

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
    if (link && (await checkDeepLinkForJoinGroup(link))) await forgetKeptLink();
  } catch (error) {
    logException(error, 'followKeptLink');
  }
}

let isInitialUrlHandled = false;

/**
 * Handles the link that started the app, and one that was kept, once per run. Every home awaits it as it loads. Never
 * rejects.
 */
export async function checkInitialUrl(): Promise<void> {
  if (isInitialUrlHandled) return;
  isInitialUrlHandled = true;
  await followKeptLink();
  await followOpeningLink(async (link) => (await checkDeepLinkForJoinGroup(link)) || waiting !== undefined);
}
