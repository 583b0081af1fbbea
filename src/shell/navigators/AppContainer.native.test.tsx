/*
 * Runs the real root navigator through the app's own navigation functions, with text probes
 * standing in for the features' screens. `start` creates a root store, renders the container and
 * makes the moves one by one; most tests then compare the stack's route names, and often the text
 * on the screen. Other cases cover the keyboard, moves made before rendering, quick taps and the
 * status bar.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, Text } from 'react-native';
import {
  getCurrentRoute,
  goBack,
  navigate,
  navigateToServerRoute,
  pop,
  push,
  replace,
  reset,
} from '@/navigation/actions';
import { container } from '@/navigation/container';
import { registerScreens, type Screen } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { StatusBarBand } from '@/ui/topBar/CrossPlatformStatusBar';
import { AppProviders } from '../AppProviders';
import { createRootStore } from '../RootStore';
import { AppContainer } from './AppContainer';

// The features' screens are replaced by ones that only show their route and parameters.
jest.mock('../screens', () => ({ featureScreens: [] }));
jest.mock('../drawer/DrawerNavigator', () => ({ DrawerNavigator: () => null }));

// The navigators end their transitions on timers, which must not fire behind a test's back.
jest.useFakeTimers();

/**
 * The expected texts below use these routes' values rather than their keys, such as "LoginMerova"
 * for LOGIN_MEROVA.
 */
const { LOADING, LOGIN_MEROVA, LANDING_MEROVA, BOTTOM_TAB_HOME, HOME, FIND_COUPONS, HISTORY, HELP, TERMS } = routes;
const { COUPON_INFO_NEW } = routes;

// Each probe prints its route and parameters, so one text proves both. PRIVACY must stay out of
// this list, because the case about unregistered routes relies on it.
for (const route of [LOADING, LOGIN_MEROVA, LANDING_MEROVA, HOME, FIND_COUPONS, HISTORY, HELP, TERMS]) {
  const Probe: Screen = ({ params }) => <Text>{`${route} ${JSON.stringify(params)}`}</Text>;
  registerScreens({ [route]: async () => Probe });
}

async function start(...moves: (() => void)[]) {
  createRootStore();
  await render(<AppContainer />, { wrapper: AppProviders });
  // Every move has its own `act`, so its updates are applied before the next one starts from the
  // resulting stack.
  for (const move of moves) await act(async () => move());
}

/**
 * Gives back a function instead of navigating, because the table of cases is built before anything
 * is rendered.
 */
const open = (route: string, params?: unknown) => () => navigateToServerRoute(route, params);
const home = () => navigate(BOTTOM_TAB_HOME);
const stack = () => container.getRootState()?.routes.map(({ name }) => name);

