import { getIsCorvenaOrg } from '@/core/appTypes';
import { getIsNotificationPermitted, getIsNotificationPrompted } from '@/core/push/pushService';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { persist } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import type { UserInfo } from '@/core/user/userInfo';
import { tidyPassword } from '@/core/validation/tidyText';
import { navigate, reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import { isIos } from '@/platform/device';
import { restartApp } from '@/platform/restart';
import { loginErrors, type LoginRequest } from './contract';

const PERFORM_LOGIN = 'screens/login/performLogin/V2';

/** The store of the screen that a login starts from. */
export interface LoginHost {
  /** Shows a refusal: a code of `loginErrors`, or any other that the server sent. */
  setError(errorCode: number): void;
}

/**
 * Makes a user record the stored session. Its token reaches the requests at the next start. What follows must replace
 * the stack: someone who went back to a form would fill it in for an account that they are already in.
 */
export async function storeSession(userInfo: UserInfo): Promise<void> {
  if (!userInfo.token) throw new Error('The user record has no token');
  const rootStore = getRootStore();
  setProps(userInfo, rootStore);
  await persist(rootStore.userInfoStore);
}

/** Android before version 13 shows notifications without asking. */
async function areNotificationsToBeAsked(): Promise<boolean> {
  const { isSuccess, hasPrompted } = await getIsNotificationPrompted();
  return isSuccess && !hasPrompted && (isIos() || !(await getIsNotificationPermitted()));
}

/** Opens the first of the permission screens that are still to be asked. The last of them restarts the app. */
async function openNextScreen(): Promise<void> {
  // A minor is asked for less health data.
  const { isUnderage } = getRootStore().userInfoStore;
  if (await areNotificationsToBeAsked()) reset(routes.ALLOW_NOTIFICATIONS, { isRestartApp: true, isUnderage });
  // On Android the home asks for the steps.
  else if (!isIos()) restartApp();
  else reset(routes.ALLOW_PERMISSIONS, { isRestartApp: true, isFromLogin: true, isUnderage });
}

/** The end of every way of logging in. A refusal goes to the store; a failed call rejects. */
export const login = (request: LoginRequest, store: LoginHost): Promise<void> =>
  stayHere(() => performLogin(request, store));

async function askForSession(request: LoginRequest) {
  const answer = await httpCall(PERFORM_LOGIN, request);
  const isWrong = !answer.isSuccess && answer.errorCode === loginErrors.ERROR_INCORRENT_EMAIL_OR_PASSWORD;
  if (!isWrong || !('password' in request) || !request.password) return answer;
  // As a sign-up stores it: earlier versions dropped the spaces, unseen by the one who typed them. Once only, since a server
  // may lock an account after a few wrong passwords.
  const password = tidyPassword(request.password).replaceAll(' ', '');
  return password === request.password ? answer : httpCall(PERFORM_LOGIN, { ...request, password });
}

async function performLogin(request: LoginRequest, store: LoginHost): Promise<void> {
  const answer = await askForSession(request);
  if (!answer.isSuccess) {
    if (answer.extra?.isUserDeleted && getIsCorvenaOrg()) navigate(routes.USER_WAS_DELETED);
    else store.setError(answer.errorCode);
    return;
  }

  await storeSession(answer.extra);
  // Corvena's start-up opens a permission screen of its own.
  if (getIsCorvenaOrg()) restartApp();
  else await openNextScreen();
}
