import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { debugDuration } from '@/core/logging/log';
import { setSubscription, setUserIdOneSignal } from '@/core/push/pushService';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { byEdition } from '@/editions/byEdition';
import { beginHomeSync } from '@/features/home/store/firstSync';
import { hydrateHome } from '@/features/home/store/homeRecord';
import { askForNotifications } from '@/features/onboarding/askForNotifications';
import { hasFitnessPermissions } from '@/features/onboarding/fitness/permissionRouting';
import { navigate, reset } from '@/navigation/actions';
import { routes, type Route } from '@/navigation/routes';
import { navigateToHomeNew, navigateToLoadingScreen } from '@/navigation/shortcuts';
import type { RootStore } from '../RootStore';
import { checkReferrer } from './referrer';

/** Opens the first real screen, in place of the start-up screen. Rejects, and opens nothing, when a step fails. */
export async function startupLogic(rootStore: RootStore): Promise<void> {
  const user = rootStore.userInfoStore;
  await setFirstInstallTime(user);
  await hydrateHome(rootStore);
  await (user.isUserLoggedIn ? startupIsLoggedIn(rootStore) : startupNotLoggedIn());
}

async function setFirstInstallTime(user: UserInfoStore): Promise<void> {
  if (user.firstInstallTime) return;
  user.setFirstInstallTime(new Date().toISOString());
  await persist(user);
}

async function isFitnessPermitted(): Promise<boolean> {
  debugDuration('calling getFitnessRelatedPermissionStatus');
  const isPermitted = await hasFitnessPermissions();
  debugDuration('after getFitnessRelatedPermissionStatus');
  return isPermitted;
}

async function startupIsLoggedIn(rootStore: RootStore): Promise<void> {
  const user = rootStore.userInfoStore;
  const { userId, theme, appStartData } = user;
  debugDuration('in startupIsLoggedIn');
  setSubscription(true);
  if (userId != null) void setUserIdOneSignal(userId);

  if (getIsCorvenaOrg() && !(await isFitnessPermitted())) {
    return reset(routes.ALLOW_PERMISSIONS_NEW, { segmentTheme: theme });
  }
  beginHomeSync(rootStore);
  if (getAppType() === appTypes.MEROVA && appStartData?.isLoadingScreen) navigateToLoadingScreen();
  else navigateToHomeNew();
  void askForNotifications(user);
}

async function startupNotLoggedIn(): Promise<void> {
  debugDuration('in startupNotLoggedIn');
  setSubscription(false);
  const orgLoginInfo = await checkReferrer();

  const entryScreen = byEdition<Route>({
    default: routes.LOGIN_OR_REGISTER,
    HALVREN: routes.LOGIN_HALVREN,
    TUSLAN: routes.LOGIN_TUSLAN,
    MEROVA: routes.LANDING_MEROVA,
    CORVENA_ORG: routes.REGISTER_CORVENA_ORG_STEP_1,
    SORVIK_LIFE: routes.SORVIK_LANDING_SCREEN,
  });
  // The entry screen lies under the organisation's login, so that going back leads somewhere.
  reset(entryScreen);

  const servesOneOrganization = byEdition({ default: false, HALVREN: true, TUSLAN: true, MEROVA: true });
  if (!orgLoginInfo || servesOneOrganization) return;
  navigate(routes.ORG_LOGIN, { orgLoginInfo });
}
