import type { RootStore } from '@/shell/RootStore';
import { byEdition } from './byEdition';
import {
  BACKGROUND_WHITE,
  HALVREN_GRADIENT_COLOR_FROM,
  MEROVA_LIGHT_BLUE,
  PENDRIX_DARK_BLUE,
  TUSLAN_ORANGE,
  YELLOW_3,
} from './colors';

/** The edition's main colour. The editions with white bars answer white unless `isColoured`. */
export function getMainColorByAppType(isColoured?: boolean, rootStore?: RootStore): string {
  const orWhite = (color: string) => (isColoured ? color : BACKGROUND_WHITE);
  return byEdition({
    default: PENDRIX_DARK_BLUE,
    HALVREN: HALVREN_GRADIENT_COLOR_FROM,
    MEROVA: orWhite(MEROVA_LIGHT_BLUE),
    TUSLAN: orWhite(TUSLAN_ORANGE),
    CORVENA_ORG: orWhite(rootStore?.userInfoStore.theme?.mainColor || YELLOW_3),
  });
}
