import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';
import polarFlow from '@/resources/pictures/watches/apps/polarFlow.svg';
import zeppLife from '@/resources/pictures/watches/apps/zeppLife.svg';

const externalApps = {
  MI_FIT: { appName: 'Mi Fit', icon: zeppLife },
  POLAR_FLOW: { appName: 'Polar Flow', icon: polarFlow },
};

/** The maker's app through which a Xiaomi or a Polar watch syncs, with its page in this phone's store. */
export function getExternalWatchApp(isXiaomi: boolean) {
  const app = isXiaomi ? 'MI_FIT' : 'POLAR_FLOW';
  return { ...externalApps[app], storeUrl: settings[`${isIos() ? 'APP_STORE' : 'PLAY_STORE'}_${app}`] };
}
