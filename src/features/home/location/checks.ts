import { appTypes, getAppType } from '@/core/appTypes';
import { logException } from '@/core/logging/log';
import { getPhoneFlow, type MissingPermission, type PhoneFlow } from '@/features/onboarding/location/phoneFlows';
import { getLocationAndSave, logLoadingTime } from '@/features/onboarding/location/position';
import { locationService } from '@/platform/location';
import type { RootStore } from '@/shell/RootStore';
import type { StoreHome } from '../store/StoreHome';
import { alertForNoGps } from './alertForNoGps';
import {
  getShouldShowNewLocationModal,
  getShouldShowPopup,
  type LastLocationReport,
  setLocationPopupShownAt,
} from './offerPace';

/** What the check of a home's load needs of that home's store. */
export interface LocationHomeStore {
  newModalLocationShownAt?: LastLocationReport | null;
  isHomeShowingModal: boolean;
  isLocationModalNewVisible: boolean;
  setIsLocationModalNewVisible(isVisible: boolean): void;
}

interface Check {
  /** A failure is logged under it. */
  name: string;
  onProbed?(flow: PhoneFlow, isLocationPermitted: boolean): void;
  offer(missing: MissingPermission, flow: PhoneFlow): unknown;
}

const MODES = { askable: 'MODAL_LOCATION_MODE_YES_NO', settingsOnly: 'MODAL_LOCATION_MODE_SETTINGS' } as const;

function isLocationUsed({ userInfoStore }: RootStore): boolean {
  return getAppType() !== appTypes.MEROVA && !userInfoStore.segmentFeatures?.isHideLocation;
}

/** Refreshes the position when that is permitted, and otherwise makes the check's offer. Never rejects. */
async function runCheck(rootStore: RootStore, check: Check): Promise<void> {
  try {
    const flow = getPhoneFlow();
    const permission = await flow.probe(rootStore);
    check.onProbed?.(flow, permission === 'granted');
    if (permission === 'granted') await getLocationAndSave(rootStore);
    else if (permission) await check.offer(permission, flow);
  } catch (error) {
    logException(error, check.name);
  }
}

/** The check of a home's load. It opens `ModalLocationNew` when that is due, without waiting for the answer. */
export async function getCurrentLocationNew({
  rootStore,
  isSelfServiceSegment,
  canOffer = true,
  homeStore = rootStore.screens.storeHome,
}: {
  rootStore: RootStore;
  isSelfServiceSegment?: boolean;
  /** Otherwise it only refreshes the position. */
  canOffer?: boolean;
  homeStore?: LocationHomeStore;
}): Promise<void> {
  if (isSelfServiceSegment || !isLocationUsed(rootStore)) return;
  await runCheck(rootStore, {
    name: 'getCurrentLocationNew',
    offer() {
      const lastReport = homeStore.newModalLocationShownAt ?? { shownAt: rootStore.userInfoStore.locationAnsweredAt };
      if (!canOffer || homeStore.isHomeShowingModal || !getShouldShowNewLocationModal(lastReport)) return;
      setLocationPopupShownAt({ isFromScreen: true });
      homeStore.setIsLocationModalNewVisible(true);
    },
  });
}

/** The check of a resume. It opens `ModalLocation` when that is due, and ends once the user has answered. */
export async function getCurrentLocation(rootStore: RootStore): Promise<void> {
  logLoadingTime('getCurrentLocation started');
  if (!isLocationUsed(rootStore)) return;
  await runCheck(rootStore, {
    name: 'getCurrentLocation',
    onProbed: ({ probeLog }, isLocationPermitted) => probeLog && logLoadingTime(probeLog, { isLocationPermitted }),
    offer: (missing, flow) => offerOnResume(rootStore, missing, flow),
  });
  logLoadingTime('getCurrentLocation ended');
}

async function offerOnResume(rootStore: RootStore, missing: MissingPermission, { afterRefusal }: PhoneFlow) {
  const { storeHome } = rootStore.screens;
  const isAlreadyAsking = storeHome.isLocationModalNewVisible || storeHome.isModalLocationVisible;
  const lastShownAt = storeHome.modalLocationShownAt ?? rootStore.userInfoStore.locationAnsweredAt;
  if (isAlreadyAsking || !getShouldShowPopup(lastShownAt)) return;

  setLocationPopupShownAt();
  if ((await askInModal(storeHome, missing)) !== 'ok') return;

  const permission = await locationService.requestPermission();
  if (permission === 'granted') await getLocationAndSave(rootStore);
  else if (afterRefusal?.[permission] === 'alert') alertForNoGps();
  else if (afterRefusal?.[permission] === 'settingsModal') await askInModal(storeHome, 'settingsOnly');
}

async function askInModal(storeHome: StoreHome, missing: MissingPermission) {
  const answer = await storeHome.showModalLocation(MODES[missing]);
  storeHome.hideModalLocation();
  return answer;
}
