import { NativeService } from '.';
import { phoneControls } from '../simulator/controls';

const MINUTE = 60_000;

test('a walk is shared among the buckets it crosses, and none of its steps is lost', async () => {
  phoneControls.change({
    permissions: { steps: 'granted' },
    steps: [{ start: 10 * MINUTE, end: 40 * MINUTE, value: 1000 }],
  });
  const { dataPoints } = await NativeService.getStepsBetweenTwoTimestampsIdentifier(
    '0',
    `${90 * MINUTE}`,
    15,
    'minutes',
    'test',
  );

  expect(dataPoints.map(({ start, steps }) => [start / MINUTE, steps])).toEqual([
    [0, 167],
    [15, 500],
    [30, 333],
  ]);
});

test('nothing is read without permission', async () => {
  phoneControls.walk(500);
  const read = NativeService.getStepsBetweenDatesHealthKitWithBucketsFromServer(0, Date.now() + MINUTE, 15);

  expect(await read).toEqual({ dataPoints: [] });
});

test('connecting asks for the steps once, and a refusal ends the asking', async () => {
  phoneControls.change({ permissions: { steps: 'ask' }, activity: [] });
  await NativeService.getFitnessRelatedPermissionStatus();
  expect(await NativeService.IsGoogleApiClientConnected()).toBe(false);

  await NativeService.GoogleApiClientConnect();
  // A real phone would show its question again.
  phoneControls.change({ permissions: { steps: 'ask' } });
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
