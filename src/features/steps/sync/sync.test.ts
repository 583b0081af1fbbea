/*
 * Runs the two sync entry points, syncFitnessData and syncStepsBucketsLogic, against a simulated
 * phone and a development server, and checks what was uploaded, what the ledger counted and what
 * the home shows. The setup gives a phone with 500 steps from yesterday, no available steps and a
 * chunk size of two, so an ordinary run makes three uploads. The tests then change the phone, the
 * account or a server answer, and often sync again to see that nothing counts twice.
 */
import { startOf } from '@/core/format/dates';
import { sumOf } from '@/core/math';
import { setHttpHeaders } from '@/core/server/headers';
import { DAY_MS, HOUR_MS } from '@/core/time';
import type { PhoneChanges } from '@/platform/simulator/types';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { unpackDataPoints } from '@devserver/features/steps/upload';
import { colleaguesOf, type Member } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import { getStepsFromTimestampInBuckets } from './getStepsFromTimestampInBuckets';
import { syncFitnessData } from './syncFitnessData';
import { syncStepsBucketsLogic } from './syncStepsBucketsLogic';

const UPLOAD = 'screens/home/syncStepsBuckets';
const PARAMS = 'screens/home/getSyncStepsBucketParams';
const GARMIN = 'screens/home/syncStepsBucketsForGarmin';

/**
 * A walk that began `ago` milliseconds before now and lasted about one millisecond.
 */
const walk = (ago: number, value: number) => ({ start: Date.now() - ago, end: Date.now() - ago + 1, value });

/** Five walks of 100 steps yesterday, to be sent two at a time. */
function setUp(phone: PhoneChanges = {}) {
  // The walks began 29, 28, 27, 26 and 25 hours ago, far enough apart for each to get a bucket of
  // its own. Phone changes are spread last, so a test that passes its own `steps` replaces them.
  const app = setUpApp({
    phone: { steps: [5, 4, 3, 2, 1].map((hours) => walk(DAY_MS + hours * HOUR_MS, 100)), ...phone },
  });
  const ledger = ledgerOf(app.member, app.server.world);
  // Two days reach back past the oldest walk, at 29 hours. Starting from zero makes the totals in
  // the tests come from the uploads alone.
  Object.assign(ledger, { availableSteps: 0, phoneSince: Date.now() - 2 * DAY_MS });
  app.server.amend(PARAMS, ({ syncStepsBucketParams }) =>
    Object.assign(syncStepsBucketParams ?? {}, { sendToServerChunkSize: 2 }),
  );
  const chunks = () => app.server.callsTo(UPLOAD).map((call) => unpackDataPoints(call.dataPointsJsonString));
  return { ...app, ledger, chunks, storeHome: app.rootStore.screens.storeHome };
}

test.each(['android', 'ios'] as const)('on %s a run goes up in chunks under one id, and counts once', async (os) => {
  const { rootStore, ledger, chunks } = setUp({ os });
  // Each run draws one id for all its points, so the size of this set counts runs and not chunks.
  const syncIds = () => new Set(chunks().flatMap((chunk) => chunk.map(({ clientInfo }) => clientInfo?.syncId)));

  await syncFitnessData(rootStore.userInfoStore);
  expect(chunks().map((chunk) => chunk.length)).toEqual([2, 2, 1]);
  expect(syncIds().size).toBe(1);

  await syncFitnessData(rootStore.userInfoStore);
  // The second id shows that the second run sent points too, yet the ledger stays at 5 × 100 =
  // 500: a bucket that arrives again is not added again.
  expect(syncIds().size).toBe(2);
  expect(ledger.availableSteps).toBe(500);
});

test('an iPhone that was not asked for its steps after the login is asked by the sync, once', async () => {
  const { rootStore, phone } = setUp({ os: 'ios', permissions: { steps: 'ask' } });
  await syncStepsBucketsLogic(rootStore);
  await syncStepsBucketsLogic(rootStore);
  const dialogs = phone.read().activity.filter(({ kind }) => kind === 'dialog');
  expect(dialogs.map(({ detail }) => detail)).toEqual(['Allow this app to read your steps?']);
});

test('a minor’s iPhone is asked for the heart rate once its owner has turned eighteen and is in the app', async () => {
  const { rootStore, phone } = setUpApp({
    edition: 'MEROVA',
    phone: { os: 'ios', permissions: { steps: 'ask', heartRate: 'ask' } },
  });
  const dialogs = () => phone.read().activity.filter(({ kind }) => kind === 'dialog').length;
  // Both permissions are still open, but a minor's sync raises only one dialog, the one for the
  // steps.
  rootStore.userInfoStore.isUnderage = true;
  await syncStepsBucketsLogic(rootStore);
  expect(dialogs()).toBe(1);

  rootStore.userInfoStore.isUnderage = false;
  // In the background the count stays at 1 although the user is of age by now. The first sync
  // after the return to the foreground raises the second dialog, and the one after it adds none.
  phone.background();
  await syncStepsBucketsLogic(rootStore);
  expect(dialogs()).toBe(1);
  phone.foreground();
  await syncStepsBucketsLogic(rootStore);
  await syncStepsBucketsLogic(rootStore);
  expect(dialogs()).toBe(2);
});

