/*
 * Checks which count of today's scans the store hands to the scanner, before and after midnight.
 */
import { DAY_MS } from '@/core/time';
import { navigate } from '@/navigation/actions';
import { setUpApp } from '@test/setUpApp';
import { StoreScanAndEarn } from './StoreScanAndEarn';

// With navigate mocked, the params can be read from its calls.
jest.mock('@/navigation/actions');

test('yesterday’s floors do not count when the refresh after midnight fails', async () => {
  const { rootStore, server } = setUpApp();
  server.amend('screens/scanAndEarn/getUserScansData', ({ extra }) => {
    extra!.numberOfValidScansFromStartOfDay = 5;
  });
  const store = new StoreScanAndEarn(rootStore);
  await store.load.refresh();
  await store.startScan.run();
  expect(navigate).toHaveBeenLastCalledWith('SCAN_QR_CODE', { userScansToday: 5 });

  // A day later the reload fails, so the 5 is still in load.data; the scanner must be given 0
  // instead.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
  server.fail('screens/scanAndEarn/getUserScansData', 'drop');
  await store.load.refresh();
  await store.startScan.run();
  clock.mockRestore();
  expect(navigate).toHaveBeenLastCalledWith('SCAN_QR_CODE', { userScansToday: 0 });
});
