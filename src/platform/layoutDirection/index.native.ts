import { I18nManager } from 'react-native';
import type { LayoutDirection } from './types';

export const layoutDirection: LayoutDirection = {
  isRtl: I18nManager.isRTL,
  force(isRtl) {
    I18nManager.allowRTL(isRtl);
    I18nManager.forceRTL(isRtl);
  },
  toScrollOffset: (fromStart) => fromStart,
  rootProps: {},
};
