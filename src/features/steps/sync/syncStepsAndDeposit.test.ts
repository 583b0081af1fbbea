/*
 * Tests the sync of the Merova home, the popups that its goals open, and the filling of gaps left
 * by a watch. Each test starts from a fresh app whose store already holds a score of 40, changes
 * the simulated phone or the server's answers, and compares the uploads and the store afterwards.
 * Much of it is about what survives: figures and watch times that an answer leaves out must stay,
 * while a reached goal must not be reported again.
 */
import { getNow } from '@/core/format/dates';
import { NativeService } from '@/platform/nativeService';
import type { PhoneChanges } from '@/platform/simulator/types';
import { ledgerOf, stepsOnDay } from '@devserver/features/steps/ledger';
import { unpackDataPoints } from '@devserver/features/steps/upload';
import { setUpApp } from '@test/setUpApp';
import { checkAndCompleteFitnessData } from './completeFitnessData';
import { handleStepsPopupsParams } from './handleStepsPopupsParams';
import { syncStepsAndDeposit } from './syncStepsAndDeposit';

const UPLOAD = 'screens/home/syncStepsBuckets';
const COMPLETE = 'screens/home/completeSmartWatchFitnessData';

const daysAgo = (days: number) => getNow().minus({ days }).toMillis();

function setUp(phone: PhoneChanges = {}) {
  const app = setUpApp({ edition: 'MEROVA', phone });
  const store = app.rootStore.homeMerovaStore;
  // A score known beforehand shows whether a sync without a new one keeps it.
  store.calculatedScorePercentage = 40;
  return { ...app, store, user: app.rootStore.userInfoStore };
}

test('without new steps nothing is uploaded, but the times of the watches are taken over', async () => {
  const { store, server, member, user } = setUp();
  member.info.lastSyncWithPolar = 1234;
  await syncStepsAndDeposit(store);
  expect(server.callsTo(UPLOAD)).toEqual([]);
  expect(user.lastSyncWithPolar).toBe(1234);
  // With no points the sync ends before any request, so the figures stay undefined and the score
  // stays at 40. The watch times were copied before that decision.
  expect(store).toMatchObject({ isSyncingSteps: false, steps: undefined, calculatedScorePercentage: 40 });
});

test('a goal that an early chunk reaches is reported, once', async () => {
  const { store, server, member, phone } = setUp();
  // The goal is exactly today's steps plus the 500 walked below, so the chunk with the steps
  // reaches it by itself.
  const todayResult = stepsOnDay(server.world, member) + 500;
  ledgerOf(member, server.world).dailyGoal = todayResult;
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) =>
    Object.assign(syncStepsBucketParams ?? {}, { sendToServerChunkSize: 1 }),
  );
  phone.walk(500);
  // With a chunk size of one, the heart rate goes up in a second chunk. The goal is in the answer
  // to the first, so it has to be carried over into the last answer to reach the store.
  phone.change({ heartRate: [{ start: Date.now() - 2, end: Date.now() - 1, value: 80 }] });

  // The first call marks the store as syncing before it waits for anything, so the second returns
  // at once and uploads nothing.
  const [, second] = await Promise.all([syncStepsAndDeposit(store), syncStepsAndDeposit(store)]);
  expect(second).toBeUndefined();
  expect(server.callsTo(UPLOAD).map((call) => unpackDataPoints(call.dataPointsJsonString))).toMatchObject([
    [{ steps: 500 }],
    [{ heartRate: 80, isHeartRate: true }],
  ]);
  // The banner stays off because today's result equals the goal and is not below it.
  expect(store).toMatchObject({
    steps: { todayResult },
    reachedDayGoalFromSync: { gainCoinsDelta: ledgerOf(member, server.world).coinsPerDay },
    bannerCurrentStepsFromSync: false,
  });

  await syncStepsAndDeposit(store);
  // The goal is overwritten by each sync that completes, unlike the score, so a sync without a new
  // goal clears it.
  expect(store.reachedDayGoalFromSync).toBeUndefined();
});

test('steps arrive also when the heart rate cannot be read', async () => {
  const { store, server, phone } = setUp();
  phone.walk(500);
  // This error has to be handled within the reading. If it reached syncStepsAndDeposit, the whole
  // sync would end there and the steps would not be uploaded.
  jest.spyOn(NativeService, 'getDataPointsHeartRate').mockRejectedValueOnce(new Error('Health Connect has ended'));
  await syncStepsAndDeposit(store);
  expect(unpackDataPoints(server.callsTo(UPLOAD)[0]?.dataPointsJsonString)).toMatchObject([{ steps: 500 }]);
});

