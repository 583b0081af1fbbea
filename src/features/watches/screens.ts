/*
 * Maps the routes of the watch and scale screens to functions that load them. Each function
 * imports its module only when called and then picks the one component out of it, so registering
 * the routes loads none of the screens.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

/**
 * Four routes take their screens from this one module. A repeated `import()` of the same module
 * gives the same instance, so it is evaluated once, whichever of them opens first.
 */
const externalWatchScreens = () => import('./external/ExternalWatchScreen');

export const watchScreens: Screens = {
  [routes.SMART_WATCH]: async () => (await import('./selection/ScreenSmartWatch')).ScreenSmartWatch,
  [routes.GARMIN_LOGIN]: async () => (await import('./garmin/ScreenGarminLogin')).ScreenGarminLogin,
  [routes.FITBIT_SCREEN]: async () => (await import('./fitbit/ScreenFitbitSmartWatch')).ScreenFitbitSmartWatch,
  [routes.APPLE_WATCH_CONNECT]: async () => (await import('./apple/ScreenAppleWatch')).ScreenAppleWatch,
  [routes.XIAOMI_LOGIN]: async () => (await externalWatchScreens()).ScreenXiaomiLogin,
  [routes.AMAZFIT_LOGIN]: async () => (await externalWatchScreens()).ScreenAmazfitLogin,
  [routes.POLAR_SCREEN]: async () => (await externalWatchScreens()).ScreenPolarSmartWatch,
  [routes.XIAOMI_AMAZFIT_LOGIN]: async () => (await externalWatchScreens()).ScreenXiaomiAmazfitLogin,
  [routes.AMAZFIT_LOGIN_CORVENAORG]: async () =>
    (await import('./external/ScreenAmazfitLoginCorvenaOrg')).ScreenAmazfitLoginCorvenaOrg,
  [routes.SCALE_XIAOMI]: async () => (await import('./scale/ScreenScaleXiaomi')).ScreenScaleXiaomi,
  [routes.SYNC_SMART_SCALE]: async () => (await import('./scale/ScreenSyncSmartScale')).ScreenSyncSmartScale,
};
