/*
 * Drives the store of a run against a simulated phone and server, on fake timers, so that an
 * hour's run takes no real time. The store tests begin with startRun, then walk steps, break or
 * restore server calls and let time pass. They compare what the store shows with the calls the
 * server received and the entry it keeps. A failure has to be set before the time passes that
 * triggers its call. The two tables at the end check the plain calculations without a store.
 */
import { setConnectionUp } from '@/core/server/connection';
import { MINUTE_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { logout } from '@/core/user/logout';
import { BackgroundSteps } from '@/platform/backgroundSteps';
import { stepRecording } from '@/platform/nativeService/stepRecording';
import { stopRecordingSteps } from '@/platform/nativeService/steps';
import type { Edition } from '@/platform/settings/types';
import type { PhoneChanges } from '@/platform/simulator/types';
import { enterRace } from '@devserver/features/races/demoEntries';
import { setUpApp } from '@test/setUpApp';
import { getRaceService } from '../sync/raceServices';
import { getPercentage, getTimeLeft } from './progress';

// Automatically mocked, so the tests can count the messages a user would get.
jest.mock('@/core/toast/showToast');

/** What the run's steps earn besides, as steps of the day. */
const DAY_GOAL = 5;

/**
 * The async variant lets promises settle between timers. With 0 the clock stands still, so only
 * work already due gets done.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
// The service is stopped and the store's intervals are cleared while the fake clock still holds,
// so that neither reaches into the next test.
afterEach(async () => {
  await getRaceService().stopService();
  jest.clearAllTimers();
  jest.useRealTimers();
});

/** A run of 5,000 steps in an hour, just begun. */
async function startRun(phoneChanges?: PhoneChanges, edition: Edition = 'HALVREN', isStartLost = false) {
  const app = setUpApp({ edition, phone: phoneChanges });
  // Has to come before the load, because the store sends the start as soon as the run has loaded.
  if (isStartLost) app.server.fail('race/setRaceLaunch', 'drop');
  const entry = enterRace(app.server.world, app.member, 'registered');
  entry.startedAt = Date.now();
  const store = app.rootStore.duringRaceStore;
  await store.load.run();
  // Loading does not wait for the service or the first check. This second lets both settle before
  // a test looks.
  await pass(1000);
  // A function, so that each call reads the phone's log as it is then.
  const service = () =>
    app.phone
      .read()
      .activity.filter(({ kind }) => kind === 'service')
      .map(({ detail }) => detail);
  return { ...app, entry, store, service };
}

test('a run syncs once a minute however often its screen opens, and finishes at the goal', async () => {
  const { store, server, phone, member, service } = await startRun();
  const coins = member.coinsTotal;
  // Loading again replaces the timers instead of adding a second pair, and keeps the launch of the
  // same race. That is why one upload and one launch are expected below.
  await store.load.run();
  phone.walk(1234);
  await pass(6000);
  expect(store.steps).toBe(1234);
  await pass(MINUTE_MS);
  expect(server.callsTo('race/syncStepsBuckets')).toHaveLength(1);
  expect(server.callsTo('race/setRaceLaunch')).toHaveLength(1);
  expect(store.backgroundJobIsRunning).toBe(true);

  // 1234 + 3766 = 5000, exactly the goal. The check that notices it uploads at once, the server's
  // answer ends the run, and no further upload is needed: two in all.
  phone.walk(3766);
  await pass(2 * MINUTE_MS);
  expect(server.callsTo('race/finishRace')).toEqual([{ raceId: 7, isStoppedManually: false }]);
  expect(server.callsTo('race/syncStepsBuckets')).toHaveLength(2);
  expect(service()).toEqual(['started', '1234 steps', '5000 steps', 'stopped']);
  expect(store).toMatchObject({ finishedRaceId: 7, backgroundJobIsRunning: false });
  expect(member.coinsTotal).toBe(coins + 150 + DAY_GOAL);
});

test('whoever looks at the phone again sees the steps walked meanwhile, also without a connection', async () => {
  const { store, server, phone } = await startRun();
  server.fail('race/syncStepsBuckets', 'drop');
  phone.background();
  phone.walk(700);
  await pass(31_000);
  // Makes the next check due immediately, so the one-second tick counts the 700 steps without
  // waiting out the five seconds between checks.
  phone.foreground();
  await pass(1000);
  expect(store.steps).toBe(700);
});

test('in a build without the race service, a run syncs from its screen alone', async () => {
  const { server, service } = await startRun(undefined, 'PENDRIX');
  await pass(MINUTE_MS);
  expect(server.callsTo('race/syncStepsBuckets')).toHaveLength(1);
  expect(service()).toEqual([]);
});

test('a run that ends offline waits for its steps to arrive, and later steps do not count', async () => {
  const { store, server, phone, entry } = await startRun();
  server.fail('race/syncStepsBuckets', 'drop');
  phone.walk(4000);
  // Moves the clock past the hour without firing the timers between. The 2000 steps that follow
  // fall after the end of the run, so the count stays at 4000.
  jest.setSystemTime(Date.now() + 61 * MINUTE_MS);
  phone.walk(2000);
  await pass(MINUTE_MS);
  expect(server.callsTo('race/finishRace')).toEqual([]);
  expect(showToast).not.toHaveBeenCalled();
  expect(store.steps).toBe(4000);

  server.restore('race/syncStepsBuckets');
  // Six seconds are enough for one more check, which comes every five and tries the finish again.
  await pass(6000);
  expect(store.finishedRaceId).toBe(7);
  expect(entry).toMatchObject({ steps: 4000, isStoppedManually: false });
});

test.each(['android', 'ios'] as const)(
  'on %s, a start that gets lost is sent again, and nothing ends before the server has it',
  async (os) => {
    const { server, phone, entry } = await startRun({ os, permissions: { location: 'granted' } }, 'HALVREN', true);
    phone.walk(700);
    await pass(2 * MINUTE_MS);
    expect(server.callsTo('race/finishRace')).toEqual([]);

    server.restore('race/setRaceLaunch');
    await pass(MINUTE_MS);
    // However often the start is sent, it carries the same moment. A new time on each attempt
    // would shorten the run and lose the 700 steps walked before the server heard of it.
    expect(new Set(server.callsTo('race/setRaceLaunch').map(({ start }) => start)).size).toBe(1);
    expect([entry.steps, entry.finishedAt]).toEqual([700, undefined]);
  },
);

test('a stop drops no steps that wait, and whoever had reached the goal is paid', async () => {
  const { store, server, phone, member, entry } = await startRun();
  const coins = member.coinsTotal;
  server.fail('race/syncStepsBuckets', 'drop');
  phone.walk(5100);
  store.stopManually();
  await pass(1000);
  // The failed upload holds back the finish even for a manual stop, and the user is told once.
  expect([entry.finishedAt, jest.mocked(showToast).mock.calls.length]).toEqual([undefined, 1]);

  server.restore('race/syncStepsBuckets');
  store.stopManually();
  await pass(0);
  expect(store.finishedRaceId).toBe(7);
  // The server finds 5100 steps over the goal of 5000 and ends the run itself, which overrides the
  // user's stop.
  expect(entry).toMatchObject({ steps: 5100, isStoppedManually: false });
  expect(member.coinsTotal).toBe(coins + 150 + DAY_GOAL);
});

test.each(['android', 'ios'] as const)(
  'at the goal without a connection, a run on %s waits for its result, also when its screen is left',
  async (os) => {
    const { store, server, phone, entry, rootStore } = await startRun({ os, permissions: { location: 'denied' } });
    expect([store.isUnderWay, store.isResultWaiting]).toEqual([true, false]);
    server.fail('race/syncStepsBuckets', 'drop');
    phone.walk(5100);
    await pass(6000);
    expect(store.isResultWaiting).toBe(true);

    // From here on no screen timer helps. Android's service wakes the sync, and on iOS, where the
    // position may not be followed, leaving starts a timer instead.
    store.leave();
    server.restore('race/syncStepsBuckets');
    await pass(MINUTE_MS);
    expect(entry).toMatchObject({ steps: 5100, isStoppedManually: false, finishedAt: expect.any(Number) });
    expect([store.isUnderWay, rootStore.sharedHome.race?.status]).toEqual([false, 'THE_USER_FINISHED_THE_RACE']);
  },
);

test('a result that comes after its screen was left brings the coins and a word', async () => {
  const { store, server, phone, rootStore } = await startRun({ os: 'ios', permissions: { location: 'denied' } });
  const reloadHome = jest.fn();
  rootStore.lifecycleHooks.reloadHome = reloadHome;
  server.fail('race/syncStepsBuckets', 'drop');
  phone.walk(5100);
  await pass(6000);
  store.leave();
  setConnectionUp(false);
  server.restore('race/syncStepsBuckets');
  // Coming back online triggers a sync by itself, so one second is enough and the minute's timer
  // is not needed.
  setConnectionUp(true);
  await pass(1000);
  expect(showToast).toHaveBeenCalledWith('Your heat is done!', 'success', true);
  expect(reloadHome).toHaveBeenCalledTimes(1);
});

test('where the server counts fewer steps than the phone, its count holds, and the run can still be stopped', async () => {
  const { store, server, phone } = await startRun();
  // The server answers 4800 although the phone has counted 5100, and the store takes the lower
  // number, below the goal of 5000.
  server.amend('race/syncStepsBuckets', (answer) =>
    Object.assign(answer, { stepsFromStartOfRace: 4800, shouldFinishRace: false }),
  );
  phone.walk(5100);
  await pass(6000);
  expect([store.steps, store.isResultWaiting]).toEqual([4800, false]);
  // The phone's count goes on from the server's: 4800 + 150 = 4950, still short of the goal.
  phone.walk(150);
  await pass(6000);
  expect([store.steps, store.isResultWaiting]).toEqual([4950, false]);

  // 4950 + 60 = 5010 passes the goal. With the upload dropped, the server cannot correct it, so
  // the result is waited for.
  server.fail('race/syncStepsBuckets', 'drop');
  phone.walk(60);
  await pass(6000);
  expect([store.steps, store.isResultWaiting]).toEqual([5010, true]);
});

test('a stop whose answer was lost ends the run all the same', async () => {
  const { store, server } = await startRun();
  // The server ends the run but its answer goes missing. The store then asks whether the run is
  // over before it calls the stop a failure.
  server.loseAnswer('race/finishRace');
  store.stopManually();
  await pass(1000);
  expect(showToast).not.toHaveBeenCalled();
  expect(store.finishedRaceId).toBe(7);
});

test('a stop that fails leaves the run going, and the next one ends it', async () => {
  const { store, server, phone, entry } = await startRun();
  server.fail('race/finishRace');
  store.stopManually();
  await pass(1000);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(store).toMatchObject({ isStoppedManually: false, finishedRaceId: undefined, backgroundJobIsRunning: true });

  server.restore('race/finishRace');
  phone.walk(300);
  store.askToStop();
  // The question alone has already sent the 300 steps. They are below the goal, so this stop
  // counts as manual.
  await pass(0);
  store.stopManually();
  await pass(0);
  expect(entry).toMatchObject({ steps: 300, isStoppedManually: true });
});

test('a run on Android goes on after its screen has closed, also when its end fails at first', async () => {
  const { store, server, rootStore, phone, entry, service } = await startRun();
  store.leave();
  phone.walk(5200);
  server.fail('race/finishRace');
  await pass(MINUTE_MS);
  expect([entry.steps, entry.finishedAt]).toEqual([5200, undefined]);
  server.restore('race/finishRace');
  await pass(MINUTE_MS);
  expect(entry.finishedAt).toBeDefined();
  expect(service().at(-1)).toBe('stopped');
  // This id is only for a screen that is open. With the screen gone, the home's banner tells of
  // the end.
  expect(store.finishedRaceId).toBeUndefined();
  expect(rootStore.screens.storeHome.race?.status).toBe('THE_USER_FINISHED_THE_RACE');
});

test('an iPhone that may not follow the position goes on syncing, too', async () => {
  const { store, phone, entry } = await startRun({ os: 'ios', permissions: { location: 'denied' } });
  store.leave();
  phone.walk(5200);
  await pass(MINUTE_MS);
  expect(entry.finishedAt).toBeDefined();
});

test('a service that is allowed only after the run has ended is stopped again', async () => {
  // Taken before the spy is in place, so the delayed version can pass on to the real one.
  const { startService } = BackgroundSteps;
  jest.spyOn(BackgroundSteps, 'startService').mockImplementationOnce(async (notification) => {
    await new Promise((allow) => setTimeout(allow, MINUTE_MS));
    await startService(notification);
  });
  const { store, service } = await startRun();
  store.stopManually();
  // The service starts only now, a minute after the run was stopped. The store finds no launch any
  // more and ends the service again.
  await pass(MINUTE_MS);
  expect([service(), store.backgroundJobIsRunning]).toEqual([['started', 'stopped'], false]);
});

test('a logout stops the service', async () => {
  const { service } = await startRun();
  await logout();
  expect(service()).toEqual(['started', 'stopped']);
});

test.each([
  ['granted', 700],
  ['denied', 0],
] as const)('on iOS with location %s, a move sends %d steps at once', async (location, steps) => {
  const { store, server, phone, entry, service } = await startRun({ os: 'ios', permissions: { location } });
  phone.walk(700);
  // No time passes, so whatever arrives was sent by the move itself and not by a timer.
  await pass(0);
  expect(entry.steps).toBe(steps);
  expect(server.callsTo('race/getRaceSyncParams').filter((params) => params.location)).toHaveLength(steps ? 1 : 0);
  expect([service(), store.backgroundJobIsRunning]).toEqual([[], false]);
});

test('a run on an iPhone that may no longer count ends with its time', async () => {
  // Steps that may not be counted are not waited for, so the run can finish without a last upload.
  const { store, entry } = await startRun({ os: 'ios', permissions: { motion: 'denied' } });
  jest.setSystemTime(Date.now() + 61 * MINUTE_MS);
  await pass(6000);
  expect([store.finishedRaceId, entry.finishedAt]).toEqual([7, expect.anything()]);
});

test('a run whose steps can be read ends with its time, also when the phone cannot renew its recording', async () => {
  const { store, phone, entry } = await startRun();
  phone.walk(4000);
  // As after a restart of the app, which does not know that the phone is recording.
  jest.spyOn(stepRecording, 'unsubscribe').mockResolvedValueOnce();
  await stopRecordingSteps();
  jest.spyOn(stepRecording, 'subscribe').mockRejectedValue(new Error('Play services are being updated'));
  jest.setSystemTime(Date.now() + 61 * MINUTE_MS);
  await pass(6000);
  expect([store.finishedRaceId, entry.steps]).toEqual([7, 4000]);
});

test('a run that the server no longer knows ends without an upload', async () => {
  const { store, server, entry } = await startRun();
  // Written straight into the server's record, so the store learns of the end only at its next
  // sync.
  entry.finishedAt = Date.now();
  await pass(MINUTE_MS);
  expect(server.callsTo('race/syncStepsBuckets')).toEqual([]);
  expect(store.finishedRaceId).toBe(7);
});

// 3 of 8 is 37.5 and rounds up to 38, more than the goal stays at 100, and a goal of 0 gives 0
// instead of a division by zero.
test.each([
  [3, 8, 38],
  [12_000, 10_000, 100],
  [5, 0, 0],
])('%d steps of %d are %d percent', (steps, heatGoal, percentage) => {
  expect(getPercentage({ steps, heatGoal })).toBe(percentage);
});

// 3600 - 600 = 3000 seconds are 50 minutes, and an overrun stays at zero. 90,061 seconds are a
// day, an hour, a minute and a second, of which the day is not shown.
test.each([
  [600, 3600, '00:50:00'],
  [3700, 3600, '00:00:00'],
  [0, 90_061, '01:01:01'],
])('%d seconds into %d leave %s', (secondsFromStart, durationInSeconds, formatted) => {
  expect(getTimeLeft({ secondsFromStart, durationInSeconds }).formatted).toBe(formatted);
});
