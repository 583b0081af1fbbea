/*
 * Drives the store of the organisation's race against the development server, through starting,
 * finishing and reopening it. `openRace` prepares a member's ledger first and loads the store
 * afterwards, so the store begins with the race times set there. The tests then press, walk or
 * disturb the server, and look at the store's flags, the calls received and the toasts.
 */
import { waitFor } from '@testing-library/react-native';
import { showToast, takeBackToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { setUpApp } from '@test/setUpApp';
import { StoreOrganizationRace } from './StoreOrganizationRace';

jest.mock('@/core/toast/showToast');
// The inner function tells whether the runner is still on the screen; here the answer is yes
// unless a test overrides it.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));

const ZERO_STEPS = 'screens/organizationRace/setZeroStepsStartRaceData';

async function openRace(raceDepositStart?: string) {
  // Clears the recorded calls but keeps the implementations, so `rememberScreen` goes on answering
  // true.
  jest.clearAllMocks();
  const app = setUpApp({ edition: 'KESTRANE' });
  const ledger = ledgerOf(app.member, app.server.world);
  // Without a start time the race has not been started yet.
  ledger.raceTimes = { raceDepositStart };
  const store = new StoreOrganizationRace(app.rootStore);
  await store.load.run();
  return { ...app, ledger, store };
}

test('a race that was started earlier is stopped by the next press, also with too few steps', async () => {
  const { store, ledger, server } = await openRace('2026-06-17T06:00:00.000Z');
  ledger.availableSteps = 4;
  // Two presses at once must lead to a single request, which the list with one entry below
  // confirms.
  await Promise.all([store.press.run(), store.press.run()]);
  expect(server.callsTo(ZERO_STEPS)).toEqual([
    { coinsTotal: expect.any(Number), raceDataObj: { raceDepositEnd: expect.any(String) } },
  ]);
  expect(store).toMatchObject({ hasRaceStarted: false, hasRaceEnded: true });
});

test('whoever leaves the finish before its answer hears that they have finished', async () => {
  const { store } = await openRace('2026-06-17T06:00:00.000Z');
  // Holds for one call: the screen counts as left when the answer to this press comes in.
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  await store.press.run();
  expect(showToast).toHaveBeenCalledWith('Our organisation’s race: Well done, you finished!', 'success', true);
});

test('a race that is opened again before its finish is answered shows that it has ended', async () => {
  const { store, server, rootStore, ledger } = await openRace('2026-06-17T06:00:00.000Z');
  ledger.availableSteps = 4;
  // Keeps back the answer to the finish until `proceed` is called.
  const proceed = server.hold(ZERO_STEPS);
  const finish = store.press.run();
  // The finish must have reached the server before the second store is created, or the two would
  // not overlap.
  await waitFor(() => expect(server.callsTo(ZERO_STEPS)).toHaveLength(1));
  const reopened = new StoreOrganizationRace(rootStore);
  const loading = reopened.load.run();
  // Gives the reopened store's load a turn of the event loop to get going while the finish is
  // still held.
  await new Promise((resolve) => setTimeout(resolve));
  proceed();
  await Promise.all([finish, loading]);
  // The new store did not finish the race itself, so it reports `hasFinishedBefore`.
  expect(reopened).toMatchObject({ hasRaceStarted: false, hasFinishedBefore: true });
});

test('a runner who comes back to the race sees the steps made meanwhile', async () => {
  const { store, phone, rootStore } = await openRace('2026-06-17T06:00:00.000Z');
  phone.walk(900);
  await store.onMount();
  store.dispose();
  // Waits because the new step count may arrive later than the end of `onMount`.
  await waitFor(() => expect(rootStore.sharedHome.availableStepsForDeposit).toBeGreaterThanOrEqual(900));
});

test('a start and a finish whose answers were lost are seen at the next look', async () => {
  const { store, server, phone } = await openRace();
  server.loseAnswer('screens/home/deposit');
  // The order matters: both rounds use the same store, so the first press starts the race and the
  // second one finishes it.
  for (const state of [{ hasRaceStarted: true }, { hasRaceStarted: false, hasRaceEnded: true }]) {
    phone.walk(900);
    await store.press.run();
    // The press got no answer, so this refresh is what brings the store up to date.
    await store.load.refresh();
    expect(store).toMatchObject(state);
    // The message taken back must be the very one that was shown last.
    expect(jest.mocked(takeBackToast).mock.lastCall).toEqual([jest.mocked(showToast).mock.lastCall?.[0]]);
  }
});

test.each<[string, (race: Awaited<ReturnType<typeof openRace>>) => unknown]>([
  ['the deposit fails', ({ server }) => server.fail('screens/home/deposit')],
  ['the home is depositing', ({ rootStore }) => (rootStore.screens.storeHome.isDepositInProgress = true)],
  [
    'the start without steps is refused',
    ({ server, ledger }) => {
      // With so few steps the press goes to the request without steps, whose refusal is set up
      // next, and not to the deposit.
      ledger.availableSteps = 4;
      server.replace(ZERO_STEPS, { isSuccess: false, errorCode: 1 });
    },
  ],
])('the race does not start when %s', async (_case, arrange) => {
  const race = await openRace();
  // Arranged after the load, so the obstacle meets the press alone.
  arrange(race);
  await race.store.press.run();
  expect(race.store.hasRaceStarted).toBe(false);
  // Exactly one toast: the runner is told once why nothing started.
  expect(showToast).toHaveBeenCalledTimes(1);
});
