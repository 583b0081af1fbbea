/*
 * Registers the home's screens with the navigation and declares the parameters that their routes
 * take. Each screen is imported only when its loader is called, which keeps its code out of the
 * start. The home has one loader for each of several editions, and the other routes have a single
 * one.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { SharedPictureStore } from './sharePreview/ScreenSharePreview';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `couponId` names an active coupon whose modal the home opens. */
    [routes.HOME]: { couponId?: number };
    [routes.ONBOARDING_SELF_SERVICE]: { isFeaturesOnlyPlan?: boolean; onGoBack?: () => void };
    /**
     * Carries the store object itself and not a copy of its data, so the preview reads the picture
     * from there.
     */
    [routes.SHARE_PREVIEW]: { storeToUse: SharedPictureStore; isRace?: boolean };
  }
}

export const homeScreens: Screens = {
  [routes.HOME]: {
    // Stands for the editions without an entry of their own below.
    default: async () => (await import('./generic/ScreenHome')).ScreenHome,
    MEROVA: async () => (await import('./merova/ScreenHomeMerova')).ScreenHomeMerova,
    CORVENA_ORG: async () => (await import('./corvenaOrg/ScreenHomeCorvenaOrg')).ScreenHomeCorvenaOrg,
    TUSLAN: async () => (await import('./tuslan/ScreenHomeTuslan')).ScreenHomeTuslan,
  },
  [routes.ONBOARDING_SELF_SERVICE]: async () =>
    (await import('./corvenaOrg/tour/ScreenOnboardingSelfService')).ScreenOnboardingSelfService,
  [routes.SYNC_WATCH]: async () => (await import('./merova/ScreenSyncWatch')).ScreenSyncWatch,
  [routes.SHARE_PREVIEW]: async () => (await import('./sharePreview/ScreenSharePreview')).ScreenSharePreview,
};
