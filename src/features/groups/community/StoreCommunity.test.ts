/*
 * Checks how the community store handles loads made before the day's steps are known, how it
 * handles a failed reload, and how its figures are written. The store tests run a whole app with a
 * replaceable server and count the calls that reach it.
 */
import { waitFor } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { formatFigure, formatSignedPercent } from './formatFigure';

const GET_DATA = 'screens/community/getData';
const GET_IMPROVE = 'screens/community/getDailyImprove';

test('loads made before the home has steps are corrected by one call when they arrive', async () => {
  const { rootStore, server } = setUpApp();
  const { storeCommunity, storeHome } = rootStore.screens;
  // This has to differ from the improvement that the main call answers, since the last check on it
  // uses `not.toBe`.
  server.replace(GET_IMPROVE, { dailyImprove: 12_345 });
  await storeCommunity.getScreenData();
  storeHome.setDailySteps(0);
  await storeCommunity.getScreenData();
  // Unknown steps are sent as null and a known zero as 0. Both leave the store waiting for steps,
  // and the second wait replaces the first, hence the single call below.
  expect(server.callsTo(GET_DATA)).toEqual([{ dailySteps: null }, { dailySteps: 0 }]);

  storeHome.setDailySteps(4200);
  await waitFor(() => expect(storeCommunity.figures.dailyImprove).toBe(12_345));
  await storeCommunity.getScreenData();
  expect(storeCommunity.figures.dailyImprove).not.toBe(12_345);
  expect(server.callsTo(GET_IMPROVE)).toEqual([{ dailySteps: 4200 }]);
});

test('a failed reload keeps the figures', async () => {
  const { rootStore, server } = setUpApp();
  const { storeCommunity } = rootStore.screens;
  await storeCommunity.getScreenData();
  server.fail(GET_DATA);
  await storeCommunity.getScreenData();
  expect(storeCommunity.figures.totalCommunitySteps).toBeGreaterThan(0);
});

test('figures are cut, not rounded, and zero is a dash', () => {
  expect([undefined, 0, 1234.567, 999.999].map(formatFigure)).toEqual(['--', '--', '1,234', '999.99']);
  // The sign is taken before the cut, so 0.004 gives "+0%" and not a dash.
  expect([0, 7, -12.5, 0.004].map(formatSignedPercent)).toEqual(['--', '+7%', '-12.5%', '+0%']);
});
