import { waitFor } from '@testing-library/react-native';
import { setConnectionUp } from '@/core/server/connection';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { currentToast, showToast } from '@/core/toast/showToast';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { setUpApp } from '@test/setUpApp';
import { syncStepsBucketsLogic } from '../sync/syncStepsBucketsLogic';
import { performDepositStepsFromStepsBuckets as deposit } from './performDeposit';

jest.mock('@/core/toast/showFailureToast');

const DEPOSIT = 'screens/home/deposit';
const HOME = 'screens/home/getData/v2';
const UPLOAD = 'screens/home/syncStepsBuckets';
const RACE = { raceDepositStart: '2026-06-17T08:00:00.000Z' };

function setUp(steps: number | undefined) {
  const app = setUpApp({ edition: 'HALVREN' });
  const { storeHome } = app.rootStore.screens;
  const ledger = ledgerOf(app.member, app.server.world);
  ledger.availableSteps = steps ?? 0;
  storeHome.availableStepsForDeposit = steps;
  return { ...app, ledger, storeHome, user: app.rootStore.userInfoStore };
}

test('a double tap deposits once, and the modal shows the coins in place of an earlier failure', async () => {
  const { rootStore, storeHome, user } = setUp(2550);
  showToast('It failed.', 'error');
  expect(await Promise.all([deposit(rootStore), deposit(rootStore)])).toEqual(['deposited', 'busy']);
  expect(user).toMatchObject({ coinsTotal: 1275.5, firstDepositIsMade: true, depositsCountStartingFromInstall: 1 });
  expect(storeHome).toMatchObject({
    availableStepsForDeposit: 0,
    modalDepositIsOpen: true,
    modalDepositCoins: 25.5,
    modalDepositSteps: 2550,
    isDepositInProgress: false,
  });
  expect(currentToast.get()).toBeNull();
});

test('an answer without its counts leaves the steps of the offer and the month’s goal days', async () => {
  const { rootStore, server, storeHome } = setUp(2550);
  storeHome.numDaysMetStepsGoalInCurrentMonth = 7;
  server.amend(DEPOSIT, (answer) => {
    if (answer.isSuccess) Object.assign(answer, { totalSteps: null, dailyStepsGoalInCurrentMonthParams: null });
  });
  await deposit(rootStore);
  expect(storeHome).toMatchObject({ modalDepositSteps: 2550, numDaysMetStepsGoalInCurrentMonth: 7 });
});

test.each([
  [10, {}, 1250.1],
  [9, {}, undefined],
  [0, {}, 1251.5],
  [0, { firstDepositIsMade: true }, undefined],
  [0, { isGarmin: true }, undefined],
])('%s steps of a user with %j bring the total to %s', async (steps, flags, total) => {
  const { rootStore, server, storeHome, user } = setUp(steps);
  Object.assign(user, flags);
  expect(await deposit(rootStore)).toBe(total ? 'deposited' : 'notEnoughSteps');
  expect(user.coinsTotal).toBe(total ?? 1250);
  expect(server.callsTo(DEPOSIT)).toHaveLength(total ? 1 : 0);
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(!total);
});

test('steps that are not known are asked for, and a race reports its times all the same', async () => {
  const { rootStore, server, storeHome, ledger } = setUp(undefined);
  ledger.availableSteps = 5000;
  server.fail(UPLOAD);
  expect(await deposit(rootStore)).toBe('failed');
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(false);
  expect(await deposit(rootStore, { ...RACE, isFromRaceScreen: true })).toBe('notEnoughSteps');
  expect(ledger.raceTimes).toEqual(RACE);

  server.restore(UPLOAD);
  expect(await deposit(rootStore)).toBe('deposited');
  expect(storeHome.modalDepositSteps).toBe(5000);

  // A server that leaves them out of a sync's answer tells them with the home.
  storeHome.availableStepsForDeposit = undefined;
  server.amend(UPLOAD, (answer) => Object.assign(answer ?? {}, { availableStepsForDeposit: null }));
  rootStore.lifecycleHooks.reloadHome = () => storeHome.getScreenData();
  ledger.availableSteps = 9;
  expect(await deposit(rootStore)).toBe('notEnoughSteps');
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(true);
});

