import { CommonActions, DrawerActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { isIos } from '@/platform/device';
import { container, whenReady } from './container';
import type { ParamsArgument } from './params';
import { isRegistered } from './registry';
import { type Route, routes } from './routes';
import { expectSecondTap, guardArrival, guardTouchedPlace } from './secondTap';
import { isTab, TABS_ROUTE } from './tabs';

/** They only stand at the bottom of the stack: opening one discards the one before, so the back key never finds it. */
const FIRST_SCREENS: string[] = [
  routes.LOADING,
  routes.LOGIN_OR_REGISTER,
  routes.LOGIN_HALVREN,
  routes.LOGIN_TUSLAN,
  routes.LOGIN_MEROVA,
  routes.LANDING_MEROVA,
  routes.REGISTER_CORVENA_ORG_STEP_1,
  routes.RETURN_AFTER_INACTIVITY,
  routes.LOADING_SCREEN,
  routes.MAINTENANCE_MODE,
  routes.BLOCK_SEGMENT,
  routes.BOTTOM_TAB_HOME,
];

interface StackEntry {
  name: string;
  params?: object;
}

/** The stack entry that shows a route, or nothing when the route has no screen. */
function toStackEntry(route: string, params?: object): StackEntry | undefined {
  const screen = route === routes.BOTTOM_TAB_HOME ? routes.HOME : route;
  if (isTab(screen))
    return { name: routes.BOTTOM_TAB_HOME, params: { screen: TABS_ROUTE, params: { screen, params } } };
  return isRegistered(route) ? { name: route, params } : undefined;
}

const findInStack = (route: string) => container.getRootState()?.routes.find(({ name }) => name === route);

const getTopScreenKey = () => container.getRootState()?.routes.at(-1)?.key;

function resetTo(entry: StackEntry) {
  container.dispatch(CommonActions.reset({ routes: [entry] }));
}

function show(entry: StackEntry) {
  if (findInStack(entry.name)) {
    container.dispatch(StackActions.popTo(entry.name, entry.params, { merge: true }));
    if (entry.name === routes.BOTTOM_TAB_HOME) closeDrawer();
  } else if (FIRST_SCREENS.includes(entry.name)) {
    resetTo(entry);
  } else {
    container.dispatch(StackActions.push(entry.name, entry.params));
  }
}

/** Before a move: Android may keep the keyboard open over the next screen. Closed any later, it would be that screen's own. */
function closeKeyboard() {
  if (!isIos()) Keyboard.dismiss();
}

/** A first screen or a tab cannot stand on top of another screen, so short of a reset it is always simply shown. */
function moveTo(route: string, params: object | undefined, move: (entry: StackEntry) => void) {
  whenReady(() => {
    const entry = toStackEntry(route, params);
    const covered = getTopScreenKey();
    const left = getCurrentRoute();
    if (route !== left) closeKeyboard();
    if (!entry) sendLog({ message: `No screen for the route ${route}`, level: LOG_LEVEL_WARN });
    else if (move !== resetTo && FIRST_SCREENS.includes(entry.name)) show(entry);
    else move(entry);
    // On Android a new screen takes touches from its first frame.
    if (getTopScreenKey() !== covered) guardArrival();
    else if (isTab(route) && route !== left) guardTouchedPlace();
  });
}

/** Opens a screen or a tab. A screen already in the stack is returned to, with the parameters added to its own. */
export function navigate<R extends Route>(route: R, ...[params]: ParamsArgument<R>) {
  moveTo(route, params, show);
}

/** Opens a screen on top even when the stack already holds one of that route. */
export function push<R extends Route>(route: R, ...[params]: ParamsArgument<R>) {
  moveTo(route, params, (entry) => container.dispatch(StackActions.push(entry.name, entry.params)));
}

/** Opens a screen in place of the current one. */
export function replace<R extends Route>(route: R, ...[params]: ParamsArgument<R>) {
  moveTo(route, params, (entry) => container.dispatch(StackActions.replace(entry.name, entry.params)));
}

/** Makes a screen the only one, leaving nothing to go back to. */
export function reset<R extends Route>(route: R, ...[params]: ParamsArgument<R>) {
  moveTo(route, params, resetTo);
}

/** Opens a route that the server named, by its value or its key in `routes`. An unknown name is logged and ignored. */
export function navigateToServerRoute(name: string, params?: unknown) {
  const route = Object.entries(routes).find(([key]) => key === name)?.[1] ?? name;
  moveTo(route, typeof params === 'object' && params !== null ? params : undefined, show);
}

/** Whether there is a screen, or the home tab, to go back to. */
export const canGoBack = () => container.isReady() && container.canGoBack();

/** Returns to the previous screen, or from a tab to the home tab. */
export function goBack() {
  whenReady(() => {
    if (!container.canGoBack()) return;
    closeKeyboard();
    container.goBack();
    // Where the back arrow was, there mostly is another, for whoever returns over several screens. A home and the community
    // have the menu there, which an impatient tap must not open.
    if (container.canGoBack() && getCurrentRoute() !== routes.COMMUNITY) expectSecondTap();
    else guardArrival();
  });
}

/**
 * Closes the topmost screen of a route, and what covers it, if it lies on one of the `expected` screens. That one gets
 * the parameters beside its own. Says whether it did.
 */
export function uncover(route: Route, expected: Route[], params: object): boolean {
  const stack = container.getRootState()?.routes ?? [];
  const index = stack.findLastIndex(({ name }) => name === route);
  const beneath = stack[index - 1];
  if (!beneath || !expected.some((name) => name === beneath.name)) return false;
  container.dispatch({ ...CommonActions.setParams(params), source: beneath.key });
  pop(stack.length - index);
  expectSecondTap();
  return true;
}

/** Gives a screen in the stack, in view or covered, parameters beside its own. The user stays where they are. */
export function updateParams<R extends Route>(route: R, ...[params]: ParamsArgument<R>) {
  const entry = findInStack(route);
  if (entry) container.dispatch({ ...CommonActions.setParams(params ?? {}), source: entry.key });
}

/** Closes screens from the top of the stack. */
export function pop(count: number) {
  whenReady(() => {
    closeKeyboard();
    container.dispatch(StackActions.pop(count));
  });
}

function dispatchToDrawer(action: NavigationAction) {
  const drawer = findInStack(routes.BOTTOM_TAB_HOME)?.state;
  if (drawer?.key) container.dispatch({ ...action, target: drawer.key });
}

/** Opens the side drawer. */
export function openDrawer() {
  whenReady(() => dispatchToDrawer(DrawerActions.openDrawer()));
}

/** Closes the side drawer, also while another screen covers it. */
export function closeDrawer() {
  whenReady(() => dispatchToDrawer(DrawerActions.closeDrawer()));
}

/** The name of the screen or tab in view. */
export const getCurrentRoute = () => (container.isReady() ? container.getCurrentRoute()?.name : undefined);

/** Whether a screen is in the stack, in view or covered. */
export const isOpen = (route: Route) => container.isReady() && findInStack(route) !== undefined;

export const isHomeMounted = () => isOpen(routes.BOTTOM_TAB_HOME);

/** Resolves once the home is in the stack. */
export function untilHomeMounted(): Promise<void> {
  return new Promise((resolve) => {
    const stopListening = container.addListener('state', check);
    function check() {
      if (!isHomeMounted()) return;
      stopListening();
      resolve();
    }
    whenReady(check);
  });
}