test('an answer without a figure, or the time of a watch, keeps the last one known', async () => {
  const { store, server, phone, member, user } = setUp();
  member.info.lastSyncWithPolar = 1234;
  store.steps = { dailyGoal: 7500, weeklyGoal: 45_000, weeklySteps: 20_000 };
  // The weekly steps must stay at the 20,000 set above. The Polar time must stay at 1234, which
  // the parameters of this same run brought shortly before the upload.
  server.amend(UPLOAD, (answer) =>
    Object.assign(answer ?? {}, { weeklySteps: null, todaySteps: 500, lastSyncWithPolarTimestamp: null }),
  );
  phone.walk(500);
  await syncStepsAndDeposit(store);
  expect(store.steps).toMatchObject({ todayResult: 500, weeklySteps: 20_000 });
  expect(user.lastSyncWithPolar).toBe(1234);
});

// An adult's upload holds the 100 steps and then the heart rate of 80; a minor's holds the steps
// alone.
test.each([
  [false, [100, 80]],
  [true, [100]],
])('on an iPhone, with a minor’s account %s, the upload holds %j', async (isUnderage, values) => {
  const { store, server, user, phone } = setUp({ os: 'ios' });
  user.isUnderage = isUnderage;
  const span = { start: Date.now() - 2, end: Date.now() - 1 };
  phone.change({ steps: [{ ...span, value: 100 }], heartRate: [{ ...span, value: 80 }] });
  await syncStepsAndDeposit(store);
  const points = server.callsTo(UPLOAD).flatMap((call) => unpackDataPoints(call.dataPointsJsonString));
  expect(points.map(({ steps, heartRate }) => steps ?? heartRate)).toEqual(values);
});

// When both goals were reached, the weekly popup wins with its 25 coins and the daily one stays
// shut. In the second row the 7 coins inside lastDayReachedGoal go before the 5 beside it.
test.each([
  [{ reachedWeekGoalFromSync: { coinsForGoalWeekly: 25 }, reachedDayGoalFromSync: { gainCoinsDelta: 5 } }, true, 25],
  [{ reachedDayGoalFromSync: { gainCoinsDelta: 5, lastDayReachedGoal: { gainCoinsDelta: 7 } } }, false, 7],
])('the goals %j open one popup', (reached, isWeekly, coins) => {
  const { store } = setUp();
  store.rootStore.userInfoStore.featureFlags = {};
  handleStepsPopupsParams(Object.assign(store, reached));
  expect(store).toMatchObject({
    isShowGoalReachedPopupStepsWeekly: isWeekly,
    isShowGoalReachedPopupStepsDaily: !isWeekly,
    [isWeekly ? 'gainCoinsDeltaStepsWeekly' : 'gainCoinsDeltaStepsDaily']: coins,
  });
});

// Steps that a watch synced two days ago leave only yesterday's walk to send. With heart rate
// alone the walks of five days ago and yesterday go up, but not the one of nine days ago. An
// account created three days ago also drops the one of five days ago.
test.each([
  ['no flag', { isSmartWatchFeatureFlag: false, lastSyncWithPolar: daysAgo(1) }, []],
  ['an old sync', { lastSyncWithPolar: daysAgo(8) }, []],
  ['steps two days ago', { lastSyncWithMiFit: daysAgo(2) }, [[1]]],
  ['only heart rate', { lastSyncWithPolarHeartRate: daysAgo(1) }, [[5, 1]]],
  ['a new user', { lastSyncWithPolarHeartRate: daysAgo(1), createdAt: daysAgo(3) }, [[1]]],
])('the gaps of a watch with %s', async (_case, fields, sent) => {
  const { store, server, phone, user } = setUp();
  // Each walk has as many steps as it lies days back, so the expected numbers can be read as days.
  phone.change({ steps: [9, 5, 1].map((days) => ({ start: daysAgo(days), end: daysAgo(days) + 5, value: days })) });
  Object.assign(user, { isSmartWatchFeatureFlag: true }, fields);
  await checkAndCompleteFitnessData(store);
  const uploads = server.callsTo(COMPLETE).map((call) => unpackDataPoints(call.datapointsFromLastSync));
  expect(uploads.map((points) => points.map(({ steps }) => steps))).toEqual(sent);
});