// A row holds its title, the moves, the expected stack from bottom to top, and the text then
// shown. For example, opening HELP with a, then TERMS, then HELP with b returns to the first HELP:
// TERMS is gone and both parameters are there.
test.each<[string, (() => void)[], string[], string]>([
  ['the home discards the start screen', [home], [BOTTOM_TAB_HOME], 'Home {}'],
  [
    'a first screen discards all before it',
    [open(LANDING_MEROVA), open(HELP), open(LOGIN_MEROVA), goBack],
    [LOGIN_MEROVA],
    'LoginMerova {}',
  ],
  [
    'a route in the stack is returned to, with parameters added',
    [home, open(HELP, { a: 1 }), open(TERMS), open(HELP, { b: 2 })],
    [BOTTOM_TAB_HOME, HELP],
    'HELP {"a":1,"b":2}',
  ],
  [
    'a push adds a second screen',
    [home, open(HELP, { a: 1 }), () => push(HELP)],
    [BOTTOM_TAB_HOME, HELP, HELP],
    'HELP {}',
  ],
  ['a replacement takes the top place', [home, open(TERMS), () => replace(HELP)], [BOTTOM_TAB_HOME, HELP], 'HELP {}'],
  ['a reset leaves nothing to go back to', [home, () => reset(HELP), goBack], [HELP], 'HELP {}'],
  ['several screens close at once', [home, open(HELP), open(TERMS), () => pop(2)], [BOTTOM_TAB_HOME], 'Home {}'],
  [
    'a tab opens from a stack screen, by its key too',
    [home, open(HELP), open('FIND_COUPONS', { categoryId: 3 })],
    [BOTTOM_TAB_HOME],
    'FindCoupons {"categoryId":3}',
  ],
  ['a tab opens before the tabs were ever shown', [open(FIND_COUPONS)], [BOTTOM_TAB_HOME], 'FindCoupons {}'],
  [
    'the home is reached again and again',
    [home, open(FIND_COUPONS), home, open(FIND_COUPONS), home],
    [BOTTOM_TAB_HOME],
    'Home {}',
  ],
  ["another edition's tab opens on the stack", [home, open(HISTORY)], [BOTTOM_TAB_HOME, HISTORY], 'History {}'],
  [
    'unknown and unregistered routes are ignored',
    [home, open('constructor'), open(routes.PRIVACY)],
    [BOTTOM_TAB_HOME],
    'Home {}',
  ],
  ["parameters that aren't a record are dropped", [home, open(HELP, 'text')], [BOTTOM_TAB_HOME, HELP], 'HELP {}'],
])('%s', async (_title, moves, expectedStack, shown) => {
  await start(...moves);
  expect(stack()).toEqual(expectedStack);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('Android’s keyboard closes before the next screen can open its own, whichever way leads there', async () => {
  const closedOn: unknown[] = [];
  // Notes the current route at the moment of closing, which proves that the keyboard goes while
  // the old screen is still current.
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void closedOn.push(getCurrentRoute()));
  await start(
    home,
    open(FIND_COUPONS),
    () => push(HELP),
    () => replace(TERMS),
    goBack,
    open(HELP),
    () => pop(1),
    () => reset(HELP),
  );
  // One entry for each of the eight moves, naming the screen it leaves: the home leaves LOADING,
  // the push leaves FIND_COUPONS, the replacement leaves HELP, and going back leaves TERMS. On iOS
  // no call is expected.
  const left = [LOADING, HOME, FIND_COUPONS, HELP, TERMS, FIND_COUPONS, HELP, FIND_COUPONS];
  expect(closedOn).toEqual(Platform.OS === 'ios' ? [] : left);
});

test('moves asked for before the navigators exist run once they do', async () => {
  // Both moves come before `start` renders the container, so they have to be kept until it is
  // ready and then run in the order they were asked for.
  home();
  navigate(HELP);
  await start();
  expect(stack()).toEqual([BOTTOM_TAB_HOME, HELP]);
});

test('two quick taps on an offer open it once, though a phone has not drawn its page yet, and that opens the next', async () => {
  const Offer: Screen = () => (
    <PlatformTouchable onPress={() => push(COUPON_INFO_NEW, { couponTypeId: 5 })}>
      <Text>Another offer</Text>
    </PlatformTouchable>
  );
  registerScreens({ [COUPON_INFO_NEW]: async () => Offer });
  await start(home, open(COUPON_INFO_NEW));
  // Held on to so that both presses hit the first page's button, like a second tap that lands
  // before the new page is drawn. One press may add a page, which makes three entries with the
  // tabs.
  const offer = screen.getByRole('button');
  await fireEvent.press(offer);
  await fireEvent.press(offer);
  expect(stack()).toEqual([BOTTOM_TAB_HOME, COUPON_INFO_NEW, COUPON_INFO_NEW]);
  // Looked up afresh, so this press lands on the new page. It must get through and make four
  // entries: ignoring the second tap may not block the next page's button.
  await fireEvent.press(screen.getByRole('button'));
  expect(stack()).toHaveLength(4);
});

test.each([
  ['#001133', 'light'],
  ['#FFFFFF', 'dark'],
])("over a band of %s, iOS's screens ask for %s status bar icons", async (color, style) => {
  createRootStore();
  await render(
    <>
      <StatusBarBand color={color} />
      <AppContainer />
    </>,
    { wrapper: AppProviders },
  );
  // Reads the props that reach the native screen. On iOS the style follows the band's colour,
  // light icons over the dark one and dark over white; elsewhere the root stack passes none.
  const [top] = screen.container.queryAll(({ type }) => type === 'RNSScreen');
  expect(top?.props.statusBarStyle).toBe(Platform.OS === 'ios' ? style : undefined);
  expect(top?.props.fullScreenSwipeEnabled).toBe('false');
});
