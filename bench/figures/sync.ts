import { unpackDataPoints } from '@devserver/features/steps/upload';
import { compareTimes, type Figure } from '../figure';
import type { Trial } from '../lab/Lab';
import { openHome } from '../lab/settle';
import { byId } from '../lab/stopwatch';

const LIMIT = 12;
const UPLOAD = 'screens/home/syncStepsBuckets';
const MINUTE_MS = 60_000;
const MINUTES_A_DAY = 24 * 60;
const NO_STEPS = {
  availableStepsForDeposit: 0,
  userTodaySteps: 0,
  todaySteps: 0,
  weeklySteps: 0,
  dailyGoal: 7500,
  weeklyGoal: 45_000,
};

async function timeSync({ app, server, slowDown }: Trial, days: number): Promise<number> {
  // Android would read all but the last three weeks in whole days.
  await openHome(app, { os: 'ios' });
  const buckets = days * MINUTES_A_DAY;
  const end = Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS;
  const start = end - buckets * MINUTE_MS;
  await app.phone.change({ steps: [{ start, end, value: buckets * 7 }] });

  server.amend('screens/home/getSyncStepsBucketParams', (answer) => {
    answer.syncStepsBucketParams &&= {
      ...answer.syncStepsBucketParams,
      timestampToGetStepsFrom: start,
      bucketDurationMin: 1,
    };
  });
  // The stand-in's own bookkeeping is not what is measured.
  server.replace(UPLOAD, { isSuccess: true, ...NO_STEPS });
  const earlierUploads = server.callsTo(UPLOAD).length;

  await slowDown();
  const time = await app.page.evaluate(async (coin) => {
    const resumedAt = performance.now();
    phone.foreground();
    await whenPainted(`${coin}[aria-busy="true"]`);
    return (await whenPainted(`${coin}:not([aria-busy="true"])`)) - resumedAt;
  }, byId('CoinButton'));

  const sent = server
    .callsTo(UPLOAD)
    .slice(earlierUploads)
    .flatMap((upload) => unpackDataPoints(upload.dataPointsJsonString));
  if (sent.length !== buckets) throw new Error(`${sent.length} of ${buckets} buckets reached the server.`);
  return time;
}

/** From a return to the app until the last bucket is on the server, with steps in every minute of every day. */
export const sync: Figure = async (lab) => {
  const timesOf = await lab.inTurns(['3', '30'], (days) => lab.trial('app', (trial) => timeSync(trial, Number(days))));
  return [compareTimes('syncing 30 days (floor: 3 days)', timesOf('30'), timesOf('3'), LIMIT)];
};
