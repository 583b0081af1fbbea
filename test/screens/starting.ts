/*
 * Starts the app under bad conditions and checks that it still reaches a screen the user can work
 * with. First the server's calls fail from the very start, and a retry has to lead home. Then the
 * stored records are damaged, from unreadable text through wrong fields to wrong values deep
 * inside the user's data. The damage is done in `prepare`, before the app reads its storage, and
 * `expectWorkingScreen` closes each case.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { namesOf } from '@/core/state/fields';
import { LEGACY_STATE_KEY } from '@/core/storage/legacyState';
import { getObjectByKey, storageKeys } from '@/core/storage/records';
import type { Shape } from '@/core/storage/shapes';
import { USER_SHAPES } from '@/core/user/storedShapes';
import { storedFieldNames } from '@/core/user/userInfo';
import { deviceFields } from '@/features/home/store/fields/device';
import { homeDataFields } from '@/features/home/store/fields/homeData';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import type { Backend } from '@devserver/api/Backend';
import { loggedErrors, takeConsoleOutput } from './errors';
import { ANSWER_MS, answerSlowly, FAILURES, FaultyLine } from './faults';
import { findRetry, findSpinners, textsInView } from './observations';
import { passTime, settle, startApp } from './runningApp';

/**
 * A blank screen would pass the checks for spinners and retry, so some text must be in view, and
 * none that shows a badly formatted value.
 */
function expectWorkingScreen() {
  expect(getCurrentRoute()).toBeDefined();
  expect({ spinners: findSpinners(), isFailed: findRetry() !== undefined }).toEqual({ spinners: [], isFailed: false });
  expect(textsInView()).not.toEqual([]);
  expect(screen.queryByText(/undefined|NaN|\[object Object\]/)).toBeNull();
}

test.each(Object.entries(FAILURES))(
  'a start with its calls %s offers a retry, which reaches the home',
  async (_, fault) => {
    // Attached in `prepare`, so that even the first call of the start meets the fault.
    const line = new FaultyLine(fault, () => true);
    const { server, member } = await startApp({ prepare: (backend) => line.attach(backend) });
    const retry = findRetry();
    if (!retry) throw new Error('No retry is offered');

    // Has to come before the tap, or the retry would fail as the start did.
    line.mend();
    await fireEvent.press(retry);
    await settle();
    expect(getCurrentRoute()).toBe(routes.HOME);
    // The last such call is the retry's. Its token proves that the failed start did not sign the
    // member out.
    expect(server.calls.findLast(({ name }) => name === 'getAppStartData')?.headers.authorization).toBe(
      `Bearer ${member.token}`,
    );
    expectWorkingScreen();
  },
);

describe('a damaged storage leads to a clean start', () => {
  test.each(['{"token":"abc', '', 'null', '[]', '7'])('when every record is %j', async (text) => {
    const { rootStore } = await startApp({
      async prepare() {
        // Every record is overwritten, so that none is left from which the session could be
        // restored.
        for (const key of [LEGACY_STATE_KEY, ...Object.values(storageKeys)]) await storage.set(key, text);
      },
    });
    expect(rootStore.userInfoStore.isUserLoggedIn).toBe(false);
    expectWorkingScreen();
  });

  // Each function builds a whole record with `value` in all its fields. The session is spread
  // last, so the real token and user id survive, and the app is expected to open the home and not
  // a login.
  const records: [string, (value: unknown, session: object) => object][] = [
    [storageKeys.USER_INFO, (value, session) => ({ ...fill(storedFieldNames, value), ...session })],
    [storageKeys.HOME, (value) => fill(namesOf({ ...homeDataFields, ...deviceFields }), value)],
    [
      LEGACY_STATE_KEY,
      (value, session) => ({ auth: { ...fill(storedFieldNames, value), ...session }, segment: value }),
    ],
  ];

  describe.each(records)('when every field of %s', (key, recordOf) => {
    // Jest unpacks each row into arguments, so `[null]` passes null and `[[null]]` passes an array
    // that holds null.
    test.each([[null], ['damaged'], [7], [{}], [[null]]])('is %j', async (value) => {
      async function prepare(server: Backend) {
        const { token, userId } = server.member(settings.APP_EDITION);
        // The older record is read only where there is no newer one.
        if (key === LEGACY_STATE_KEY) await storage.remove(storageKeys.USER_INFO);
        await storage.set(key, JSON.stringify(recordOf(value, { token, userId })));
      }
      await startApp({ prepare });
      // The stored home is not checked field by field: it is dropped when it fails to draw, which React reports.
      if (key === storageKeys.HOME) takeConsoleOutput();
      expect(getCurrentRoute()).toBe(routes.HOME);
      expectWorkingScreen();
    });
  });

  describe.each([1, 2, 3])('when all that lies %i deep inside the records of the user', (depth) => {
    test.each([[null], ['damaged'], [7], [{}]])('is %j', async (value) => {
      // Plain fields are left out, as they have no inside to damage; those are covered by the
      // tests above.
      const nested = Object.entries(USER_SHAPES).filter(([, shape]) => typeof shape !== 'string');
      const damage = Object.fromEntries(nested.map(([name, shape]) => [name, damagedAt(depth, shape, value)]));
      // The server's first answers would replace the damage before anything had read it.
      const line = new FaultyLine(answerSlowly, () => true);
      async function prepare(server: Backend) {
        const stored = await getObjectByKey(storageKeys.USER_INFO);
        // Only the nested fields are replaced. The rest of the stored record, with its session,
        // stays as it was.
        await storage.set(storageKeys.USER_INFO, JSON.stringify({ ...stored, ...damage }));
        line.attach(server);
      }
      await startApp({ prepare });
      await passTime(10 * ANSWER_MS);
      expect(getCurrentRoute()).toBe(routes.HOME);
      expect(loggedErrors()).toEqual([]);
      expectWorkingScreen();
    });
  });
});

/** Has the right shape down to `depth`, and `value` in every place from there. */
function damagedAt(depth: number, shape: Shape, value: unknown): unknown {
  // A leaf gets the value even above the given depth. For example, depth 2 and 7 turn the shape `{
  // a: leaf, b: { c: leaf } }` into `{ a: 7, b: { c: 7 } }`, while depth 1 gives `{ a: 7, b: 7 }`.
  if (depth === 0 || typeof shape === 'string') return value;
  // The first element describes the items of the list, so one damaged item stands for them all:
  // depth 1 and null give `[null]`.
  if (Array.isArray(shape)) return [damagedAt(depth - 1, shape[0], value)];
  return Object.fromEntries(Object.entries(shape).map(([name, inner]) => [name, damagedAt(depth - 1, inner, value)]));
}

/**
 * Gives every name the same value: `fill(['a', 'b'], 7)` is `{ a: 7, b: 7 }`.
 */
function fill(names: string[], value: unknown) {
  return Object.fromEntries(names.map((name) => [name, value]));
}
