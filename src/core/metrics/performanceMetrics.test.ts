import { waitFor } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { performanceMetricTypes, type PerformanceMetric } from './contract';
import { sendPerformanceMetrics } from './performanceMetrics';

const SEND = 'addPerformanceMetrics/v2';

function impressionAt(createdAtClient: number): PerformanceMetric {
  return { metricType: performanceMetricTypes.IMPRESSION, businessId: 5, createdAtClient, extra: {} };
}

const impressions = (count: number, from = 0) =>
  Array.from({ length: count }, (_, index) => impressionAt(from + index));

function setUp() {
  const { rootStore, server } = setUpApp();
  const batches = () => server.callsTo(SEND).map(({ performanceMetrics }) => performanceMetrics);
  return { user: rootStore.userInfoStore, server, batches };
}

test.each([
  [[0, 400, 800], false, [800]],
  [[0, 500], false, [0, 500]],
  [[0, 300], true, [0, 300]],
])('metrics at %p, forced %p, leave %p', (times, isForce, kept) => {
  const { user } = setUp();
  for (const time of times) user.addPerformanceMetric(impressionAt(time), isForce);
  expect(user.performanceMetrics).toEqual(kept.map(impressionAt));
});

test('the fiftieth metric sends a batch, and one gathered meanwhile waits for the next', async () => {
  const { user, batches } = setUp();
  for (const metric of impressions(51)) user.addPerformanceMetric(metric, true);
  await waitFor(() => expect(user.performanceMetrics).toEqual([impressionAt(50)]));
  expect(batches()).toEqual([impressions(50)]);
});

test('a failed batch goes out again, and overlapping sends carry it once', async () => {
  const { user, server, batches } = setUp();
  user.performanceMetrics = impressions(2);
  server.fail(SEND);
  await expect(sendPerformanceMetrics(user)).rejects.toThrow();

  server.restore(SEND);
  await Promise.all([sendPerformanceMetrics(user), sendPerformanceMetrics(user)]);
  expect(batches()).toEqual([impressions(2), impressions(2), []]);
  expect(user.performanceMetrics).toEqual([]);
});

test('what was sent before is left out, and the memory of it stays bounded', async () => {
  const { user, batches } = setUp();
  user.lastPerformanceMetrics = impressions(290);
  user.performanceMetrics = [impressionAt(0), ...impressions(20, 290)];
  await sendPerformanceMetrics(user);
  expect(batches()).toEqual([impressions(20, 290)]);
  expect(user.performanceMetrics).toEqual([]);
  expect(user.lastPerformanceMetrics).toEqual(impressions(150, 160));
});
