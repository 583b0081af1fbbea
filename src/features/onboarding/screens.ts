import type { SegmentTheme } from '@/core/user/segmentTheme';
import type { RegistrationWizardInfo } from '@/features/signup/contract';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { City } from '@/resources/cities';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `isFromFlow`: reached from sign-up, which ends in a restart. */
    [routes.ALLOW_PERMISSIONS_NEW]: { segmentTheme?: SegmentTheme; isFromFlow?: boolean };
    [routes.LOCATION_PERMISSION_SCREEN]: { segmentTheme?: SegmentTheme };
    /** `registrationWizardInfo` is given in sign-up only, and is handed on untouched. */
    [routes.ALLOW_NOTIFICATIONS]: {
      registrationWizardInfo?: RegistrationWizardInfo;
      isRestartApp?: boolean;
      isUnderage?: boolean;
    };
    [routes.ALLOW_PERMISSIONS]: { isRestartApp?: boolean; isFromLogin?: boolean; isUnderage?: boolean };
    [routes.SEARCH_CITIES]: {
      /** Takes the choice; nothing is saved then. */
      onSelectCity?: (city: { placeId: string; sessionToken: string; cityName: string }) => unknown;
      /** Told the city's name once the server has saved it. */
      onCityChanged?: (cityName: string) => unknown;
      isFromCorvenaOrg?: boolean;
    };
    /** The list closes itself after `onPress`. */
    [routes.LOCATIONS_LIST]: { onPress?: (city: City) => unknown };
    [routes.SEARCH_STREET]: {
      onSelectStreet?: (street: { street: string; city: string; streetWithCity: string }) => unknown;
    };
    /** The delivery form's store: the search keeps to its country, and writes its address. */
    [routes.SEARCH_ADDRESS]: { store: { countryCode?: string | null; setAddress(address: string): unknown } };
  }
}

export const onboardingScreens: Screens = {
  [routes.ALLOW_PERMISSIONS_NEW]: async () =>
    (await import('./fitness/ScreenAllowPermissionsNew')).ScreenAllowPermissionsNew,
  [routes.LOCATION_PERMISSION_SCREEN]: async () =>
    (await import('./location/LocationPermissionScreen')).LocationPermissionScreen,
  [routes.ALLOW_NOTIFICATIONS]: async () =>
    (await import('./merova/ScreenAllowNotifications')).ScreenAllowNotifications,
  [routes.ALLOW_PERMISSIONS]: async () => (await import('./merova/ScreenAllowPermissions')).ScreenAllowPermissions,
  [routes.ONBOARDING_MEROVA_STEP_1]: async () => (await import('./merova/onboardingSteps')).ScreenOnboardingMerovaStep1,
  [routes.ONBOARDING_MEROVA_STEP_2]: async () => (await import('./merova/onboardingSteps')).ScreenOnboardingMerovaStep2,
  [routes.SEARCH_CITIES]: async () => (await import('./search/ScreenChooseCity')).ScreenChooseCity,
  [routes.LOCATIONS_LIST]: async () => (await import('./search/LocationsList')).LocationsList,
  [routes.SEARCH_STREET]: async () => (await import('./search/ScreenSearchStreet')).ScreenSearchStreet,
  [routes.SEARCH_ADDRESS]: async () => (await import('./search/ScreenSearchAddress')).ScreenSearchAddress,
};
