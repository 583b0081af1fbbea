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
import { inTurn } from '@/core/storage/json';
import { newsOf } from '@/core/toast/newsOf';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast, takeBackToast } from '@/core/toast/showToast';
import { identities } from '@/editions/identities';
import { getCurrentRoute, isHomeMounted, navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { openNews, untilNothingIsSpent } from '@/navigation/stayHere';
import { settings } from '@/platform/settings';
import { secureStorage } from '@/platform/storage';
import type { RootStore } from '@/shell/RootStore';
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

/** An invitation whose password was changed is no wrong entry of the user's. "This group" may be another that they look at. */
const getRefusalText = (code: number | undefined) =>
  code === joinGroupErrorCodes.INCORRECT_PASSWORD
    ? t('Groups:invitation.refused')
    : newsOf(t('services:shareAll.title.corvena'), t(getJoinErrorKey(code)));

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
  takeBackToast(t('Groups:invitation.waiting'));
  if (groupId !== undefined) {
    if (isStillHere()) navigate(isMerova ? routes.GROUP_LEADER_BOARD_MEROVA : routes.GROUPS, { groupId });
    else showToast(t('Groups:invitation.joined'), 'success', true);
    return;
  }
  const refusal = getRefusalText(answer.isSuccess ? undefined : answer.errorCode);
  showToast(isMaybeDone ? t('Groups:invitation.maybeDone') : refusal, 'error', true);
  if ('groupId' in invitation && isStillHere()) navigate(isMerova ? routes.GROUPS_MEROVA : routes.GROUPS, {});
}

/** The links that a later start follows, one a line. They hold groups' passwords. */
const KEPT_LINKS = 'keptInvitation';

const readKeptLinks = async () => (await secureStorage.get(KEPT_LINKS))?.split('\n') ?? [];

const changeKeptLinks = (change: (links: string[]) => string[]) =>
  inTurn(async () => {
    const links = change(await readKeptLinks());
    await (links.length > 0 ? secureStorage.set(KEPT_LINKS, links.join('\n')) : secureStorage.remove(KEPT_LINKS));
  });

const keepLink = (url: string) => changeKeptLinks((links) => [...new Set([...links, url])]);

const forgetLink = (url: string) =>
  changeKeptLinks((links) => links.filter((link) => link !== url)).catch((error: unknown) =>
    logException(error, 'forgetLink'),
  );

/** The invitations that got no answer in this run, by their links. They are kept on the phone too, for the next one. */
const waiting = new Map<string, Attempt>();

/** The phone may not have noticed that its connection was gone, and then says nothing of its return either. */
const RETRY_MS = 30_000;

async function tryToJoin(attempt: Attempt): Promise<void> {
  const { url } = attempt;
  const invitation = extractGroupIdAndPasswordOrToken(url);
  if (!invitation) return;
  const isRetry = waiting.get(url) === attempt;
  waiting.delete(url);
  try {
    await accept(invitation, attempt);
  } catch (error) {
    logException(error, 'checkDeepLinkForJoinGroup');
    // Whoever logs in next was not invited.
    if (getRootStore().hasLoggedOut) return;
    if (!isAnswerLost(error)) {
      showFailureToast(error, 'Groups:searchGroup.ModalJoinGroupBody.default');
      // What is refused now would be refused, and told, at every start.
      return whyFailed(error) === 'refused' ? forgetLink(url) : undefined;
    }
    const next = { ...attempt, isMaybeDone: attempt.isMaybeDone || whyFailed(error) === 'maybeDone' };
    waiting.set(url, next);
    if (isConnectionUp()) setTimeout(() => void followAgain(next), RETRY_MS);
    if (isRetry) return;
    showToast(t('Groups:invitation.waiting'), 'error', true);
    await keepLink(url).catch((reason: unknown) => logException(reason, 'keepLink'));
    return;
  }
  await forgetLink(url);
}

/** The joins under way by their links, as a phone may deliver a link twice when it starts the app. */
const joinsUnderWay = new Map<string, Promise<void>>();

/** Never rejects. */
function follow(attempt: Attempt): Promise<void> {
  const { url } = attempt;
  const join = joinsUnderWay.get(url) ?? tryToJoin(attempt).finally(() => joinsUnderWay.delete(url));
  joinsUnderWay.set(url, join);
  return join;
}

/**
 * Joins the group that a link invites to, and opens it. Any other link is ignored. Without an answer the link is followed
 * again once the connection is back. Never rejects.
 */
export async function checkDeepLinkForJoinGroup(url: string): Promise<void> {
  // The programme has finished: nothing but a logout leads out of that screen.
  if (getCurrentRoute() === routes.BLOCK_SEGMENT) return;
  const isStillHere = rememberScreen();
  await untilNothingIsSpent();
  await follow({ url, isStillHere, isMaybeDone: waiting.get(url)?.isMaybeDone ?? false });
}

async function followAgain(attempt: Attempt): Promise<void> {
  await untilNothingIsSpent();
  if (waiting.get(attempt.url) === attempt) await follow(attempt);
}

/** Follows the invitations again that got no answer. */
export const followWaitingLinks = () => Promise.all([...waiting.values()].map(followAgain));

/** For a logout. Never rejects. */
export function forgetInvitations(): Promise<void> {
  waiting.clear();
  return changeKeptLinks(() => []).catch((error: unknown) => logException(error, 'forgetInvitations'));
}

/** Before there is a home, nobody can join: the next home to load follows the link. */
async function keepForHome(url: string): Promise<void> {
  await keepLink(url);
  if (!getRootStore().userInfoStore.isUserLoggedIn) showToast(t('Groups:invitation.kept'), undefined, true);
}

/** The run that has followed its first links. After Android's back key the next one begins in the same script, with a new store. */
let followedFor: RootStore | undefined;

/** A link that came while the app was open. */
export async function followLink(url: string): Promise<void> {
  if (!extractGroupIdAndPasswordOrToken(url)) return;
  if (isHomeMounted()) return openNews(() => checkDeepLinkForJoinGroup(url));
  followedFor = undefined;
  try {
    await keepForHome(url);
  } catch (error) {
    logException(error, 'followLink');
    showFailureToast(error);
  }
}

/**
 * Keeps the link that started the app. Before a login that is all: signing up leads through other apps, and may outlast
 * this run.
 */
export const keepOpeningInvitation = () =>
  followOpeningLink(async (link) => {
    if (extractGroupIdAndPasswordOrToken(link)) await keepForHome(link);
  });

/**
 * Follows the link that started the app, and those that were kept, once per run or after one was kept. Every home awaits it
 * as it loads. Never rejects.
 */
export async function checkInitialUrl(): Promise<void> {
  const rootStore = getRootStore();
  if (followedFor === rootStore) return;
  followedFor = rootStore;
  await keepOpeningInvitation();
  try {
    await Promise.all((await inTurn(readKeptLinks)).map(checkDeepLinkForJoinGroup));
  } catch (error) {
    logException(error, 'checkInitialUrl');
  }
}
