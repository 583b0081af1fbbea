import { logException } from '@/core/logging/log';
import { getLocationAndSave } from '@/features/onboarding/location/position';
import { locationService } from '@/platform/location';
import type { RootStore } from '@/shell/RootStore';
import { alertForNoGps } from './alertForNoGps';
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
    const wasBlocked = (await locationService.getPermission()) === 'blocked';
    const permission = await locationService.requestPermission();
    if (permission === 'granted') await getLocationAndSave(rootStore);
    else if (wasBlocked && permission === 'blocked') alertForNoGps();
  } catch (error) {
    logException(error, 'confirmLocationModal');
  }
  closeLocationModal(store);
}
