import * as HealthKit from '@kingstinct/react-native-healthkit';
import { Platform } from 'react-native';
import { NativeService } from '.';

const MINUTE = 60_000;

test('HealthKit’s bucket from before the window is not read again', async () => {
  if (Platform.OS !== 'ios') return;
  const bucket = (start: number, quantity: number) =>
    ({ startDate: new Date(start), endDate: new Date(start + 15 * MINUTE), sumQuantity: { quantity } }) as never;
  jest
    .mocked(HealthKit.queryStatisticsCollectionForQuantity)
    .mockResolvedValueOnce([bucket(0, 40), bucket(15 * MINUTE, 200)]);

  const { dataPoints } = await NativeService.getStepsBetweenDatesHealthKitWithBucketsFromServer(
    15 * MINUTE,
    30 * MINUTE,
    15,
  );
  expect(dataPoints.map(({ start, steps }) => [start / MINUTE, steps])).toEqual([[15, 200]]);
});

test('an iPhone is asked only while one of the kinds has not been asked for', async () => {
  if (Platform.OS !== 'ios') return;
  const { shouldRequest, unnecessary } = HealthKit.AuthorizationRequestStatus;
  const status = jest.mocked(HealthKit.getRequestStatusForAuthorization);
  status.mockImplementation(async ({ toRead }) =>
    toRead?.some((kind) => /HeartRate/.test(kind)) ? shouldRequest : unnecessary,
  );
  await NativeService.requestHealthDataAuthorization('false');
  expect(HealthKit.requestAuthorization).not.toHaveBeenCalled();
  await NativeService.heartRateRequestPermission();
  status.mockRejectedValue(new Error('It cannot tell'));
  await NativeService.requestHealthDataAuthorization('false');
  expect(HealthKit.requestAuthorization).toHaveBeenCalledTimes(2);
});