test('on a family’s iPhone each step counts for whoever carried it, also within one bucket', async () => {
  const { rootStore, server, member, phone } = setUp({ os: 'ios', steps: [] });
  const { world } = server;
  const sister = colleaguesOf(world, member)[1]!;
  const stepsOf = (walker: Member) => sumOf(ledgerOf(walker, world).buckets, ({ steps }) => steps);
  // All four walks share this start and end, so they fall into the same bucket and only the order
  // of the syncs can tell who walked what.
  const anHourAgo = walk(HOUR_MS, 0);
  for (const [walker, value] of [
    [member, 400],
    [sister, 250],
    [member, 100],
    [sister, 0],
  ] as const) {
    // The phone's own total grows to 400, 650, 750 and 750, while the token decides whose sync it
    // is. The member must get 400 + 100 and the sister 250; her last sync, with a walk of 0, must
    // not bring her the member's 100.
    phone.change({ steps: [...phone.read().steps, { ...anHourAgo, value }] });
    setHttpHeaders('en', walker.token);
    await syncStepsBucketsLogic(rootStore);
  }
  expect([stepsOf(member), stepsOf(sister)]).toEqual([500, 250]);
});

test('a failed or refused chunk stops the run, and the next run sends what is missing', async () => {
  const { rootStore, server, ledger } = setUp();
  // The failure is armed while the first chunk is being answered. That chunk still counts its 2 ×
  // 100 steps, and the second one rejects.
  server.amend(UPLOAD, () => server.fail(UPLOAD));
  await expect(syncFitnessData(rootStore.userInfoStore)).rejects.toThrow('500');
  expect(ledger.availableSteps).toBe(200);

  server.replace(UPLOAD, { isSuccess: false });
  await syncFitnessData(rootStore.userInfoStore);
  // Two uploads of the failed run and one of this run. A refusal ends the loop after its first
  // chunk without throwing, which is why the sync above resolves.
  expect(server.callsTo(UPLOAD)).toHaveLength(3);

  server.restore(UPLOAD);
  // This run takes the ledger from 200 to 500, so the three missing walks arrive and the first two
  // are not counted again.
  await syncFitnessData(rootStore.userInfoStore);
  expect(ledger.availableSteps).toBe(500);
});

test('a run takes over the times of the watches, which nothing else brings', async () => {
  const { rootStore, member } = setUp();
  member.info.lastSyncWithMiFit = 1234;
  await syncFitnessData(rootStore.userInfoStore);
  expect(rootStore.userInfoStore.lastSyncWithMiFit).toBe(1234);
});

test('the home waits for one sync at a time, and then shows its figures', async () => {
  const { rootStore, server, storeHome } = setUp();
  // Both calls are made before either can finish, so the second gets the promise of the first, and
  // the parameters are fetched once.
  const syncs = [syncStepsBucketsLogic(rootStore), syncStepsBucketsLogic(rootStore)];
  expect(storeHome.isSyncingStepsBuckets).toBe(true);
  await Promise.all(syncs);
  expect(server.callsTo(PARAMS)).toHaveLength(1);
  expect(storeHome).toMatchObject({ isSyncingStepsBuckets: false, availableStepsForDeposit: 500 });

  // The failed sync is logged and not thrown. It never gets as far as showing figures, so the 500
  // of the first sync stays, and the flag is cleared all the same.
  server.fail(UPLOAD);
  await syncStepsBucketsLogic(rootStore);
  expect(storeHome).toMatchObject({ isSyncingStepsBuckets: false, availableStepsForDeposit: 500 });
});

test('an answer without the home’s own figure of today brings it under its other name', async () => {
  const { rootStore, server, storeHome } = setUp();
  server.amend(UPLOAD, (answer) => Object.assign(answer ?? {}, { userTodaySteps: null, todaySteps: 4000 }));
  await syncStepsBucketsLogic(rootStore);
  expect(storeHome.dailySteps).toBe(4000);
});

test('the phone of a Garmin user uploads nothing, and learns when the watch synced', async () => {
  const { rootStore, server, member } = setUp();
  rootStore.userInfoStore.isGarmin = true;
  // Both entry points must bring the watch's time. Each gets its own value, 1234 and then 1235, so
  // the second cannot pass on what the first one left in the store.
  const syncs = [() => syncFitnessData(rootStore.userInfoStore), () => syncStepsBucketsLogic(rootStore)];
  for (const [index, sync] of syncs.entries()) {
    member.info.lastSyncWithGarmin = 1234 + index;
    await sync();
    expect(rootStore.userInfoStore.lastSyncWithGarmin).toBe(1234 + index);
  }
  // The answer leaves it out.
  delete member.info.lastSyncWithGarmin;
  await syncStepsBucketsLogic(rootStore);
  expect(rootStore.userInfoStore.lastSyncWithGarmin).toBe(1235);
  // syncFitnessData fetches the parameters, which carry the watch's time; syncStepsBucketsLogic
  // calls the Garmin route instead, here twice. No upload appears among the calls.
  expect(server.calls.map(({ name }) => name)).toEqual([PARAMS, GARMIN, GARMIN]);
});

test('after a long absence Android reads old steps by the day and recent ones by the bucket', async () => {
  // The phone's own count reaches back ten days only.
  const watchSteps = [walk(2 * DAY_MS, 20), walk(25 * DAY_MS, 10)];
  setUp({ steps: [], watchSteps, permissions: { healthConnectSteps: 'granted' } });
  const { dataPoints, dataPointsHeartRate } = await getStepsFromTimestampInBuckets({
    lastStepsSyncDate: startOf('day').minus({ days: 30 }).toMillis(),
    bucketParameters: { unit: 'minutes', amount: 15 },
    identifier: 'test',
  });
  // The walk of 25 days ago comes back as one day of 24 hours, the one of two days ago as a bucket
  // of 15 minutes, which is 0.25 hours.
  expect(dataPoints.map(({ start, end, steps, source }) => [(end - start) / HOUR_MS, steps, source])).toEqual([
    [24, 10, 'AndroidSensor'],
    [0.25, 20, 'AndroidSensor'],
  ]);
  expect(dataPointsHeartRate).toBeUndefined();
});
