import { logException } from '@/core/logging/log';
import { getLocationAndSave, requestLocationPermission } from '@/features/onboarding/location/position';
import type { RootStore } from '@/shell/RootStore';
import type { LocationHomeStore } from './checks';
import { setLocationPopupShownAt } from './offerPace';

/** Ends `ModalLocationNew`. A read that ends after the user has closed it does not report a second answer. */
export function closeLocationModal(store: LocationHomeStore): void {
  if (!store.isLocationModalNewVisible) return;
  store.setIsLocationModalNewVisible(false);
  setLocationPopupShownAt({ isFromModal: true });
}

/** Asks for the permission and reads the position; the modal then closes, however that went. */
export async function confirmLocationModal(rootStore: RootStore, store: LocationHomeStore): Promise<void> {
  try {
    if (await requestLocationPermission()) await getLocationAndSave(rootStore);
  } catch (error) {
    logException(error, 'confirmLocationModal');
  }
  closeLocationModal(store);
}