test('who has no steps is told so by a server that never names the figure, but not without its answer', async () => {
  const { rootStore, server, storeHome } = setUp(undefined);
  server.amend(UPLOAD, (answer) => Object.assign(answer ?? {}, { availableStepsForDeposit: null }));
  server.amend(HOME, ({ home }) => delete home.availableStepsForDeposit);
  rootStore.lifecycleHooks.reloadHome = () => storeHome.getScreenData();
  expect(await deposit(rootStore)).toBe('notEnoughSteps');
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(true);
  expect([server.callsTo(DEPOSIT), jest.mocked(showFailureToast).mock.calls]).toEqual([[], []]);

  storeHome.setModalNotEnoughStepsIsVisible(false);
  server.fail(HOME);
  expect(await deposit(rootStore)).toBe('failed');
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(false);
});

test('a return to the app that loads the home anew does not fail the deposit', async () => {
  const { rootStore, server, storeHome, ledger } = setUp(undefined);
  ledger.availableSteps = 5000;
  server.amend(UPLOAD, (answer) => Object.assign(answer ?? {}, { availableStepsForDeposit: null }));
  rootStore.lifecycleHooks.reloadHome = () => storeHome.getScreenData();
  const deliver = server.holdAnswer(HOME);
  const depositing = deposit(rootStore);
  await waitFor(() => expect(server.callsTo(HOME)).toHaveLength(1));
  void storeHome.getScreenData();
  deliver();
  expect(await depositing).toBe('deposited');
});

test('a walk without a connection is not called too few steps', async () => {
  const { rootStore, storeHome, user } = setUp(0);
  user.firstDepositIsMade = true;
  setConnectionUp(false);
  expect(await deposit(rootStore)).toBe('notEnoughSteps');
  setConnectionUp(true);
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(false);
  expect(showFailureToast).toHaveBeenCalledTimes(1);
});

test.each([500, 3])('a race with %s steps reports its time and opens no modal', async (steps) => {
  const { rootStore, storeHome, ledger } = setUp(steps);
  await deposit(rootStore, { ...RACE, isFromRaceScreen: true });
  expect(ledger.raceTimes).toEqual(RACE);
  expect(storeHome).toMatchObject({ modalDepositIsOpen: false, modalNotEnoughStepsIsVisible: false });
});

test('a deposit during a step sync sends nothing', async () => {
  const { rootStore, storeHome, server } = setUp(2550);
  const deliver = server.holdAnswer(UPLOAD);
  const syncing = syncStepsBucketsLogic(rootStore);
  expect(await deposit(rootStore)).toBe('busy');
  expect([server.callsTo(DEPOSIT), storeHome.isDepositBlocked]).toEqual([[], true]);
  deliver();
  await syncing;
  expect(await deposit(rootStore)).toBe('deposited');
});

test('a failed or refused deposit says so, and then the home offers what the server holds', async () => {
  const { rootStore, server, storeHome, ledger } = setUp(500);
  server.fail(DEPOSIT);
  expect(await deposit(rootStore)).toBe('failed');
  expect(storeHome.availableStepsForDeposit).toBe(500);

  ledger.availableSteps = 40;
  server.replace(DEPOSIT, { isSuccess: false, isRemovedIllegalStepsByAlgorithm: true });
  expect(await deposit(rootStore)).toBe('failed');
  expect(storeHome).toMatchObject({ modalDepositIsOpen: false, isRemovedIllegalStepsByAlgorithm: true });
  expect(jest.mocked(showFailureToast)).toHaveBeenCalledTimes(2);
  await waitFor(() => expect(storeHome.availableStepsForDeposit).toBe(40));
});

test('who logs in again without steps is told to walk, for the gift of the first deposit is given once', async () => {
  const { rootStore, server, ledger, storeHome } = setUp(0);
  ledger.deposits.push({ at: 0, steps: 150, coins: 1.5 });
  expect(await deposit(rootStore)).toBe('notEnoughSteps');
  expect(storeHome.modalNotEnoughStepsIsVisible).toBe(true);
  expect(showFailureToast).not.toHaveBeenCalled();

  const times = { raceDepositStart: '2026-06-17T09:00:00.000Z' };
  expect(await deposit(rootStore, { ...times, isFromRaceScreen: true })).toBe('notEnoughSteps');
  expect(ledger.raceTimes).toEqual(times);

  server.replace('screens/home/deposit', { isSuccess: true, coinsDelta: 0, coinsTotal: 1250 });
  expect(await deposit(rootStore)).toBe('notEnoughSteps');
  expect(storeHome.modalDepositIsOpen).toBe(false);
});

test('"isSyncV3" deposits through the newer function', async () => {
  const { rootStore, server, user } = setUp(500);
  user.appStartData = { featureFlags: ['isSyncV3'] };
  await deposit(rootStore);
  expect(server.callsTo('screens/home/depositFitnessData/v2')).toMatchObject([
    { isFirstDeposit: false, raceDataObj: {} },
  ]);
});
