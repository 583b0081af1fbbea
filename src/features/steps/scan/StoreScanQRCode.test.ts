/*
 * Checks how the scanner's store turns the server's answer to a code into a count, a popup, an
 * alert or a toast. Most tests call scanCode directly and await it; the last one goes through
 * onCodeSeen, the camera's entrance, which also limits how often a code is sent. The second
 * constructor argument is the number of scans already made today.
 */
import { waitFor } from '@testing-library/react-native';
import { DAY_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { refuse, succeed } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { StoreScanQRCode } from './StoreScanQRCode';

jest.mock('@/core/toast/showToast');

const SCAN = 'screens/scanQRCode/scanQRCode';

// Five scans fill a day, so 3 + 1 is still in progress and 4 + 1 completes it. Refusal 0 opens a
// popup and refusal 2 fills the alert line; neither raises the count.
test.each([
  [3, succeed(), { userScansToday: 4, popup: 'IN_PROGRESS_SUCCESS', alertError: '' }],
  [4, succeed(), { userScansToday: 5, popup: 'DAY_SUCCESS', userCoinsToday: 10 }],
  [0, refuse(0), { userScansToday: 0, popup: 'SCAN_FAILED' }],
  [0, refuse(2), { popup: undefined, alertError: expect.stringContaining('just scanned') }],
])('after %s scans the answer %j gives %j', async (scans, answer, outcome) => {
  const { rootStore, server } = setUpApp();
  server.replace(SCAN, answer);
  const store = new StoreScanQRCode(rootStore, scans);
  await store.scanCode('floor-1');
  expect(store).toMatchObject(outcome);
});

test('a refusal without a text of its own is told, too', async () => {
  const { rootStore, server } = setUpApp();
  server.replace(SCAN, refuse(99));
  await new StoreScanQRCode(rootStore).scanCode('floor-1');
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a scan whose answer was lost is found', async () => {
  const { rootStore, server } = setUpApp();
  // The server has counted the scan, though its answer does not arrive; the store must find that
  // out and report success.
  server.loseAnswer(SCAN);
  const store = new StoreScanQRCode(rootStore);
  await store.scanCode('floor-1');
  expect(store).toMatchObject({ userScansToday: 1, popup: 'IN_PROGRESS_SUCCESS', isSending: false });

  server.fail(SCAN, 'drop');
  await store.scanCode('floor-2');
  expect(store.userScansToday).toBe(1);
  // One toast for both scans: the found one raised none, the dropped one did.
  expect(showToast).toHaveBeenCalledTimes(1);
});

// 6 covers a count already past the limit, which a test for exactly 5 would let through.
test.each([5, 6])('with %s of 5 scans used a code is not sent', async (scans) => {
  const { rootStore, server } = setUpApp();
  const store = new StoreScanQRCode(rootStore, scans);
  await store.scanCode('floor-1');
  expect(server.callsTo(SCAN)).toEqual([]);
  expect(store.alertError).toContain('limit');
});

test('a scanner that was left open overnight begins the new day’s count', async () => {
  const { rootStore } = setUpApp();
  const store = new StoreScanQRCode(rootStore, 5);
  // The 5 scans belong to the day before, so the store starts again from 0 and reaches 1.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
  await store.scanCode('floor-1');
  clock.mockRestore();
  expect(store).toMatchObject({ userScansToday: 1, popup: 'IN_PROGRESS_SUCCESS', alertError: '' });
});

test('an answer that comes after the user has left still brings the new balance', async () => {
  const { rootStore, server } = setUpApp();
  const answer = server.holdAnswer(SCAN);
  const store = new StoreScanQRCode(rootStore);
  const scan = store.scanCode('floor-1');
  // Disposed while the answer is held back, as when the user leaves the screen in the middle of a
  // scan.
  store.dispose();
  answer();
  await scan;
  await waitFor(() => expect(rootStore.userInfoStore.coinsTotal).toBe(1252));
});

test('a code held before the camera is sent once in five seconds', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreScanQRCode(rootStore);
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  // 100 and 4999 fall within the pause, while 5000 is just past it. The pause runs from the last
  // code sent, not the last one seen, and holds for differing codes too.
  for (const elapsed of [0, 100, 4999, 5000]) {
    clock.mockReturnValue(start + elapsed);
    store.onCodeSeen(`after ${elapsed}`);
  }
  clock.mockRestore();
  // onCodeSeen is not awaited, so one turn of the timer lets the requests go out before they are
  // counted.
  await new Promise((resolve) => setTimeout(resolve));
  expect(server.callsTo(SCAN).map(({ QRCode }) => QRCode)).toEqual(['after 0', 'after 5000']);
});
