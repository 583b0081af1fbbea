import { I18nManager } from 'react-native';
import type { LayoutDirection } from './types';

export const layoutDirection: LayoutDirection = {
  isRtl: I18nManager.isRTL,
  force(isRtl) {
    I18nManager.allowRTL(isRtl);
    I18nManager.forceRTL(isRtl);
  },
  toScrollOffset: (fromStart) => fromStart,
  // Both systems count from the left.
  getMoved: ({ contentOffset, contentSize, layoutMeasurement }) =>
    I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x,
  rootProps: {},
};
