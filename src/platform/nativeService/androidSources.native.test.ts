import { Platform } from 'react-native';
import * as HealthConnect from 'react-native-health-connect';
import { NativeService } from '.';
import { nativeEvents } from './events';
import { healthStore } from './healthStore.android';
import { stepRecording } from './stepRecording.native';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const mockRead = jest.fn(async (start: number) => [{ start, end: start + HOUR, steps: 7 }]);
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    isAvailable: async () => true,
    subscribe: async () => {},
    read: (start: number) => mockRead(start),
  }),
}));

const record = (origin: string, start: number, count: number) => ({
  startTime: new Date(start).toISOString(),
  endTime: new Date(start + 10 * MINUTE).toISOString(),
  count,
  metadata: { dataOrigin: origin },
});

test('Health Connect is read by instants to its last page, and apps that count the same day are not added', async () => {
  const from = new Date().setHours(0, 0, 0, 0);
  const pages = [
    // The first began before the window.
    { records: [record('watch', from - 5 * MINUTE, 100), record('phone', from + HOUR, 80)], pageToken: 'next' },
    { records: [record('watch', from + HOUR, 60)], pageToken: '' },
  ];
  const read = jest.spyOn(HealthConnect, 'readRecords').mockImplementation(async () => pages.shift() as never);

  const buckets = await healthStore.readBuckets('steps', from, from + 2 * HOUR, 15);

  expect(buckets.map(({ start, value, source }) => [(start - from) / MINUTE, value, source])).toEqual([
    [0, 50, 'watch'],
    [60, 60, 'watch'],
  ]);
  expect(read.mock.calls.map(([, options]) => options.pageToken)).toEqual([undefined, 'next']);
});

test('a walk just before a flight east is read, though the library looks for its sums by the clock of each place', async () => {
  const now = Date.now();
  const walk = { ...record('watch', now - HOUR, 900), offset: 0 };
  const localOffset = -new Date(now).getTimezoneOffset() * MINUTE;
  jest.spyOn(HealthConnect, 'readRecords').mockResolvedValue({ records: [walk], pageToken: '' } as never);
  jest.spyOn(HealthConnect, 'aggregateGroupByDuration').mockImplementation(async ({ timeRangeFilter }) => {
    const from = 'startTime' in timeRangeFilter ? Date.parse(timeRangeFilter.startTime) : 0;
    const isFound = Date.parse(walk.startTime) + walk.offset >= from + localOffset;
    return (isFound ? [{ ...walk, result: { COUNT_TOTAL: walk.count, dataOrigins: ['watch'] } }] : []) as never;
  });

  const buckets = await healthStore.readBuckets('steps', now - 90 * MINUTE, now, 15);
  expect(buckets.map(({ value }) => value)).toEqual([900]);
});

test('the recording is asked for no more than it keeps, in the buckets of the whole window', async () => {
  const now = Date.now();
  const from = now - 30 * DAY - MINUTE;
  const [bucket] = await stepRecording.read(from, now, 60);

  const start = bucket?.start ?? 0;
  expect((start - from) % HOUR).toBe(0);
  expect(start).toBeGreaterThanOrEqual(now - 10 * DAY);
  expect(start).toBeLessThan(now - 10 * DAY + HOUR);
  expect(bucket).toMatchObject({ value: 7, source: 'AndroidSensor' });
});

describe('a source that fails', () => {
  const from = new Date().setHours(0, 0, 0, 0);
  const read = async (identifier: string) => {
    const range = [from, from + 2 * HOUR, 60, 'minutes'] as const;
    const { dataPoints } = await NativeService.getStepsBetweenTwoTimestampsIdentifier(...range, identifier);
    return dataPoints.map(({ steps }) => steps);
  };
  const storeAnswers = (answer: Promise<object>) =>
    jest.spyOn(HealthConnect, 'readRecords').mockReturnValue(answer as never);
  const hiccup = () => Promise.reject(new Error('The service has ended'));

  test('leaves the other to be read, and is logged', async () => {
    if (Platform.OS !== 'android') return;
    const log = jest.fn();
    nativeEvents.on('nativeLogJs', log);
    storeAnswers(hiccup());
    expect(await read('syncSteps')).toEqual([7]);
    expect(log).toHaveBeenCalledWith(expect.stringContaining('The service has ended'));

    mockRead.mockImplementation(hiccup);
    storeAnswers(Promise.resolve({ records: [record('watch', from, 90)] }));
    expect(await read('syncSteps')).toEqual([90]);
    // A watch cannot be read from a pocket, and would make up for a run only in front.
    await expect(read('syncStepsBucketsForRace')).rejects.toThrow('The service has ended');

    storeAnswers(hiccup());
    await expect(read('syncSteps')).rejects.toThrow('The service has ended');
  });
});
