import { getIsCorvenaOrg } from '@/core/appTypes';
import type { TextKey } from '@/core/i18n/t';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { type Route, routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import type { DeviceName } from '../page/devicePictures';
import { hasMerovaLook } from '../page/looks';

export const devices = {
  scale: { name: 'SmartWatch:button.scale', picture: 'scale', route: routes.SCALE_XIAOMI },
  apple: { name: 'SmartWatch:button.appleWatch', picture: 'apple', route: routes.APPLE_WATCH_CONNECT },
  garmin: { name: 'SmartWatch:button.garmin', picture: 'garmin', route: routes.GARMIN_LOGIN },
  amazfit: { name: 'SmartWatch:button.amazfit', picture: 'amazfit', route: routes.AMAZFIT_LOGIN },
  amazfitCorvenaOrg: { name: 'SmartWatch:button.amazfit', picture: 'amazfit', route: routes.AMAZFIT_LOGIN_CORVENAORG },
  xiaomi: { name: 'XiaomiLogin:TopBar', picture: 'xiaomi', route: routes.XIAOMI_LOGIN },
  xiaomiAmazfit: { name: 'SmartWatch:button.xiaomiAmazfit', picture: 'xiaomi', route: routes.XIAOMI_AMAZFIT_LOGIN },
  polar: { name: 'SmartWatch:button.polar', picture: 'polar', route: routes.POLAR_SCREEN },
  fitbit: { name: 'SmartWatch:button.fitbit', picture: 'fitbit', route: routes.FITBIT_SCREEN },
} as const satisfies Record<string, { name: TextKey; picture: DeviceName; route: Route }>;

export type Device = keyof typeof devices;

/** The keys of an organisation's `smartDevices`. */
const organizationDevices = new Map<string, Device>([
  ['isXiaomiWatch', 'xiaomiAmazfit'],
  ['isGarminWatch', 'garmin'],
  ['isPolarWatch', 'polar'],
  ['isAppleWatch', 'apple'],
  ['isFitBitWatch', 'fitbit'],
  ['isAmazfitWatch', 'amazfitCorvenaOrg'],
]);

function getOfferedDevices(user: UserInfoStore): (Device | false | undefined)[] {
  if (getIsCorvenaOrg()) {
    const switches = Object.entries(user.segmentFeatures?.smartDevices ?? {});
    return switches.map(([key, isOn]) => isOn && organizationDevices.get(key));
  }
  if (hasMerovaLook(user)) {
    const { isAmazfitWatch, isVersion5Merova, isShowFitbit } = user.featureFlags ?? {};
    return [
      // Minors' weights stay on the phone.
      !user.isUnderage && 'scale',
      'apple',
      'garmin',
      isAmazfitWatch && 'amazfit',
      'xiaomi',
      isVersion5Merova && 'polar',
      isShowFitbit && 'fitbit',
    ];
  }
  return user.segmentId === HALVREN_SEGMENT_ID ? ['garmin', 'apple', 'polar'] : ['garmin', 'polar', 'apple'];
}

/** Why there are none: an Apple Watch connects to an iPhone only. */
export const getReasonForNone = (user: UserInfoStore): TextKey =>
  getOfferedDevices(user).includes('apple') ? 'SmartWatch:none.onlyApple' : 'SmartWatch:none.description';

/** The devices that this user can connect to this phone, in the order in which they are offered. */
export function getDevices(user: UserInfoStore): Device[] {
  return getOfferedDevices(user)
    .flatMap((device) => device || [])
    .filter((device) => device !== 'apple' || isIos());
}
