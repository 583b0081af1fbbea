import { queryStatisticsCollectionForQuantity } from '@kingstinct/react-native-healthkit';
import { Platform } from 'react-native';
import { NativeService } from '.';

const MINUTE = 60_000;

test('HealthKit’s bucket from before the window is not read again', async () => {
  if (Platform.OS !== 'ios') return;
  const bucket = (start: number, quantity: number) =>
    ({ startDate: new Date(start), endDate: new Date(start + 15 * MINUTE), sumQuantity: { quantity } }) as never;
  jest.mocked(queryStatisticsCollectionForQuantity).mockResolvedValueOnce([bucket(0, 40), bucket(15 * MINUTE, 200)]);

  const { dataPoints } = await NativeService.getStepsBetweenDatesHealthKitWithBucketsFromServer(
    15 * MINUTE,
    30 * MINUTE,
    15,
  );
  expect(dataPoints.map(({ start, steps }) => [start / MINUTE, steps])).toEqual([[15, 200]]);
});
