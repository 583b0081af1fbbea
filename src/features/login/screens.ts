/*
 * Ties login route names to functions that import their screen, and adds the parameters that some
 * of those routes take to the navigation types. Both halves are keyed by the same `routes`
 * constants, so a route that takes parameters has an entry in each. A screen's module is asked for
 * only when its function is called, not when this map is read.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { OrgLoginInfo } from './organization/contract';
import type { SignInParams } from './social/continueToSignUp';

/**
 * Merges into the RouteParams interface of the navigation module and leaves nothing at run time.
 * LOGIN_PENDRIX and LOGIN_CORVENA_ORG_STEP_2 open the same screen as LOGIN, but only LOGIN gets
 * its parameters here.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [routes.LOGIN]: { idNum?: string };
    [routes.LOGIN_CORVENA_ORG_STEP_1]: SignInParams & { isNewUser?: boolean };
    [routes.SELECT_ORGANIZATION]: { isFromSettings: boolean };
    [routes.ORGANIZATION_LOGIN]: { orgLoginInfo: OrgLoginInfo };
    /** Without a segment, the code of an install link is nobody's. */
    [routes.ORG_LOGIN]: { orgLoginInfo: OrgLoginInfo };
    [routes.ORGANIZATION_SELECT_GROUP]: { orgLoginInfo: OrgLoginInfo; isNewUser: boolean };
    [routes.RETURN_AFTER_INACTIVITY]: { balanceToRestore: number };
  }
}

/**
 * Shared by two routes, so a change to this screen shows under both names.
 */
const landing = async () => (await import('./landing/ScreenLoginOrRegister')).ScreenLoginOrRegister;
const emailLogin = async () => (await import('./email/ScreenLogin')).ScreenLogin;

export const loginScreens: Screens = {
  [routes.LOGIN_OR_REGISTER]: landing,
  [routes.SORVIK_LANDING_SCREEN]: landing,
  [routes.LOGIN_OR_REGISTER_ORGANIZATION]: async () =>
    (await import('./landing/ScreenLoginOrRegisterOrganization')).ScreenLoginOrRegisterOrganization,

  [routes.LOGIN]: emailLogin,
  [routes.LOGIN_PENDRIX]: emailLogin,
  [routes.LOGIN_CORVENA_ORG_STEP_2]: emailLogin,
  [routes.LOGIN_CORVENA_ORG_STEP_1]: async () => (await import('./social/ScreenLoginOptions')).ScreenLoginOptions,
  [routes.USER_WAS_DELETED]: async () => (await import('./session/ScreenUserWasDeleted')).ScreenUserWasDeleted,

  [routes.SELECT_ORGANIZATION]: async () =>
    (await import('./organization/code/SelectOrganizationScreen')).SelectOrganizationScreen,
  [routes.ORGANIZATION_LOGIN]: async () =>
    (await import('./organization/identifier/OrganizationLoginScreen')).OrganizationLoginScreen,
  [routes.ORG_LOGIN]: async () => (await import('./organization/identifier/ScreenOrgLogin')).ScreenOrgLogin,
  [routes.ORGANIZATION_SELECT_GROUP]: async () =>
    (await import('./organization/groups/ScreenOrganizationSelectGroup')).ScreenOrganizationSelectGroup,

  // This route and the next load one module and differ in the export they take from it, so
  // renaming either export has to be matched here.
  [routes.LOGIN_HALVREN]: async () => (await import('./identity/ScreenIdentityLogin')).ScreenLoginHalvren,
  [routes.LOGIN_TUSLAN]: async () => (await import('./identity/ScreenIdentityLogin')).ScreenLoginTuslan,

  [routes.LANDING_MEROVA]: async () => (await import('./merova/ScreenLandingMerova')).ScreenLandingMerova,
  [routes.LOGIN_MEROVA]: async () => (await import('./merova/ScreenLoginMerova')).ScreenLoginMerova,
  [routes.RETURN_AFTER_INACTIVITY]: async () =>
    (await import('./welcomeBack/ScreenReturningAfterInactivity')).ScreenReturningAfterInactivity,
  [routes.LOADING_SCREEN]: async () => (await import('./welcomeBack/LoadingScreen')).LoadingScreen,
};
