import { getIsMakeE2eTestCompatible } from '@/core/environment';
import { compareVer } from '@/core/versions/compareVer';
import { device, isIos } from '@/platform/device';
import { locationService } from '@/platform/location';
import type { LocationPermission } from '@/platform/location/types';
import { NativeService } from '@/platform/nativeService';
import type { RootStore } from '@/shell/RootStore';
import { getIsHasLocationPermissionForIos, getLocationAndSave } from './position';

const ANDROID_MARSHMALLOW = 23;
const NEW_GEOLOCATION_VERSION = '1.1.9';

/** `askable`: the system's question can be shown. `settingsOnly`: only the phone's settings can grant it. */
export type MissingPermission = 'askable' | 'settingsOnly';

export interface PhoneFlow {
  /** Learns the state of the permission without asking the user. Nothing means that there is no more to do. */
  probe(rootStore: RootStore): Promise<'granted' | MissingPermission | undefined>;
  /** What the user is shown after refusing the system's question. */
  afterRefusal?: Partial<Record<LocationPermission, 'alert' | 'settingsModal'>>;
  /** The message under which the check of a resume logs what the probe found. */
  probeLog?: string;
}

const IOS_STATUSES = {
  authorizedWhenInUse: 'granted',
  authorizedAlways: 'granted',
  notDetermined: 'askable',
  restricted: 'settingsOnly',
  denied: 'settingsOnly',
} as const;

const FLOWS = {
  androidMarshmallowAndUp: {
    probe: async () => ((await locationService.getPermission()) === 'granted' ? 'granted' : 'askable'),
    afterRefusal: { blocked: 'alert' },
    probeLog: 'androidMarshmallowAndUp',
  },
  // Without run-time permissions, only the read itself can tell.
  androidBelowMarshmallow: {
    probe: async (rootStore) =>
      (await getLocationAndSave(rootStore)) === 'NO_PERMISSION' ? 'settingsOnly' : undefined,
  },
  iosFlow: {
    async probe() {
      if (getIsMakeE2eTestCompatible()) return undefined;
      return (await getIsHasLocationPermissionForIos()).isHasPermission ? 'granted' : 'askable';
    },
    afterRefusal: { undetermined: 'settingsModal', denied: 'settingsModal', blocked: 'settingsModal' },
  },
  iosFlowOld: {
    probe: async () => IOS_STATUSES[await NativeService.getLocationPermissionStatus()],
  },
} satisfies Record<string, PhoneFlow>;

/** How this phone deals with the location permission. */
export function getPhoneFlow(): PhoneFlow {
  if (!isIos()) {
    return Number(device.osVersion) >= ANDROID_MARSHMALLOW
      ? FLOWS.androidMarshmallowAndUp
      : FLOWS.androidBelowMarshmallow;
  }
  const isNativeWithNewGeolocation = compareVer(device.nativeVersion, NEW_GEOLOCATION_VERSION) >= 0;
  return isNativeWithNewGeolocation ? FLOWS.iosFlow : FLOWS.iosFlowOld;
}
