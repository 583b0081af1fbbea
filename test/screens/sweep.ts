/*
 * Opens the screens that the current edition has visits for and checks that nobody gets stuck on
 * them. One table of tests drops the parameters of visits that have them; the other runs each
 * visit against a server line that first fails and then answers late. Every test starts its own
 * app, opens the screen through its visit, lets simulated time pass and then looks for spinners,
 * retry buttons and a way out. The fault tests also compare the stored account with the member, so
 * that a bad answer cannot quietly sign someone out or change a balance.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import { takeConsoleOutput } from './errors';
import { answerLate, FAILURES, type Fault, FaultyLine, LATENESS_MS } from './faults';
import { findRetry, findSpinners, findWayBack, hasTabBar, textsInView } from './observations';
import { open, passTime, type RunningApp, settle, startApp } from './runningApp';
import { standInForChat } from './standInForChat';
import { visitsIn } from './visits/all';
import type { AnyVisit, RouteKey } from './visits/types';

/** Long enough for a chain of late answers. */
const PATIENCE_MS = 8 * LATENESS_MS;
/** A screen may have several parts that each offer to try again. */
const MOST_RETRIES = 5;

standInForChat();

/**
 * The line has to exist before the app starts, because it is attached to the server in the prepare
 * step. Its predicate is true only while the screen under test is the current route. Both values
 * are returned, since the tests later mend or rearm the line.
 */
async function openWithFault(key: RouteKey, visit: AnyVisit, fault: Fault) {
  const line = new FaultyLine(fault, () => getCurrentRoute() === routes[key]);
  const app = await startApp({ user: visit.user, prepare: (server) => line.attach(server) });
  await open(app, key, visit);
  return { app, line };
}

/**
 * Looks at both copies of the account, the one in device storage and the one in the root store, as
 * a change could reach one and not the other. For a signed-out visit only the missing token is
 * compared.
 */
async function expectAccountIntact({ member, rootStore }: RunningApp, { user }: AnyVisit) {
  const { userId, token, coinsTotal } = member;
  const fitCreditTotal = member.info.fitCreditTotal ?? 0;
  const account = user === 'none' ? { token: undefined } : { userId, token, coinsTotal, fitCreditTotal };
  expect(await getObjectByKey(storageKeys.USER_INFO)).toMatchObject(account);
  expect(rootStore.userInfoStore).toMatchObject(account);
}

/**
 * Searches again after each press, since a press can redraw the screen. With three failed parts it
 * presses three times and the fourth search ends the loop. After MOST_RETRIES presses it gives up,
 * and a button still left is caught by the caller's isFailed check.
 */
async function retryAll() {
  for (let count = 0, retry = findRetry(); retry && count < MOST_RETRIES; count++, retry = findRetry()) {
    await fireEvent.press(retry);
    await settle();
  }
}

const unfinished = () => ({ spinners: findSpinners(), isFailed: findRetry() !== undefined });

/**
 * Worked out while the module loads, because the test tables need their rows before any test runs.
 * The edition must therefore be in the settings by then.
 */
const visited = visitsIn(settings.APP_EDITION);

// A menu, a popup or a notification of the server may name a screen without saying what it is to show.
test.each(visited.filter(([, { params }]) => params))(
  '%s can be left when it lacks its parameters',
  async (key, visit) => {
    const app = await startApp({ user: visit.user });
    // The undefined must come after the spread to override the visit's own params; a before step
    // stays in place.
    await open(app, key, { ...visit, params: undefined });
    // React reports what the screen's boundary caught.
    takeConsoleOutput();

    // A retry button does not count as a way out here, unlike in the failure test, but a button
    // with the backHome test id does.
    const hasWayOut = Boolean(visit.noWayBack || hasTabBar() || findWayBack() || screen.queryByTestId('backHome'));
    expect({ hasWayOut, spinners: findSpinners() }).toEqual({ hasWayOut: true, spinners: [] });
    // The pattern is not anchored, so a leaked value is also found in the middle of a longer text.
    expect(screen.queryByText(/undefined|null|NaN|\[object Object\]/)).toBeNull();
    expect(screen.queryByText(t('startup:crashed.title'))).toBeNull();
  },
);

describe.each(visited)('%s', (key, visit) => {
  test('can be left or tried again when its calls fail', async () => {
    // Each failure gets a fresh app. Its name is put into the compared objects only so that a
    // failed assertion tells which failure caused it.
    for (const [calls, fault] of Object.entries(FAILURES)) {
      const { app, line } = await openWithFault(key, visit, fault);
      await passTime(LATENESS_MS);

      const hasWayOut = Boolean(visit.noWayBack || hasTabBar() || findWayBack() || findRetry());
      expect({ calls, hasWayOut, spinners: findSpinners() }).toEqual({ calls, hasWayOut: true, spinners: [] });
      await expectAccountIntact(app, visit);
      // A screen that calls nothing cannot tell one failure from another.
      if (line.faultyCalls.length === 0) break;

      // The line is mended before the retries, so that they can succeed and the last check can
      // demand a screen with no error left.
      line.mend();
      await retryAll();
      expect({ calls, ...unfinished() }).toEqual({ calls, spinners: [], isFailed: false });
    }
  });

  test('can be left while its calls are late, and takes late answers', async () => {
    const { app, line } = await openWithFault(key, visit, answerLate);

    // Visits with a noWayBack reason and screens with a tab bar skip the leaving part and are only
    // tested for taking the late answers.
    if (!visit.noWayBack && !hasTabBar()) {
      const wayBack = findWayBack();
      if (!wayBack) throw new Error(`There is no way back from: ${textsInView().join(' | ')}`);
      await fireEvent.press(wayBack);
      await settle();
      const route = getCurrentRoute();
      expect(route).not.toBe(routes[key]);
      await passTime(PATIENCE_MS);
      // Answers that arrive after the person has left must not navigate them elsewhere.
      expect(getCurrentRoute()).toBe(route);

      // Rearming and opening again in the same app gives the second half, where the person stays
      // and waits, its own late calls.
      line.rearm();
      await open(app, key, visit);
    }

    await passTime(PATIENCE_MS);
    expect(unfinished()).toEqual({ spinners: [], isFailed: false });
    await expectAccountIntact(app, visit);
  });
});
