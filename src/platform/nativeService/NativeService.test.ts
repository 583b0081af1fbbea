import { NativeService } from '.';
import { phoneControls } from '../simulator/controls';
import type { PhoneChanges } from '../simulator/types';
import { stepRecording } from './stepRecording';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const MIDNIGHT = new Date().setHours(0, 0, 0, 0);
const YESTERDAY = MIDNIGHT - DAY;

const GRANTED = { steps: 'granted', healthConnectSteps: 'granted' } as const;

const OLD = { hasCurrentPlayServices: false, permissions: GRANTED };
const REFUSED_LATER = { permissions: { ...GRANTED, steps: 'denied' } } as const;

const walk = (start: number, value: number) => ({ start, end: start + 10 * MINUTE, value });

async function readSince(from: number) {
  const { dataPoints } = await NativeService.getStepsBetweenTwoTimestampsIdentifier(
    from,
    Date.now(),
    15,
    'minutes',
    '',
  );
  return dataPoints.map(({ start, steps, source }) => [(start - from) / MINUTE, steps, source]);
}

afterEach(() => NativeService.unregisterSensorWhenUserLogout());

// Comes first: a run of the app reports it only once.
test('old Play services are reported once, however much asks for the steps at a start', async () => {
  phoneControls.change({ hasCurrentPlayServices: false });
  const report = jest.fn();
  const unsubscribe = NativeService.addListener('OldPlayServices', report);
  await Promise.all([1, 2, 3].map(() => NativeService.getFitnessRelatedPermissionStatus()));
  unsubscribe();
  phoneControls.change({ hasCurrentPlayServices: true });
  expect(report).toHaveBeenCalledTimes(1);
});

test('a walk is shared among the buckets it crosses, and none of its steps is lost', async () => {
  const steps = [{ start: YESTERDAY + 10 * MINUTE, end: YESTERDAY + 40 * MINUTE, value: 1000 }];
  phoneControls.change({ permissions: GRANTED, stepsRecordedFrom: 0, steps });
  expect((await readSince(YESTERDAY)).map(([start, count]) => [start, count])).toEqual([
    [0, 167],
    [15, 500],
    [30, 333],
  ]);
});

test('each day takes the source with more steps, and never both', async () => {
  phoneControls.change({
    permissions: GRANTED,
    stepsRecordedFrom: 0,
    steps: [walk(YESTERDAY, 300), walk(MIDNIGHT, 50)],
    watchSteps: [walk(YESTERDAY, 200), walk(YESTERDAY + HOUR, 90), walk(MIDNIGHT, 70)],
  });
  expect(await readSince(YESTERDAY)).toEqual([
    [0, 300, 'AndroidSensor'],
    [24 * 60, 70, 'HealthConnect'],
  ]);
});

test('a permission given in the settings starts the recording, and a logout ends it', async () => {
  phoneControls.change({ permissions: { steps: 'denied' }, steps: [walk(YESTERDAY, 500)] });
  expect(await readSince(YESTERDAY)).toEqual([]);

  phoneControls.change({ permissions: { steps: 'granted' } });
  expect(await readSince(YESTERDAY)).toEqual([]);
  expect(phoneControls.read().stepsRecordedFrom).toBeGreaterThanOrEqual(MIDNIGHT);
  await NativeService.unregisterSensorWhenUserLogout();
  expect(phoneControls.read().stepsRecordedFrom).toBeNull();
});

test('a phone that cannot record is left with what a watch writes', async () => {
  const subscribe = jest.spyOn(stepRecording, 'subscribe').mockRejectedValue(new Error('No step sensor'));
  phoneControls.change({ permissions: { steps: 'granted' }, watchSteps: [walk(YESTERDAY, 90)], activity: [] });
  await NativeService.subscribeToRecordingApi();
  expect(phoneControls.read().activity).toEqual([
    { kind: 'dialog', detail: expect.stringContaining('Health Connect') },
  ]);

  phoneControls.change({ permissions: GRANTED });
  expect(await NativeService.getFitnessRelatedPermissionStatus()).toMatchObject({ isSubscribedToRecordingApi: true });
  expect(await readSince(YESTERDAY)).toEqual([[0, 90, 'HealthConnect']]);
  subscribe.mockRestore();
});

test.each<[string, PhoneChanges, string, boolean]>([
  ['allows both sources', { permissions: GRANTED }, 'granted', true],
  ['has no Health Connect', { hasHealthConnect: false, permissions: GRANTED }, 'granted', true],
  ['has old Play services and a watch', { ...OLD, watchSteps: [walk(YESTERDAY, 90)] }, 'granted', true],
  ['has old Play services and an empty Health Connect', OLD, 'outdated', true],
  ['refused later, beside an empty Health Connect', REFUSED_LATER, 'blocked', true],
  ['has no step sensor', { hasStepSensor: false, permissions: GRANTED }, 'sensorless', true],
  [
    'has a watch for a sensor',
    { hasStepSensor: false, permissions: GRANTED, watchSteps: [walk(YESTERDAY, 90)] },
    'granted',
    true,
  ],
  ['has neither source', { hasCurrentPlayServices: false, hasHealthConnect: false }, 'outdated', false],
  ['was not asked', {}, 'askable', false],
  ['refused once', { permissions: { steps: 'refused' } }, 'askable', false],
  ['refused for good', { permissions: { steps: 'denied' } }, 'blocked', false],
])('a phone that %s', async (_name, phone, access, isPermitted) => {
  phoneControls.change(phone);
  expect(await NativeService.getStepsAccess()).toBe(access);
  expect(await NativeService.getFitnessRelatedPermissionStatus()).toEqual({
    isHasStepsPermission: isPermitted,
    isSubscribedToRecordingApi: isPermitted,
  });
});

test('connecting asks for the steps once, and a refusal ends the asking', async () => {
  phoneControls.change({ permissions: { steps: 'ask' }, activity: [] });
  expect(await NativeService.IsGoogleApiClientConnected()).toBe(false);

  await NativeService.GoogleApiClientConnect();
  await NativeService.GoogleApiClientConnect();
  expect(phoneControls.read().activity).toEqual([{ kind: 'dialog', detail: expect.stringContaining('your steps') }]);
  expect(await NativeService.IsGoogleApiClientConnected()).toBe(true);
});

test('a night that two apps recorded counts once', async () => {
  const hours = (start: number, end: number) => ({ start: start * 60 * MINUTE, end: end * 60 * MINUTE, value: 1 });
  // A watch's phases, and over them what a sleep app took down in one piece.
  phoneControls.change({
    permissions: { heartRate: 'granted' },
    sleep: [hours(23, 25), hours(25, 27), hours(28, 30), hours(22, 26), hours(29, 31)],
  });
  const sleep = await NativeService.getSleepData(0);
  expect(sleep.map(({ start, end }) => [start, end].map((time) => time / MINUTE / 60))).toEqual([
    [22, 27],
    [28, 31],
  ]);
});
