import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';
import miWatch from '@/resources/pictures/watches/mi.svg';
import polarWatch from '@/resources/pictures/watches/polar.svg';

const externalApps = {
  MI_FIT: { appName: 'Mi Fit', icon: miWatch },
  POLAR_FLOW: { appName: 'Polar Flow', icon: polarWatch },
};

/** The maker's app through which a Xiaomi or a Polar watch syncs, with its page in this phone's store. */
export function getExternalWatchApp(isXiaomi: boolean) {
  const app = isXiaomi ? 'MI_FIT' : 'POLAR_FLOW';
  return { ...externalApps[app], storeUrl: settings[`${isIos() ? 'APP_STORE' : 'PLAY_STORE'}_${app}`] };
}
