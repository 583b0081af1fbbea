/*
 * Ties the step routes to loaders for their screens and declares the parameters of two of these
 * routes. Each loader imports its screen when it is called, so registering a route does not load
 * the screen's code.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

declare module '@/navigation/params' {
  interface RouteParams {
    /** With `isopenOnMe` the screen opens on the user alone. */
    [routes.STATISTICS]: { isopenOnMe?: boolean };
    [routes.SCAN_QR_CODE]: { userScansToday?: number };
  }
}

const loadStatistics = async () => (await import('./statistics/StatisticsScreen')).StatisticsScreen;
const loadMyActivity = async () => (await import('./myActivity/ScreenStatistics')).ScreenStatistics;

/**
 * MY_ACTIVITY holds one loader per edition key. The same two loaders also serve STATISTICS and
 * MY_STATISTICS directly.
 */
export const stepsScreens: Screens = {
  [routes.MY_ACTIVITY]: { TUSLAN: loadStatistics, CORVENA_ORG: loadMyActivity },
  [routes.STATISTICS]: loadStatistics,
  [routes.MY_STATISTICS]: loadMyActivity,
  [routes.HISTORY_GOALS_HALVREN]: async () =>
    (await import('./goalsHistory/ScreenHistoryGoalsHalvren')).ScreenHistoryGoalsHalvren,
  [routes.SCAN_AND_EARN]: async () => (await import('./scan/ScreenScanAndEarn')).ScreenScanAndEarn,
  [routes.SCAN_QR_CODE]: async () => (await import('./scan/ScreenScanQRCode')).ScreenScanQRCode,
};
